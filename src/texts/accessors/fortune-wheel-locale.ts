import ro from "../catalogues/fortune-wheel.ro";
import { textAccessor } from "../lookup";

export const FortuneWheelLocale = textAccessor("fortuneWheel", ro);
