/*
 * Draws the small marks that tell how a ticket or a selection stands. Looks and texts come from
 * the shared status tables; what is decided here is only whether an icon, a count or nothing
 * appears.
 */
import { StatusIcon } from "#/features/sports/kit";
import type { SelectionResolution, TicketHistoryItemStatus } from "#/features/sports/tickets";
import { SvgIcon } from "#/ui";
import { isUndecided, resolutionLooks, resolutionText, statusLook, statusText } from "./status-look";
import css from "./status-marks.module.css";

interface Props {
  status: TicketHistoryItemStatus;
  /** An undecided ticket shows this count in place of an icon; without one it shows nothing. */
  numberOfEvents?: number;
  withMargin?: boolean;
}

export function StatusMark({ status, numberOfEvents = 0, withMargin }: Props) {
  const { color, icon } = statusLook(status);
  // The default of 0 makes a missing count and a count of zero alike. An "open" ticket with 3
  // events shows a badge with 3, without them nothing, and a "won" ticket shows its icon whatever
  // the count.
  if (isUndecided(status) && !numberOfEvents) return null;
  return (
    <StatusIcon withMargin={withMargin}>
      {isUndecided(status) ? (
        <span class={css.count} style={{ background: color }}>
          {numberOfEvents}
        </span>
      ) : (
        <SvgIcon name={icon} size={18} color={color} label={statusText(status)} />
      )}
    </StatusIcon>
  );
}

export function StatusWithText({ status }: { status: TicketHistoryItemStatus }) {
  const { color, icon } = statusLook(status);
  // Only "open" goes without an icon here; "prepared", undecided as well, keeps its clock.
  return (
    <b class={css.withText} data-testid="ticketStatus">
      {statusText(status)}
      {status !== "open" && <SvgIcon name={icon} color={color} />}
    </b>
  );
}

export function SelectionResolutionIcon({ resolution }: { resolution: SelectionResolution }) {
  const { color, icon } = resolutionLooks[resolution];
  return (
    <StatusIcon>
      <SvgIcon name={icon} size={12} color={color} label={resolutionText(resolution)} />
    </StatusIcon>
  );
}

/** How many selections of a ticket have won, or lost. */
export function PrognosticResultIcon({ count, status }: { count: number; status: "won" | "lost" }) {
  // The number alone says little, so the status is added twice: as a tooltip and as hidden text
  // before the count.
  return (
    <span class={css.result} style={{ background: statusLook(status).color }} title={statusText(status)}>
      <span class="hidden-text">{statusText(status)}</span>
      {count}
    </span>
  );
}
