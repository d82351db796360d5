import ro from "../catalogues/sportsbook.ro";
import { textAccessor } from "../lookup";

export const SportsbookLocale = textAccessor("sportsbook", ro);
