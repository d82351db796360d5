/*
 * Checks that promos opened in one language find their own titles after a switch to another, even
 * when several of them share an id.
 */
import { expect, test } from "vitest";
import { PlexeonModel } from "#/features/content";
import { AppLanguageModel, AppLocale } from "#/texts";
import { withSandbox } from "#test";
import { recordOf, translationOf } from "./shown-offer";

const sandbox = withSandbox();

test("an offer is translated by its own record, although an agency's promo has the same id", async () => {
  const content = PlexeonModel.instance;
  // Both agency promos take the id of an ordinary promo, so the id cannot tell the three apart;
  // the internal name separates "ticket" from "card".
  const agencyPromo = (internalName: string, ro: string, en: string) => ({
    id: "noaptea-rubinelor",
    internalName,
    exterior: { title: { ro, en } },
  });
  const [promos, exclusive] = [[agencyPromo("ticket", "Bilet", "Ticket")], [agencyPromo("card", "Cardul", "The card")]];
  await sandbox.rule({ match: "/agencies/android", body: { promos, exclusive } });
  await Promise.all([content.getCategories(), content.getPromotionsAgencyScreen()]);
  // Collected before the language changes, so these objects come from the earlier load, as an
  // already opened screen would hold them.
  const tapped = [content.getPromoById("noaptea-rubinelor")!, ...content.agencyOnlyPromos];
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  // The lookup below needs the content of the new language, so its load is awaited first.
  await content.ensureCategories();
  const titles = tapped.map((promo) => recordOf(translationOf({ type: "promo", promo })).exterior.title);
  expect(titles).toEqual(["Ruby night", "Ticket", "The card"]);
});
