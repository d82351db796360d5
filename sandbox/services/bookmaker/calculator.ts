/*
 * Answers calculateTicket messages on a socket with the priced slip, a message if a limit is
 * broken and the next accumulator bonus steps. The link must have registered the same routing key
 * that its ticket carries. Refusals are thrown as a Reply inside the calculation, and the handler
 * turns them into an errors answer under the same event name.
 */
import { command, field, type Link, linksOf, Reply } from "../../core";
import { accumulatorBonus, combinationsOf, minimumOddForBonus, othersOf } from "../../domain/bookmaker/pricing";
import { brokenLimit, hasInvalidMarkets, invalidMarkets, limitsOf } from "../../domain/bookmaker/risk";
import type { Leg, Slip } from "../../domain/bookmaker/ticket";
import { registeredFeed, registrations } from "./registrations";
import { independentBetsOf, platformSlip } from "./wire/platform-ticket";
import { malformed, readPrematchSlip, returnAddressOf, routingKeyOf } from "./wire/read-slips";

/**
 * System sizes count from 1 and go up to the number of legs that othersOf returns: three such legs
 * give sizes 1, 2 and 3. A size is selected if the slip has a unit of it.
 */
const availableSystems = (slip: Slip, legs: Leg[]) =>
  othersOf(legs).map((_, at) => ({
    selectedSystems: [at + 1],
    numberOfCombinations: combinationsOf({ legs, size: at + 1 }),
    selected: slip.units.some(({ size }) => size === at + 1),
  }));

function calculate(link: Link, request: unknown) {
  const { world } = link;
  const ticket = field(request, "ticket", "object");
  // Checked on each message, so a link whose registration is deleted is refused at its next
  // calculation although it stays connected.
  if (registrations.get(link)?.routingKey !== routingKeyOf(ticket)) throw malformed("Please register");
  const slip = readPrematchSlip(world, ticket, { fillSizes: field(request, "calculateSelectedSystems", "boolean") });
  if (hasInvalidMarkets(slip)) throw malformed(invalidMarkets);

  const priced = platformSlip(slip);
  // Stands in when the slip has no units yet, so the answer still has one ticket unit to carry the
  // available systems.
  const noSize = { selectedSystems: [], numberOfCombinations: 0, independentBets: independentBetsOf(slip.legs) };
  const availableSelectedSystems = slip.kind === "System" ? availableSystems(slip, slip.legs) : [];
  // A bonus step covers exactly its own number of bets, except the last, which runs on to 30.
  // Steps at 2, 3 and 4 bets give the ranges 2 to 2, 3 to 3 and 4 to 30.
  const { validBets, nextSteps } = accumulatorBonus(slip, slip.bets);
  // The app holds the stake against the published limits by itself.
  const limit = slip.payment > limitsOf(world).maxStake ? undefined : brokenLimit(world, slip);
  const message = limit?.[returnAddressOf(ticket).language];
  return {
    ...priced,
    ticketRequest: { requestUuid: field(request, "requestUuid", "string") },
    ticketUnits: (slip.units.length ? priced.ticketUnits : [noSize]).map((unit) => ({
      ...unit,
      availableSelectedSystems,
    })),
    riskManagement: { restriction: { rules: message ? [{ message }] : [] } },
    nextPotentialAccumulatorBonuses: nextSteps.map((step) => ({
      bonusPercent: step.percent,
      minBetCount: step.bets,
      maxBetCount: step === nextSteps.at(-1) ? 30 : step.bets,
      minOdd: minimumOddForBonus,
      numOfValidBets: validBets,
    })),
  };
}

const calculator = registeredFeed("ticket-calculator", (link) =>
  link.on("calculateTicket", (request) => {
    try {
      link.send("calculateTicketResult", { data: calculate(link, request) });
    } catch (error) {
      // Only a Reply is an answer for the client; anything else is rethrown and not disguised as a
      // bad request.
      if (!(error instanceof Reply)) throw error;
      const detail = field(error.body, "message", "string", "Invalid request");
      link.send("calculateTicketResult", { errors: [{ code: error.status, detail }] });
    }
  }),
);

command("calculator-forgets", 'The calculator answers "Please register" until an app has done so.', {}, (world) => {
  for (const link of linksOf(world, calculator)) registrations.delete(link);
});
