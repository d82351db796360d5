/*
 * Answers one request for a player's betting history, with the product type choosing the source.
 * `Sportsbook` reads prematch and live tickets, while the other products read casino rounds of one
 * kind. `historyPage` then cuts the list to the page that the query asks for. Sport and virtual
 * bets share one answer field, and the other games use another.
 */
import { field, refuse, service } from "../../core";
import { historyOf, type Ticket } from "../../domain/bookmaker/ticket";
import { type Round, roundsOf } from "../../domain/casino/rounds";
import { toLei } from "../../domain/ledger";
import { playerOf } from "../../domain/sessions";
import { historyPage, platformTime } from "./history-page";

const largestPage = 20;

/**
 * Also decides which products are accepted: one without an entry here is refused.
 */
const roundKinds = new Map<string, Round["kind"]>([
  ["Casino", "slot"],
  ["Casino_Live", "live"],
  ["Lottery", "lottery"],
  ["Virtuals", "virtual"],
]);

/**
 * A round has a single time, so start and stop are equal.
 */
const gameRow = ({ id, at, name, stake, won }: Round) => ({
  id: String(id),
  name,
  start: platformTime(at),
  stop: platformTime(at),
  status: "Finished",
  stake: toLei(stake),
  won: toLei(won),
});

/**
 * Any amount won counts as `Won`, even one below the stake.
 */
const virtualBetRow = ({ id, at, stake, won }: Round) => ({
  betSlipId: id,
  betSlipDescription: `V${id}`,
  externalTicketId: `V${id}`,
  placedTime: platformTime(at),
  status: won ? "Won" : "Lost",
  generalStake: toLei(stake),
  winAmount: toLei(won),
});

/**
 * A state without an entry gets no status, and `sportBetRows` drops such tickets. It also drops a
 * losing ticket paid wholly with bonus money, whose stake and winnings are both 0.
 */
const ticketStatuses: Partial<Record<Ticket["state"], string>> = {
  open: "Running",
  won: "Won",
  lost: "Lost",
  cashedOut: "CashOut",
};

/** The platform lists what was played with the player's own money; a stake that came back is not listed. */
const sportBetRows = (tickets: Ticket[]) =>
  tickets
    .map((ticket) => ({
      at: ticket.placedAt,
      betSlipId: ticket.id,
      betSlipDescription: ticket.code,
      externalTicketId: ticket.code,
      placedTime: platformTime(ticket.placedAt),
      status: ticketStatuses[ticket.state],
      generalStake: ticket.payment - toLei(ticket.bonusBani),
      winAmount: ticket.paidOut,
    }))
    .filter(({ status, generalStake, winAmount }) => status && generalStake + winAmount > 0);

service("pgapi", "/api/portal/v1", {
  "GET /prod-game/game-bet-history-extended": (call) => {
    const { world, query } = call;
    const player = playerOf(call);
    const product = field(query, "ProductType", "string");
    if (product === "Sportsbook") {
      const tickets = [...historyOf(world, player, "prematch"), ...historyOf(world, player, "live")];
      return { betHistoryList: historyPage(sportBetRows(tickets), query, largestPage).rows };
    }

    const kind = roundKinds.get(product);
    if (!kind) throw refuse("InvalidProductType");
    // Filtered before paging, so that rounds of other kinds take no room on the page.
    const rounds = roundsOf(world, player).filter((round) => round.kind === kind);
    const { rows } = historyPage(rounds, query, largestPage);
    return kind === "virtual" ? { betHistoryList: rows.map(virtualBetRow) } : { gameHistoryList: rows.map(gameRow) };
  },
});
