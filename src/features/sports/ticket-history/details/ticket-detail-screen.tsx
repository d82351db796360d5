/*
 * Shows a ticket as a page or inside a sheet, with one card for each event, the systems and a
 * closing card. The screen passes its ticket to Current, which reads it again and hands the newest
 * reading to Content. Content first applies what TicketScreenCubit knows of a cash-out, then gives
 * that one ticket to all the cards. Sharing works from the ticket that the screen was opened with.
 */
import { useRef, useState } from "preact/hooks";
import { useLoad } from "#/core";
import { copyToClipBoard, SportPage } from "#/features/sports/kit";
import { type SystemTicketInfo, TicketHistoryItem } from "#/features/sports/tickets";
import { useLayer } from "#/navigation";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { classes, IconButton, LoadedView, newDesignPaddingForListViews, useRenewal } from "#/ui";
import { statusLook, statusText } from "../statuses/status-look";
import { ticketNews } from "../ticket-news";
import { TicketScreenCubit } from "../ticket-screen-cubit";
import { BetDetailCard } from "./bet-detail-card";
import css from "./details.module.css";
import { rereadTicket } from "./reread-ticket";
import { TicketBettingDetails } from "./ticket-betting-details";

interface Props {
  ticket: TicketHistoryItem;
  /** The sheet shows a ticket that has just been looked up, and may be anybody's. */
  isModalSheet: boolean;
}

/**
 * Where the browser has no share function the call throws inside the try as well, so the link is
 * copied instead.
 */
async function share(ticket: TicketHistoryItem) {
  const url = TicketHistoryItem.shareUrl(ticket);
  try {
    await navigator.share({ url });
  } catch (error) {
    // Closing the browser's share dialogue rejects with AbortError. That is the player's choice,
    // so nothing is copied then.
    const wasCalledOff = error instanceof DOMException && error.name === "AbortError";
    if (!wasCalledOff) await copyToClipBoard(url);
  }
}

export default function TicketDetailScreen({ ticket, isModalSheet }: Props) {
  const [{ close }, labels] = [useLayer(), UtilsLocale.current];
  // Sharing is offered for prematch tickets alone; for others the action is false and draws
  // nothing.
  const isPrematch = ticket.ticketHistoryItemType === "prematch";
  return (
    <SportPage
      testId="ticketDetailScreen"
      title={SportsbookLocale.current.ticketScannerHeaderText}
      leading={<IconButton icon="ui/close" size={20} label={labels.close} onPressed={() => close()} />}
      action={isPrematch && <IconButton icon="ui/share" label={labels.share} onPressed={() => share(ticket)} />}
    >
      <div class={css.scroller} style={{ paddingBottom: `${isModalSheet ? 0 : newDesignPaddingForListViews}px` }}>
        <Current ticket={ticket} isModalSheet={isModalSheet} />
      </div>
    </SportPage>
  );
}

/** A prematch ticket from a list waits for what has become of it; any other is shown as it came. */
function Current({ ticket, isModalSheet }: Props) {
  // Holds the latest reading, so a later reload that finds nothing falls back to it and not to the
  // older ticket from the props. Being a ref, it causes no render of its own.
  const known = useRef(ticket);
  // Keeps the value of the first render, so useRenewal is given the same one each time.
  const [news] = useState(ticketNews);
  const mustWait = ticket.ticketHistoryItemType === "prematch" && !isModalSheet;
  const [state, reload, renew] = useLoad(
    async () => (known.current = await rereadTicket(known.current)),
    ticket,
    () => (mustWait ? undefined : ticket),
  );
  useRenewal(renew, news);
  return (
    <LoadedView state={state} onRetry={reload}>
      {(current) => <Content ticket={current} isModalSheet={isModalSheet} />}
    </LoadedView>
  );
}

function Content({ ticket: read, isModalSheet }: Props) {
  // Everything below must use this ticket and not the one that was read, or the bets, systems and
  // amounts could disagree after a cash-out.
  const ticket = TicketScreenCubit.instance.afterCashout(read);
  const systems = TicketHistoryItem.systemTicketInfos(ticket);
  return (
    <div class={css.content}>
      {isModalSheet && (
        <p class={classes(css.card, css.row)}>
          {SportsbookLocale.current.ticketScannerSeriesText}
          <b>{ticket.normalTicketHash}</b>
        </p>
      )}
      {[...TicketHistoryItem.betsGroupedByEventId(ticket)].map(([eventId, bets]) => (
        <BetDetailCard key={eventId} bets={bets} ticket={ticket} isModalSheet={isModalSheet} />
      ))}
      {systems.length > 0 && (
        <ul class={css.systems}>
          {systems.map((info, at) => (
            <SystemInfoWidget key={at} {...info} />
          ))}
        </ul>
      )}
      <TicketBettingDetails ticket={ticket} isModalSheet={isModalSheet} />
    </div>
  );
}

/** The live platform writes bankers as "B". */
function SystemInfoWidget({ status, systemText, numberOfCombinations }: SystemTicketInfo) {
  // Won and lost alone colour the border. The hidden text says the same in words, since a screen
  // reader cannot tell a colour. Every b in either case becomes F, so "B+2/3" with 3 combinations
  // reads "F+2/3 (3)".
  const isDecided = status === "won" || status === "lost";
  return (
    <li style={isDecided ? { borderColor: statusLook(status).color } : undefined}>
      {`${systemText.replace(/b/gi, "F")} (${numberOfCombinations})`}
      {isDecided && <span class="hidden-text">{statusText(status)}</span>}
    </li>
  );
}
