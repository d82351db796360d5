import { service } from "../../core";
import { isRunning } from "../../domain/bonuses/bonus";
import { bonusesOf } from "../../domain/bonuses/engine";
import { playerOf } from "../../domain/sessions";

/** Stakes on this game count for no bonus. */
const excludedFromBonuses = "orasul-neon";

service("pgapi", "/api/portal/v1/prod-game", {
  "GET /pre-game/:externalId": (call) => {
    const hasBonus = bonusesOf(call.world, playerOf(call)).some(isRunning);
    const notice = { id: 1, subject: "Bonus", body: "Acest joc nu contribuie la rulajul bonusurilor." };
    return { messages: hasBonus && call.params.externalId === excludedFromBonuses ? [notice] : [] };
  },
});
