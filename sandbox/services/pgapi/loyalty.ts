/*
 * Reports a player's loyalty level and points. One points figure fills the period, total and
 * balance fields alike; at the top level, where there is no next one, the client gets a blank name
 * and 0 points needed.
 */
import { service } from "../../core";
import { loyaltyOf } from "../../domain/loyalty";
import { playerOf } from "../../domain/sessions";

service("pgapi", "/api/portal/v1", {
  "GET /loyalty": (call) => {
    const { points, current, next } = loyaltyOf(call.world, playerOf(call));
    return {
      loyalty: {
        vipLevel: current.level,
        nextVIPlevel: next?.level ?? "",
        vipPointsInPeriod: points,
        totalVIPPoints: points,
        pointsBalance: points,
        pointsNeededForCurrentVIPLevel: current.points,
        pointsNeededForNextVIPLevel: next?.points ?? 0,
        currencyCode: "RON",
      },
    };
  },
});
