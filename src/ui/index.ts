export { CarouselSliderWidget } from "./carousel/carousel-slider-widget";
export { AnimatedPicture } from "./pictures/animated-picture";
export { BrandLogo } from "./pictures/brand-logo";
export { Flag } from "./pictures/flag";
export { pictureAddress } from "./pictures/picture-address";
export { RemoteImage } from "./pictures/remote-image";
export { SvgIcon } from "./pictures/svg-icon";
export { type ThemeMode, ThemeModel } from "./theme/theme-model";
