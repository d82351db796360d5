import type { ComponentChildren } from "preact";
import { useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { ChipListWidget, PaginatedList, SportPage, SwipePages } from "#/features/sports/kit";
import { AuthenticationCubit } from "#/features/sports/offer";
import { KeptPage } from "#/navigation";
import { UserModel } from "#/session";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner, EmptyPlaceHolderWidget, ErrorState, newDesignPaddingForListViews, Tabs } from "#/ui";
import { TicketHistoryCardWidget } from "../cards/ticket-history-card-widget";
import { TicketScannerIcon } from "../scanner/ticket-scanner-icon";
import { ticketNews } from "../ticket-news";
import { TicketScreenCubit } from "../ticket-screen-cubit";
import { ticketKey } from "./ticket-lists";
import { TicketScreenType } from "./ticket-screen-type";
import css from "./ticket-screen.module.css";

const sources = {
  activePrematch: ["activePrematchTickets", "getActivePrematchTickets"],
  activeLive: ["activeLiveTickets", "getActiveLiveTicketHistory"],
  finalizedPrematch: ["finalizedPrematchTickets", "getFinalizedPrematchTickets"],
  finalizedLive: ["finalizedLiveTickets", "getFinalizedLiveTickets"],
  prepared: ["preparedTickets", "getPreparedTickets"],
  retail: ["retailTickets", "getRetailTicketHistory"],
} as const satisfies Record<string, readonly (keyof TicketScreenCubit)[]>;

type TicketList = keyof typeof sources;

function TicketsView({ list }: { list: TicketList }) {
  const [holder, [items, fetchPage]] = [TicketScreenCubit.instance, sources[list]];
  const [news] = useState(ticketNews);
  return (
    <div class={css.scroller} style={{ paddingBottom: `${newDesignPaddingForListViews}px` }} data-list={list}>
      <PaginatedList
        class={css.cards}
        items={holder[items]}
        fetchPage={(page) => holder[fetchPage](page)}
        renewOn={news}
        itemBuilder={(ticket) => <TicketHistoryCardWidget key={ticketKey(ticket)} ticket={ticket} />}
        emptyWidget={<EmptyPlaceHolderWidget class={css.none} message={SportsbookLocale.current.noActiveTicketsText} />}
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
      action={<TicketScannerIcon />}
      bottom={
        <Tabs isOnBar labels={types.map(TicketScreenType.title)} selectedIndex={page.value} onSelected={choose} />
      }
    >
      <SwipePages pages={pages} index={page.value} onChange={choose} />
    </SportPage>
  );
}
