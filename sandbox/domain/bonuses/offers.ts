// What a player may still take, and the taking.
import { command, refuse, type World } from "../../core";
import { accountOf } from "../accounts";
import { book, ledgerOf, toBani } from "../ledger";
import { type Player, playerNamed, playerState, samplePlayer } from "../players";
import { type Bonus, isOpen } from "./bonus";
import { coupons, depositPromotions, freebies, optInPlans, type Plan } from "./catalogue";
import { bonusesOf, endBonus, grantBonus } from "./engine";
import { pastBonuses } from "./past";

/**
 * Compared with `player.userName` in `welcomeOf`, so this value has to be the user name itself.
 */
const newcomer = samplePlayer("newcomer", "no deposit yet, and two freebies to choose from");

/** A calm world springs no welcome offer on anybody but the newcomer. */
const welcomeOf = playerState((world, player) => ({
  isOffered: world.options.calm ? player.userName === newcomer : pastBonuses(world, player).length === 0,
}));

/**
 * Barred players see empty lists of promotions and opt-in offers, and a coupon they type is
 * refused just like an unknown one.
 */
const isBarred = (world: World, player: Player) => accountOf(world, player).isBonusSeeker;

/**
 * Plans are compared by identity, so a bonus counts here only if it holds the very object from the
 * catalogue. The plans made up in `pastBonuses` are new objects and never match.
 */
const takingsOf = (world: World, player: Player, plan: Plan) =>
  bonusesOf(world, player).filter((bonus) => bonus.plan === plan);

/** A deposit promotion that was given up before its award may be joined again. */
const wasLeft = (bonus: Bonus) => !isOpen(bonus) && bonus.awarded === 0;

/** The platform's summary of the bonus, and the player's relation to its promotion. */
function standingOf(bonus: Bonus | undefined) {
  if (!bonus) return ["Other", "NotYetOptedin"] as const;
  // This has to come before the last line, which would report a promotion given up before its
  // award as "Failed" and "OptedIn".
  if (wasLeft(bonus)) return ["Available", "OptedOut"] as const;
  if (bonus.status === "Waiting") return ["Available", "OptedIn"] as const;
  return [isOpen(bonus) ? "Active" : bonus.status === "Redeemed" ? "Success" : "Failed", "OptedIn"] as const;
}

export function promotionsOf(world: World, player: Player) {
  if (isBarred(world, player)) return [];
  // Both conditions are read afresh on each call, so the first deposit in the ledger takes the
  // freebies off the list, even while `isOffered` stays true.
  const isNew = welcomeOf(world, player).isOffered && !ledgerOf(world, player).some(({ kind }) => kind === "deposit");
  return [...depositPromotions, ...(isNew ? freebies : [])].map((promotion) => {
    // The last taking decides: a promotion that was left and then joined again shows its later
    // bonus.
    const bonus = takingsOf(world, player, promotion).at(-1);
    return { promotion, bonus, standing: standingOf(bonus) };
  });
}

/** One entry for each copy that has not been taken. */
export const optInOffersOf = (world: World, player: Player) =>
  (isBarred(world, player) ? [] : optInPlans).flatMap((plan) =>
    Array.from({ length: plan.copies }, (_, copy) => ({ plan, offerId: plan.id * 10 + copy })).slice(
      takingsOf(world, player, plan).length,
    ),
  );

export function joinPromotion(world: World, player: Player, id: number, code: string) {
  const found = promotionsOf(world, player).find(({ promotion }) => promotion.id === id && promotion.code === code);
  // A promotion already joined gets the same refusal as a wrong id or code, unless it was left
  // before its award.
  if (!found || (found.bonus && !wasLeft(found.bonus))) throw refuse("PromotionNotFound");
  grantBonus(world, player, found.promotion, "promotion");
}

export function takeOptInOffer(world: World, player: Player, offerId: number) {
  // The ids are worked out again from the present list, which drops one id from the front for each
  // bonus taken. A plan with id 7 and 3 copies offers 70, 71 and 72 at first, then 71 and 72.
  const offer = optInOffersOf(world, player).find((each) => each.offerId === offerId);
  if (!offer) throw refuse("BonusNotFound");
  grantBonus(world, player, offer.plan, "opt-in");
}

export function redeemCoupon(world: World, player: Player, code: string) {
  // The typed code is trimmed and put in capitals before it is compared, so a coupon's name in the
  // catalogue must itself be in capitals to be found.
  const plan = Object.entries(coupons).find(([name]) => name === code.trim().toUpperCase())?.[1];
  if (!plan || isBarred(world, player)) throw refuse("CouponCodeNotFound");
  // A grant by the "bonus" command holds the same plan object, so it too uses up the player's one
  // go at the code.
  if (takingsOf(world, player, plan).length) throw refuse("CouponExists");
  grantBonus(world, player, plan, "coupon");
}

export function declineBonus(world: World, player: Player, id: number) {
  const bonus = bonusesOf(world, player).find((each) => each.id === id);
  if (!bonus || !isOpen(bonus)) throw refuse("BonusNotFound");
  endBonus(world, player, bonus, "Declined");
}

command(
  "bonus",
  "Awards the bonus behind a code. A player may also type each code, once.",
  { player: "demo", code: Object.keys(coupons) as (keyof typeof coupons)[] },
  (world, { player, code }) => grantBonus(world, playerNamed(world, player), coupons[code], "gift").id,
);

// Sets just the flag: `promotionsOf` still hides the freebies from a player whose ledger has a
// deposit.
command("freebies", "Offers the two freebies to a player without deposits.", { player: "novice" }, (world, given) => {
  welcomeOf(world, playerNamed(world, given.player)).isOffered = true;
});

command(
  "wager",
  "Stakes and wins back an amount in lei, which counts for a bonus's wagering.",
  { player: "demo", product: ["casino", "sport"], lei: 100 },
  (world, { player, product, lei }) => {
    const round = { product, reference: product === "casino" ? "sapte-de-foc" : undefined };
    // The two entries cancel out: 100 lei are booked as -10000 and then +10000 bani, so the
    // balance ends where it was.
    book(world, playerNamed(world, player), { ...round, kind: "stake", bani: -toBani(lei) });
    book(world, playerNamed(world, player), { ...round, kind: "win", bani: toBani(lei) });
  },
);
