import { service } from "../../core";
import { playerOf } from "../../domain/sessions";

/** Stakes on this game count for no bonus. */
const excludedFromBonuses = "orasul-neon";

service("pgapi", "/api/portal/v1/prod-game", {
  "GET /pre-game/:externalId": (call) => {
    playerOf(call);
    const notice = { id: 1, subject: "Bonus", body: "Acest joc nu contribuie la rulajul bonusurilor." };
    return { messages: call.params.externalId === excludedFromBonuses ? [notice] : [] };
  },
});
