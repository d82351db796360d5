import { reportError } from "#/platform";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import { MyTicketStates, type NewsTag } from "../slip/my-ticket-states";
import { showReOffer, showTicketCanceled } from "./prematch-news";

/** What opens a panel, by the tag at which it does. The button that was pressed shows that a placement is under way. */
type Panels = Record<NewsTag, (() => Promise<void>) | undefined>;

const showPrematchResult = async () => (await import("../sheet/ticket-bottom-screen")).showTicketResult();
const showLiveResult = async () => (await import("../sheet/live-ticket-bottom-screen")).showLiveTicketResult();

const prematchPanels: Panels = {
  createTicketLoading: undefined,
  createTicketLoaded: showPrematchResult,
  createTicketError: showPrematchResult,
  reOffered: async () => showReOffer(),
  ticketCanceled: async () => showTicketCanceled(),
};

const livePanels: Panels = {
  createTicketLoading: undefined,
  createTicketLoaded: showLiveResult,
  createTicketError: showLiveResult,
  reOffered: undefined,
  ticketCanceled: undefined,
};

const show = (panels: Panels, tag: MyTicketStates) => MyTicketStates.isNews(tag) && panels[tag]?.().catch(reportError);

/** Opens the panel of whatever a slip announces, whichever page is in front. */
export function showTicketNews() {
  TicketCubit.instance.states$.subscribe(({ myTicketState }) => void show(prematchPanels, myTicketState));
  LiveTicketCubit.instance.states$.subscribe(({ myTicketState }) => void show(livePanels, myTicketState));
}
