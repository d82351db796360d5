export { Brand, byBrand, type CageCode } from "./brand";
export { Environment } from "./environment";
export { RemoteConfig } from "./remote-config/remote-config";
export { brandDomains, settings } from "./settings";
