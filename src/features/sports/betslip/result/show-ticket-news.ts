import { reportError } from "#/platform";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import type { MyTicketStates } from "../slip/my-ticket-states";

const isVerdict = (tag: MyTicketStates) => tag === "createTicketLoaded" || tag === "createTicketError";

async function showPrematchNews(tag: MyTicketStates) {
  const { showTicketResult } = await import("../sheet/ticket-bottom-screen");
  const { showReOffer, showTicketCanceled } = await import("./prematch-result");
  if (isVerdict(tag)) showTicketResult();
  else if (tag === "reOffered") showReOffer();
  else showTicketCanceled();
}

/** Opens the panel of whatever a slip announces, whichever page is in front. `Verdicts` decides what is announced. */
export function showTicketNews() {
  TicketCubit.instance.states$.subscribe(({ myTicketState: tag }) => {
    if (isVerdict(tag) || tag === "reOffered" || tag === "ticketCanceled") showPrematchNews(tag).catch(reportError);
  });
  LiveTicketCubit.instance.states$.subscribe(({ myTicketState: tag }) => {
    if (!isVerdict(tag)) return;
    import("../sheet/live-ticket-bottom-screen").then(
      ({ showLiveTicketResult }) => showLiveTicketResult(),
      reportError,
    );
  });
}
