import ro from "../catalogues/vaticor.ro";
import { textAccessor } from "../lookup";

export const VaticorLocale = textAccessor("vaticor", ro);
