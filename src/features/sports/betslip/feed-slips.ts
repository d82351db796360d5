/*
 * Passes login and balance on to both slips and starts the feeds that bring them the offer, all
 * held by one subscription. Each stream starts with the present state, so the slips are up to date
 * before the first event.
 */
import { merge, startWith, Subscription } from "rxjs";
import { instanceOf, parseJsonToDouble } from "#/core";
import { AuthenticationCubit } from "#/features/sports/offer";
import { BalanceCubit } from "#/features/sports/tickets";
import { feedLiveSlip } from "./live/feed-live-slip";
import { LiveTicketCubit } from "./live/live-ticket-cubit";
import { feedPrematchSlip } from "./prematch/feed-prematch-slip";
import { TicketCubit } from "./prematch/ticket-cubit";
import { unknownBalance } from "./slip/slip-values";

/** Tells both slips of the player, the balance and the offers, also while no sports page is open. */
class SlipFeeds {
  readonly #feeding = new Subscription();

  constructor() {
    const [login, wallet] = [AuthenticationCubit.instance, BalanceCubit.instance];
    const [prematch, live] = [TicketCubit.instance, LiveTicketCubit.instance];

    const logins = login.states$.pipe(startWith(login.current)).subscribe(({ kind }) => {
      for (const slip of [prematch, live]) slip.setUserAuthenticated(kind === "UserAuthenticatedState");
    });
    // The event itself is ignored and the balance is read afresh, so a login and a wallet change
    // can share one handler.
    const balances = merge(login.states$, wallet.states$)
      .pipe(startWith(undefined))
      .subscribe(() => {
        const balance = parseJsonToDouble(wallet.current, "balance", unknownBalance);
        // Without a login the balance counts as unknown, whatever the wallet still holds. It is
        // set on both slips before either is checked.
        prematch.balance = live.userBalance = login.isUserAuthenticated ? balance : unknownBalance;
        prematch.checkBalance();
        live.checkBalance();
      });
    const registrations = login.punterChanges$.subscribe(() => prematch.resetConnection());
    // The offer feeds are started here, after login and balance have reached the slips.
    for (const each of [logins, balances, registrations, feedPrematchSlip(), feedLiveSlip()]) this.#feeding.add(each);
  }

  dispose() {
    this.#feeding.unsubscribe();
  }
}

export const feedSlips = () => void instanceOf(SlipFeeds);
