/*
 * Lists a player's deposit limits, sets one, or drops one that is still pending. Amounts are in
 * lei on the wire and in bani inside, 100 to the leu.
 */
import { field, refuse, service } from "../../core";
import { leftOf, limitsOf, type Period, periods, setLimit } from "../../domain/limits";
import { playerOf } from "../../domain/sessions";

service("pgapi", "/api/portal/v1", {
  "GET /player/limits": (call) => {
    const player = playerOf(call);
    const { active, pending } = limitsOf(call.world, player);
    return [...active.values(), ...pending.values()].map((limit) => ({
      id: limit.id,
      limitType: "Deposit",
      limitStatus: limit.from > call.world.now ? "Pending" : "Active",
      time: limit.period,
      amountValue: limit.bani / 100,
      amountLeft: leftOf(call.world, player, limit) / 100,
      locked: false,
      reason: "",
    }));
  },

  "POST /player/limit": (call) => {
    const player = playerOf(call);
    const limit = field(call.body, "limit", "object");
    const [lei, period] = [field(limit, "amountValue", "number"), field(limit, "time", "string")];
    // hasOwn keeps inherited names such as toString from passing as a period, which the cast to
    // Period below relies on.
    if (field(limit, "limitType", "string") !== "Deposit" || !Object.hasOwn(periods, period) || lei < 0)
      throw refuse("InvalidLimit");
    // Rounding gives whole bani: 19.99 * 100 comes out as 1998.9999999999998 and is stored as
    // 1999.
    setLimit(call.world, player, period as Period, Math.round(lei * 100));
  },

  "DELETE /player/limit/:id": (call) => {
    const { pending } = limitsOf(call.world, playerOf(call));
    // Just the pending limits are searched, so the id of an active one ends in LimitNotFound.
    const limit = [...pending.values()].find(({ id }) => String(id) === call.params.id);
    if (!limit) throw refuse("LimitNotFound", 404);
    pending.delete(limit.period);
  },
});
