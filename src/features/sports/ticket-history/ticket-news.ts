import { auditTime, distinctUntilChanged, filter, interval, merge, skip } from "rxjs";
import { LiveCubit } from "#/features/sports/offer";
import { BalanceModel } from "#/features/wallet";

/** A ticket may also end elsewhere, and a match long before its tickets. */
const longestWait = 60_000;
/** The platform needs a moment to book, and several causes come together. */
const gatheringTime = 2000;

/** Something may have become of a ticket. Nothing tells of a prematch ticket's end but its match and the money. */
export const ticketNews = () =>
  merge(
    BalanceModel.instance.moves$.pipe(filter((cause) => cause === "ticket")),
    BalanceModel.instance.sportsbookBalanceStream.pipe(distinctUntilChanged(), skip(1)),
    LiveCubit.instance.states$.pipe(filter(({ kind }) => kind === "LiveMatchRemovedState")),
    interval(longestWait),
  ).pipe(auditTime(gatheringTime));
