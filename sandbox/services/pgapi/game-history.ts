import { field, refuse, service } from "../../core";
import { type Round, roundsOf } from "../../domain/casino/rounds";
import { toLei } from "../../domain/ledger";
import { playerOf } from "../../domain/sessions";
import { historyPage, platformTime } from "./history-page";

const roundKinds = new Map<string, Round["kind"]>([
  ["Casino", "slot"],
  ["Casino_Live", "live"],
  ["Lottery", "lottery"],
  ["Virtuals", "virtual"],
]);

const gameRow = ({ id, at, name, stake, won }: Round) => ({
  id: String(id),
  name,
  start: platformTime(at),
  stop: platformTime(at),
  status: "Finished",
  stake: toLei(stake),
  won: toLei(won),
});

const virtualBetRow = ({ id, at, stake, won }: Round) => ({
  betSlipDescription: `V${id}`,
  externalTicketId: `V${id}`,
  placedTime: platformTime(at),
  status: won ? "Won" : "Lost",
  generalStake: toLei(stake),
  winAmount: toLei(won),
});

service("pgapi", "/api/portal/v1", {
  "GET /prod-game/game-bet-history-extended": (call) => {
    const { world, query } = call;
    const player = playerOf(call);
    const product = field(query, "ProductType", "string");
    if (product === "Sportsbook") return { betHistoryList: [] };

    const kind = roundKinds.get(product);
    if (!kind) throw refuse("InvalidProductType");
    const rounds = roundsOf(world, player).filter((round) => round.kind === kind);
    const { rows } = historyPage(rounds, query);
    return kind === "virtual" ? { betHistoryList: rows.map(virtualBetRow) } : { gameHistoryList: rows.map(gameRow) };
  },
});
