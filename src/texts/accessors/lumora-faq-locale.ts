import ro from "../catalogues/lumora-faq.ro";
import { textAccessor } from "../lookup";

export const LumoraFaqLocale = textAccessor("lumoraFaq", ro);
