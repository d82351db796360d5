import ro from "../catalogues/pelvora-summer-promo.ro";
import { textAccessor } from "../lookup";

export const PelvoraSummerPromoLocale = textAccessor("pelvoraSummerPromo", ro);
