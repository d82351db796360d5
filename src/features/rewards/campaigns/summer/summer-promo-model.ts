/*
 * Holds the campaign's state, which is whether the player takes part, his own entry and the loaded
 * rows, and runs the flows that change it. A login starts a check, and its answer sets the
 * subscription and tells the ranking to start again. A press waits until the player is known, then
 * subscribes, explains a refusal or moves on. Answers that arrive after the player has changed, or
 * after the ranking was cleared, are dropped.
 */
import { batch } from "@preact/signals";
import { Subject } from "rxjs";
import { instanceOf, oneInFlight, type PaginationData, untilAnswered } from "#/core";
import { KycModel } from "#/features/player/documents";
import { type MainScreenPage, NavigatorService, openRoute } from "#/navigation";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import { PelvoraSummerPromoLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { missingVerification } from "../participation/eligibility";
import { handleEligibility, showPlvBonusAbuserDialog } from "./summer-dialogs";
import { SummerPromoProvider, UserEntry } from "./summer-promo-provider";

/** Pelvora's points race. */
export class SummerPromoModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Undefined while it is not known. */
  readonly isSubscribed = playerSignal<boolean | undefined>(undefined);
  readonly userEntry = playerSignal(UserEntry.initial);
  readonly entries = playerSignal<readonly UserEntry[]>([]);
  /** Tells the ranking view, if one is shown, to start again from its first page. */
  readonly rankingChanged$ = new Subject<void>();

  readonly #provider = new SummerPromoProvider();
  /**
   * Raised by clearData. A page request remembers the number it started with, and a different
   * number on return marks it as stale.
   */
  #visit = 0;

  /**
   * A signal's subscribe runs its callback at once, so a player who is already logged in is
   * checked without waiting for a change.
   */
  followLogin() {
    return UserModel.instance.visitor.subscribe((visitor) => void this.userAuthenticationChanged(visitor === "player"));
  }

  /**
   * False is an answer and ends the matter; undefined alone starts the repeated checks.
   * isSamePlayer is taken before the first await so that it also covers a change during that
   * check.
   */
  async userAuthenticationChanged(loggedIn: boolean) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    if (loggedIn && (await this.#check()) === undefined) void untilAnswered(this.#check, isSamePlayer);
  }

  /** A press of one of the screen's buttons. Those of the cards lead on to a main page. */
  async playNow(page: MainScreenPage | undefined, closeScreen: () => void) {
    // The tap watch has to start before the first await, or whatever happens during the waits
    // below would go unnoticed.
    const [user, isStillWanted] = [UserModel.instance, NavigatorService.instance.watchTap()];
    const isPlayer = user.visitor.peek() !== "guest" && (await user.whenKnown());
    const takesPart = isPlayer && (await this.#takesPart());
    if (!isStillWanted()) return;
    if (!isPlayer) return this.#joinThroughLogin(page, closeScreen);
    // Both false and undefined land here, so a failed check does not keep the player from
    // subscribing.
    if (!takesPart) {
      if (missingVerification() || user.isBonusAbuser.peek()) return handleEligibility();
      // Not awaited: a card's button leads on to its page while the request is still running, and
      // the snack bar follows when the answer comes.
      void this.subscribeUser();
    }
    // Reached by those who already take part too. One of them marked as a bonus abuser gets the
    // dialog instead of the page.
    if (user.isBonusAbuser.peek()) showPlvBonusAbuserDialog();
    else if (page) NavigatorService.instance.showHome({ selectedPage: page });
  }

  /**
   * Calls made for the same player while a request is running share it, so a double press sends
   * one subscription.
   */
  readonly subscribeUser = oneInFlight(async () => {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const isSubscribed = await this.#provider.subscribeUser(UserModel.instance.playerId.peek());
    if (!isSamePlayer()) return;
    const texts = PelvoraSummerPromoLocale.current;
    this.isSubscribed.value = isSubscribed;
    if (!isSubscribed) return buildSnackBar(texts.plv35promoSignUpErrorText, "error");
    this.rankingChanged$.next();
    buildSnackBar(texts.plv35promoSignUpText, "success");
  }, currentPlayer);

  /** Answers how many rows the page brought. */
  async fetchLeaderboard(page: PaginationData) {
    const [user, visit] = [UserModel.instance, this.#visit];
    const answer = await this.#provider.getPromoLeaderboard(user.userName.peek(), page);
    // Comes before the failure test, so a stale request ends quietly with 0 rows, even when it
    // brought no answer.
    if (visit !== this.#visit) return 0;
    if (!answer) throw new Error("The ranking did not load");
    // One update for both signals, so no render sees the new rows with the old own entry.
    batch(() => {
      this.entries.value = [...this.entries.peek(), ...answer.ranking];
      this.userEntry.value = answer.user;
    });
    return answer.ranking.length;
  }

  clearData() {
    this.#visit++;
    this.isSubscribed.value = undefined;
    this.userEntry.value = UserEntry.initial;
    this.entries.value = [];
  }

  /**
   * With a page, this screen closes behind the login and the page opens once the login screen
   * ends, whether or not he logged in. Subscribing comes after that, and just for a known player
   * who does not take part yet.
   */
  async #joinThroughLogin(page: MainScreenPage | undefined, closeScreen: () => void) {
    const login = openRoute("loginRoute", { popOnLogin: true });
    if (page) closeScreen();
    await login;
    if (page) NavigatorService.instance.showHome({ selectedPage: page });
    if (!(await UserModel.instance.whenKnown()) || (await this.#takesPart())) return;
    if (missingVerification()) handleEligibility();
    else await this.subscribeUser();
  }

  /**
   * A known true is reused without a request. Undefined asks the server, and false asks again
   * while verification is missing.
   */
  async #takesPart() {
    const known = this.isSubscribed.peek();
    // Who was not verified may be by now.
    return known === undefined || (!known && missingVerification()) ? this.#check() : known;
  }

  /** Learns whether the player takes part, and what is known of his verification. */
  readonly #check = oneInFlight(async () => {
    const user = UserModel.instance;
    const isSamePlayer = user.watchPlayer();
    const profile = user.getPlayerData(false, { checkLanguage: false });
    await Promise.all([profile, KycModel.instance.getKycStatus()]);
    const isSubscribed = isSamePlayer() ? await this.#provider.isUserSubscribed(user.playerId.peek()) : undefined;
    // Undefined covers a missing answer and a changed player alike; the signal then keeps what it
    // held.
    if (isSubscribed === undefined || !isSamePlayer()) return undefined;
    this.isSubscribed.value = isSubscribed;
    this.rankingChanged$.next();
    return isSubscribed;
  }, currentPlayer);
}
