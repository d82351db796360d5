import ro from "../catalogues/lumora.ro";
import { textAccessor } from "../lookup";

export const LumoraLocale = textAccessor("lumora", ro);
