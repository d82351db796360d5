/*
 * Warns a player before a game opens that its stakes do not help a bonus along. The notice is sent
 * when the player has a running bonus and the game is in the excluded set; otherwise the list is
 * empty.
 */
import { service } from "../../core";
import { isRunning } from "../../domain/bonuses/bonus";
import { bonusesOf } from "../../domain/bonuses/engine";
import { playerOf } from "../../domain/sessions";

/** Stakes on these games count for no bonus. */
const excludedFromBonuses = new Set(["orasul-neon", "padurea-adormita"]);

service("pgapi", "/api/portal/v1/prod-game", {
  "GET /pre-game/:externalId": (call) => {
    const hasBonus = bonusesOf(call.world, playerOf(call)).some(isRunning);
    const notice = { id: 1, subject: "Bonus", body: "Acest joc nu contribuie la rulajul bonusurilor." };
    return { messages: hasBonus && excludedFromBonuses.has(call.params.externalId) ? [notice] : [] };
  },
});
