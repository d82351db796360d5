import ro from "../catalogues/festivora.ro";
import { textAccessor } from "../lookup";

export const FestivoraLocale = textAccessor("festivora", ro);
