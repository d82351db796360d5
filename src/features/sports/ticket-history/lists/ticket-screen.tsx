import type { ComponentChildren } from "preact";
import { useRef, useState } from "preact/hooks";
import { auditTime, distinctUntilChanged, filter, interval, merge, skip } from "rxjs";
import { Brand } from "#/config";
import { ChipListWidget, PaginatedList, SportPage, SwipePages } from "#/features/sports/kit";
import { AuthenticationCubit, LiveCubit } from "#/features/sports/offer";
import { BalanceModel } from "#/features/wallet";
import { KeptPage } from "#/navigation";
import { UserModel } from "#/session";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner, EmptyPlaceHolderWidget, ErrorState, newDesignPaddingForListViews, Tabs } from "#/ui";
import { TicketHistoryCardWidget } from "../cards/ticket-history-card-widget";
import { TicketScannerIcon } from "../scanner/ticket-scanner-icon";
import { TicketScreenCubit } from "../ticket-screen-cubit";
import { ticketKey } from "./ticket-lists";
import { TicketScreenType } from "./ticket-screen-type";
import css from "./ticket-screen.module.css";

/** A ticket may also end elsewhere, and a match long before its tickets. */
const longestWait = 60_000;
/** The platform needs a moment to book, and several causes come together. */
const gatheringTime = 2000;

const sources = {
  activePrematch: ["activePrematchTickets", "getActivePrematchTickets"],
  activeLive: ["activeLiveTickets", "getActiveLiveTicketHistory"],
  finalizedPrematch: ["finalizedPrematchTickets", "getFinalizedPrematchTickets"],
  finalizedLive: ["finalizedLiveTickets", "getFinalizedLiveTickets"],
  prepared: ["preparedTickets", "getPreparedTickets"],
  retail: ["retailTickets", "getRetailTicketHistory"],
} as const satisfies Record<string, readonly (keyof TicketScreenCubit)[]>;

type TicketList = keyof typeof sources;

/** What may have changed a list. Nothing tells of a prematch ticket's end but its match and the money. */
const changesOfTickets = () =>
  merge(
    BalanceModel.instance.moves$.pipe(filter((cause) => cause === "ticket")),
    BalanceModel.instance.sportsbookBalanceStream.pipe(distinctUntilChanged(), skip(1)),
    LiveCubit.instance.states$.pipe(filter(({ kind }) => kind === "LiveMatchRemovedState")),
    interval(longestWait),
  ).pipe(auditTime(gatheringTime));

function TicketsView({ list }: { list: TicketList }) {
  const [holder, [items, fetchPage]] = [TicketScreenCubit.instance, sources[list]];
  const [changes] = useState(changesOfTickets);
  return (
    <div class={css.scroller} style={{ paddingBottom: `${newDesignPaddingForListViews}px` }} data-list={list}>
      <PaginatedList
        class={css.cards}
        items={holder[items]}
        fetchPage={(page) => holder[fetchPage](page)}
        renewOn={changes}
        itemBuilder={(ticket) => <TicketHistoryCardWidget key={ticketKey(ticket)} ticket={ticket} />}
        emptyWidget={<EmptyPlaceHolderWidget message={SportsbookLocale.current.noActiveTicketsText} />}
      />
    </div>
  );
}

/** A prematch and a live list, each loaded when it is first chosen and then kept. */
function SubTabs({ lists }: { lists: readonly [TicketList, TicketList] }) {
  const [holder, texts] = [TicketScreenCubit.instance, SportsbookLocale.current];
  const chosen = holder.subTab.value;
  const opened = useRef(new Set<number>()).current.add(chosen);
  return (
    <>
      <ChipListWidget
        class={css.chips}
        labels={[texts.prematch, texts.live]}
        selectedIndex={chosen}
        onSelected={(index) => holder.changeIndex(index)}
      />
      <div class={css.lists}>
        {lists.map(
          (list, at) =>
            opened.has(at) && (
              <KeptPage key={list} shown={at === chosen}>
                <TicketsView list={list} />
              </KeptPage>
            ),
        )}
      </div>
    </>
  );
}

const views: Record<TicketScreenType, () => ComponentChildren> = {
  active: () => <SubTabs lists={["activePrematch", "activeLive"]} />,
  finalized: () => <SubTabs lists={["finalizedPrematch", "finalizedLive"]} />,
  prepared: () => <TicketsView list="prepared" />,
  retail: () => <TicketsView list="retail" />,
};

/** A player's sportsbook session comes a moment after the login: only a guest is asked to log in. */
function WithoutSession() {
  const login = AuthenticationCubit.instance;
  if (UserModel.instance.visitor.value !== "guest")
    return login.isOverdue ? <ErrorState onRetry={() => login.retryLogin()} /> : <CenteredSpinner />;
  const hint = SportsbookLocale.current.ticketUnauthenticatedMessage(Brand.fromEnvironment().cageCode);
  return <EmptyPlaceHolderWidget message={hint} />;
}

/** The first page of the tickets tab. */
export default function TicketScreen() {
  const [{ page }, texts, types] = [TicketScreenCubit.instance, SportsbookLocale.current, TicketScreenType.shown()];
  const { isUserAuthenticated } = AuthenticationCubit.instance;
  const pages = types.map((key) => ({
    key,
    view: <div class={css.page}>{isUserAuthenticated ? views[key]() : <WithoutSession />}</div>,
  }));
  const choose = (index: number) => (page.value = index);
  return (
    <SportPage
      testId="ticketScreen"
      title={texts.tickets}
      leading={<span />}
      action={<TicketScannerIcon />}
      bottom={
        <Tabs isOnBar labels={types.map(TicketScreenType.title)} selectedIndex={page.value} onSelected={choose} />
      }
    >
      <SwipePages pages={pages} index={page.value} onChange={choose} />
    </SportPage>
  );
}
