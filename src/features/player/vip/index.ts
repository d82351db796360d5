export { VipRing } from "./pictures/vip-ring";
export type { VipLevel } from "./vip-level";
export { VipModel } from "./vip-model";

export const loadVipScreen = () => import("./screen/vip-screen");
export const loadVipStart = () => import("./start-vip");
