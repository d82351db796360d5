import { formatPlainDouble } from "#/core";
import { isPhone } from "#/platform";
import { LumoraLocale } from "#/texts";
import type { SportTicket, TicketUnit } from "./sport-ticket";
import css from "./sport-ticket.module.css";

function SystemTable({ units }: { units: readonly TicketUnit[] }) {
  const texts = LumoraLocale.current;
  const headings = [
    texts.sportTicketSystemSummarySystem,
    texts.sportTicketSystemSummaryCombination,
    texts.sportTicketSystemSummaryBet,
    texts.sportTicketSystemSummaryMinWin(isPhone()),
    texts.sportTicketSystemSummaryMaxWin(isPhone()),
  ];
  return (
    <div class={css.box}>
      <table class={css.systems}>
        <thead>
          <tr>
            {headings.map((heading) => (
              <th key={heading}>{heading}</th>
            ))}
          </tr>
        </thead>
        <tbody>
          {units.map((unit, at) => (
            <tr key={at}>
              <td>
                {unit.selectedSystems[0] ?? "–"}/{unit.ticketUnitBets.length}
              </td>
              <td>{unit.numberOfCombinations.toFixed(0)}</td>
              <td>{unit.stakeAmount.toFixed(2)}</td>
              <td>{unit.winningAmountMin.toFixed(2)}</td>
              <td>{unit.winningAmountMax.toFixed(2)}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

/** A number is shown with two decimals. */
function TicketSummaryPairs({ entries }: { entries: readonly (readonly [label: string, value: string | number])[] }) {
  return (
    <dl class={css.box}>
      {entries.map(([label, value]) => (
        <div key={label} class={css.pair}>
          <dt>{label}</dt>
          <dd>{typeof value === "number" ? value.toFixed(2) : value}</dd>
        </div>
      ))}
    </dl>
  );
}

export function TicketSummary({ ticket }: { ticket: SportTicket }) {
  const texts = LumoraLocale.current;
  const [bonus] = ticket.ticketAppliedBonuses;
  const bonusLabel = `${texts.sportTicketBonus} (${bonus ? formatPlainDouble(bonus.maxPercentage) : 0}%)`;
  return (
    <>
      {ticket.type.toLowerCase() === "system" && <SystemTable units={ticket.ticketUnits} />}
      <TicketSummaryPairs entries={[[texts.numberOfCombinations, formatPlainDouble(ticket.numberOfCombinations)]]} />
      <TicketSummaryPairs entries={[[texts.sportTicketOdds, ticket.oddMax]]} />
      <TicketSummaryPairs
        entries={[
          [texts.sportTicketPaymentAmount, ticket.paymentAmount],
          [texts.sportTicketTAX, ticket.paymentTaxAmount],
          [texts.sportTicketBet, ticket.stakeAmount],
        ]}
      />
      <TicketSummaryPairs
        entries={[
          [texts.sportTicketPossibleWinningMax, ticket.winningAmountMax],
          [texts.sportTicketPossibleWinningMin, ticket.winningAmountMin],
          [texts.sportTicketTaxPayment, ticket.paidOutTaxAmount],
          [bonusLabel, bonus ? formatPlainDouble(bonus.amountMax) : 0],
        ]}
      />
    </>
  );
}
