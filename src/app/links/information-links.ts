import type { DeepLink } from "./deep-link";
import { type LinkTarget, toScreen } from "./link-target";

export function informationLinks(link: DeepLink): LinkTarget | undefined {
  if (link.startsWith("ajutor", "help", "contact")) return toScreen("contactRoute");
  if (link.startsWith("intrebari-frecvente", "faq")) return toScreen("faqRoute", { section: link.last });
  if (link.startsWith("termeni-si-conditii", "terms-and-conditions")) return toScreen("termsAndConditionsRoute");
  if (link.startsWith("regulamente", "game-rules")) return toScreen("rulesRoute", { category: link.last });
  if (link.startsWith("joc-responsabil", "responsible-gaming")) return toScreen("responsibleGamingRoute");
  if (link.startsWith("depuneri-si-retrageri", "deposits-and-withdrawals"))
    return toScreen("depositAndWithdrawalRoute");
  if (link.startsWith("politica-de-confidentialitate", "privacy-policy")) return toScreen("dataProtectionRoute");
  if (link.startsWith("despre-noi", "about-us")) return toScreen("aboutUsRoute");
  if (link.startsWith("agentii", "agencies")) return toScreen("agenciesRoute");
  return undefined;
}
