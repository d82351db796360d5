/*
 * Lists a player's bonuses and promotions in the portal's own field names, and hands joining,
 * coupons, opt-ins and declines to the domain functions. The lists supply the ids that the later
 * requests send back: the promotions give `optInCode` and `couponEventId`, the opt-in offers give
 * `playerBonusId`. Money leaves here in lei.
 */
import { type Call, days, field, refuse, service } from "../../core";
import { type Bonus, requirementOf } from "../../domain/bonuses/bonus";
import type { Plan, Wording } from "../../domain/bonuses/catalogue";
import { activeBonusesOf, bonusesOf } from "../../domain/bonuses/engine";
import {
  declineBonus,
  joinPromotion,
  optInOffersOf,
  promotionsOf,
  redeemCoupon,
  takeOptInOffer,
} from "../../domain/bonuses/offers";
import { bonusMoneyOf, toLei } from "../../domain/ledger";
import { instruments } from "../../domain/payments/instruments";
import { playerOf } from "../../domain/sessions";

const iso = (at: number) => new Date(at).toISOString();
/**
 * English needs exactly `en`; any other or missing code gives Romanian.
 */
const say = ({ query }: Call, [ro, en]: Wording) => (query.LanguageCode === "en" ? en : ro);
/**
 * The start is fixed relative to the world's options, while the end moves with its clock. The
 * current day is rounded down before 9 days are added, so at day 100.6 the window ends at the
 * start of day 109. The end therefore stays the same for a whole UTC day.
 */
const windowOf = ({ world }: Call) => ({
  fromDate: iso(world.options.at - days(30)),
  toDate: iso((Math.floor(world.now / days(1)) + 9) * days(1)),
});

/**
 * A plan without a deposit gives an empty object. A deposit that names no methods accepts all
 * instruments, so all their ids are listed.
 */
function awardingOf({ deposit }: Plan) {
  if (!deposit) return {};
  const paymentMethodIDs = (deposit.methods ?? Object.values(instruments)).map(({ id }) => id);
  return { awardConditionFulfilment: [{ paymentMethodIDs, amount: [{ currency: "RON", min: deposit.minLei }] }] };
}

function wireBonus(call: Call, bonus: Bonus) {
  const { plan, origin } = bonus;
  // `bonusId` names the plan, which many players can share, while `playerBonusId` names this
  // player's own bonus. `promotionId` is filled only if the bonus came from a promotion.
  return {
    bonusId: plan.id,
    playerBonusId: bonus.id,
    promotionId: origin === "promotion" ? plan.id : undefined,
    status: bonus.status,
    bonusType: plan.type,
    bonusFriendlyName: say(call, plan.name),
    bonusDescription: plan.gameId ? `{“gameId”:“${plan.gameId}”}` : "",
    expirationDate: iso(bonus.expiresAt),
    bonusAwarded: toLei(bonus.awarded),
    redeemedAmount: toLei(bonus.redeemed),
    totalWagered: toLei(bonus.wagered),
    wageringRequirement: toLei(requirementOf(bonus)),
    optInBonus: origin === "opt-in",
    bonusMultiBonusChosen: origin === "opt-in",
    bonusAwarding: awardingOf(plan),
  };
}

service("pgapi", "/api/portal/v1", {
  "GET /bonus": (call) => ({
    bonusBalance: toLei(bonusMoneyOf(call.world, playerOf(call))),
    playerBonusHistory: bonusesOf(call.world, playerOf(call)).map((bonus) => wireBonus(call, bonus)),
  }),
});

service("pgapi", "/api/portal/v1/bonus", {
  "GET /player/promotions": (call) => {
    // Only required to be there as text; its value is not used.
    field(call.query, "brandId", "string");
    return promotionsOf(call.world, playerOf(call)).map(({ promotion, bonus, standing }) => {
      const { id, code, name, pitch, deposit } = promotion;
      // JSON leaves out undefined values, so a promotion without a deposit ends its description in
      // `@{}`.
      const settings = { minAmount: deposit?.minLei, paymentProviderList: deposit?.methods?.map((each) => each.name) };
      return {
        promotionId: id,
        promotionName: code,
        promotionFriendlyName: say(call, name),
        description: `${say(call, pitch)}@${JSON.stringify(settings)}`,
        optInCode: code,
        iCoreAggregatedBonusStatus: standing[0],
        promotionStatus: standing[1],
        bonusCategory: deposit ? 9 : 8,
        couponEventId: bonus?.id,
        promotionEndDate: windowOf(call).toDate,
        bonusScheduling: windowOf(call),
      };
    });
  },

  "GET /bonuses-available-for-opt-in": (call) => ({
    playerOptInBonuses: optInOffersOf(call.world, playerOf(call)).map(({ plan, offerId }) => {
      // Title and description are the Romanian texts whatever the requested language, in line with
      // the `ro` tag below. A plan without weekdays or hours has no entry for them, because the
      // filter drops missing content.
      const custom = { title: plan.name[0], description: plan.pitch[0], day: plan.weekdays, hours: plan.hours };
      return {
        bonusId: plan.id,
        playerBonusId: offerId,
        bonusFriendlyName: plan.name[0],
        bonusScheduling: windowOf(call),
        bonusAwarding: awardingOf(plan),
        bonusCustomContentList: Object.entries(custom)
          .filter(([, content]) => content)
          .map(([type, content]) => ({ language: "ro", type, content })),
      };
    }),
  }),

  "GET /expire-on-withdrawal": (call) => ({
    items: activeBonusesOf(call.world, playerOf(call)).map(({ plan }) => ({
      bonusIncetiveId: plan.id,
      bonusIncetiveFriendlyName: plan.name[0],
    })),
  }),

  "POST /promotion-coupon": (call) =>
    redeemCoupon(call.world, playerOf(call), field(call.body, "couponCode", "string")),

  "POST /opt-in": (call) => {
    // This body carries the promotion id as text, whereas the opt-out body carries it as a number.
    const id = Number(field(call.body, "promotionId", "string"));
    joinPromotion(call.world, playerOf(call), id, field(call.body, "optInCode", "string"));
  },

  "POST /opt-in-to-bonus": (call) =>
    takeOptInOffer(call.world, playerOf(call), field(call.body, "playerBonusId", "number")),

  "POST /decline": (call) =>
    declineBonus(call.world, playerOf(call), field(call.body, "playerBonusContextId", "number")),

  "POST /opt-out": (call) => {
    const [id, event] = [field(call.body, "promotionId", "number"), field(call.body, "couponEventId", "number")];
    // Stays undefined if the promotion is not listed or was not joined. It then differs from the
    // numeric `event`, so both cases are refused.
    const joined = promotionsOf(call.world, playerOf(call)).find(({ promotion }) => promotion.id === id)?.bonus;
    if (joined?.id !== event) throw refuse("PromotionNotFound");
    // Reached only when the bonus belongs to the named promotion, so a mismatched pair cannot
    // decline another bonus.
    declineBonus(call.world, playerOf(call), event);
  },
});
