import ro from "../catalogues/utility.ro";
import { textAccessor } from "../lookup";

export const UtilsLocale = textAccessor("utils", ro);
