import { expect, test } from "vitest";
import { PlexeonAgencyPromo, PlexeonModel } from "#/features/content";
import { AppLanguageModel, AppLocale } from "#/texts";
import { withSandbox } from "#test";
import { recordOf, translationOf } from "./shown-offer";

const sandbox = withSandbox();

test("an offer is translated by its own record, although an agency's promo has the same id", async () => {
  const content = PlexeonModel.instance;
  const agencyPromo = {
    id: "noaptea-rubinelor",
    internalName: "ticket",
    exterior: { title: { ro: "Bilet", en: "Ticket" } },
  };
  await sandbox.rule({ match: "/agencies/android", body: { promos: [agencyPromo] } });
  await Promise.all([content.getCategories(), content.getPromotionsAgencyScreen()]);
  const tapped = [
    content.getPromoById("noaptea-rubinelor")!,
    PlexeonAgencyPromo.toPlexeonPromo(content.agencyPromos.peek()[0]!),
  ];
  await AppLanguageModel.instance.changeLanguage(AppLocale.en);
  await content.ensureCategories();
  const titles = tapped.map((promo) => recordOf(translationOf({ type: "promo", promo })).exterior.title);
  expect(titles).toEqual(["Ruby night", "Ticket"]);
});
