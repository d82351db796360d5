/*
 * Serves the live betting client its configuration, a code for a slip that it wants to keep, and
 * the ticket behind such a code. The configuration is built from the world's current limits both
 * on request and when they change, so the feed and the HTTP route give the same content. All three
 * routes first check that the product id belongs to live betting.
 */
import { field, service, type World } from "../../core";
import { prepare } from "../../domain/bookmaker/placement";
import { limitsChanged, limitsOf } from "../../domain/bookmaker/risk";
import { ticketOfRequest, ticketWithCode } from "../../domain/bookmaker/ticket";
import { isLiveCpv, languageOf } from "../../domain/offer";
import { sendLive } from "../live/feed";
import { notFound } from "./sports-platform";
import { liveTicket } from "./wire/live-ticket";
import { malformed, readLiveSlip } from "./wire/read-slips";

function configurationOf(world: World) {
  const { maxBets, minStake, minPerCombination, maxStake, maxWin } = limitsOf(world);
  // The id joins key and type, as in "restriction_min_payin-2", so the same limit has a different
  // id for each ticket type. Both conditions are one and the same object.
  const rule = (ticketType: string, group: string, translationKey: string, dataType: string, value: number) => {
    const condition = { ruleType: "restriction", dataType, value: String(value) };
    return {
      idRule: `${translationKey}-${ticketType}`,
      group,
      ticketType,
      translationKey,
      conditions: [condition, condition],
    };
  };
  // Four limits for three ticket types make 12 rules. The minimum per combination is added below
  // for type 2 alone, which makes 13.
  const rules = ["1", "2", "3"].flatMap((type) => [
    rule(type, "max_bet_count", "restriction_max_bet_count", "betCount", maxBets),
    rule(type, "min_ticket_payin", "restriction_min_payin", "payin", minStake),
    rule(type, "max_ticket_payin", "restriction_max_payin", "payin", maxStake),
    rule(type, "max_gain", "restriction_max_gain", "gain", maxWin),
  ]);
  const untaxed = { policy: "none", value: false, hideTax: true };
  return {
    rules: [
      ...rules,
      rule("2", "min_ticket_payin", "restriction_min_combination", "combinationAmount", minPerCombination),
    ],
    odds: { default: "decimal", active: "decimal", supported: ["decimal"] },
    taxes: { payin: untaxed, payout: untaxed },
    ticket: { payInTypes: ["total"] },
    feedId: "45",
  };
}

limitsChanged.listen((world) => sendLive(world, "newConfig", () => configurationOf(world)));

function requireLiveProduct(cpvUuid: unknown) {
  if (!isLiveCpv(cpvUuid)) throw malformed("Unknown product");
}

service("live", "", {
  "GET /clientConfiguration.php/configuration": ({ world, query }) => {
    requireLiveProduct(query.cpvUuid);
    return { config: configurationOf(world) };
  },

  "POST /ticketCode.php/live/ticketCode": ({ world, body }) => {
    const metadata = field(body, "metadata", "object");
    requireLiveProduct(metadata.cpvUuid);
    const requestUuid = field(metadata, "requestUuid", "string");
    const slip = readLiveSlip(world, field(body, "ticket", "object"));
    // A repeated requestUuid gets the code of the ticket it already made, so a retry does not
    // prepare a second one. The slip is read before this, so one that cannot be read fails on a
    // retry too.
    const { code } = ticketOfRequest(world, requestUuid) ?? prepare(world, slip, { requestUuid });
    return { code };
  },

  "GET /ticketCode.php/live/getTicketCode": ({ world, query }) => {
    requireLiveProduct(query.cpvUuid);
    const ticket = ticketWithCode(world, query.webCode);
    // The code of a prematch ticket is answered as if it were unknown.
    return ticket?.product === "live" ? liveTicket(ticket, languageOf(query.locale)) : notFound();
  },
});
