import { batch, signal } from "@preact/signals";
import { merge, ReplaySubject, skip, Subject, switchMap, tap, timer } from "rxjs";
import { delay, formatPlainDouble, instanceOf, oneInFlight, untilAnswered } from "#/core";
import { appLifecycleSubject, isForeground } from "#/platform";
import { UserModel } from "#/session";
import { BalanceResponse } from "./balance-response";
import { BalanceRestApiDataProvider } from "./balance-rest-api-data-provider";
import { UserBalance } from "./user-balance";

const refreshPeriod = 60_000;
/** How long the platform may take to book a payment. */
export const bookingTime = 6000;
/** Causes that come together are one question. */
const gatheringTime = 200;
/** Before an answer that has lost the cash account is asked for again. */
const doubtTime = 1000;
/** In bani. */
export const lowBudget = 500;

/** Why money has come or gone. */
export type MoneyMove = "deposit" | "withdrawal" | "reward" | "ticket";

export class BalanceModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly userBalance = signal<UserBalance>(UserBalance.initial);
  /** An answer has come since the login. */
  readonly isBalanceLoaded = signal(false);
  /** `userBalance.sportsbook` after each refresh, the last one replayed. */
  readonly sportsbookBalanceStream = new ReplaySubject<string>(1);
  /** Each move once, as soon as the app knows of it. */
  readonly told$ = new Subject<MoneyMove>();
  /**
   * Money has come or gone: whatever is shown because of it, such as chances, offers and lists, is asked for again. Told
   * at once, and once more when the platform has had the time to book it.
   */
  readonly moves$ = new Subject<MoneyMove>();
  /** The last known total in bani, which a running game also reports; -1 when unknown. */
  lastBudgetAmount = -1;
  /** Stays set until the balance has risen again, also over a logout. */
  isLowBudgetDialogShown = false;
  isLowBudgetDialogOpen = false;

  #refreshTimer?: ReturnType<typeof setInterval>;
  /** Requests are numbered, and none up to `#outdated` may write any more. */
  #asked = 0;
  #outdated = 0;
  /** An answer that has lost it is damaged, or all is spent and the platform leaves out what is empty. The next one tells. */
  #hasCashAccount = false;
  readonly #subscription = merge(
    UserModel.instance.authenticationSubject.pipe(tap((isLoggedIn) => isLoggedIn && this.#start())),
    UserModel.instance.sessionEnded.pipe(tap(() => this.#forget())),
    merge(this.moves$, appLifecycleSubject.pipe(skip(1))).pipe(
      switchMap(() => timer(gatheringTime)),
      tap(() => isForeground() && void this.getUserBalance()),
    ),
  ).subscribe();

  readonly #askOnceMore = oneInFlight(async () => {
    await delay(bookingTime);
    return this.getUserBalance();
  });

  /** The total in bani. */
  get convertedBalanceAmount() {
    return Number(this.userBalance.peek().total.replace(/[ .]/g, ""));
  }

  /** Answers whether the platform told the balance. If it did not, the last known amounts stay. */
  async getUserBalance() {
    if (UserModel.instance.visitor.peek() !== "player") return false;
    const isSamePlayer = UserModel.instance.watchPlayer();
    let turn = ++this.#asked;
    let response = await new BalanceRestApiDataProvider().getBalance();
    if (response && this.#hasCashAccount && !BalanceResponse.namesCash(response)) {
      await delay(doubtTime);
      if (!isSamePlayer()) return false;
      turn = ++this.#asked;
      response = await new BalanceRestApiDataProvider().getBalance();
    }
    if (!response) {
      // Money may just have moved, and the next regular question is up to a minute away.
      if (this.isBalanceLoaded.peek()) void this.#askOnceMore();
      return false;
    }
    if (turn > this.#outdated) {
      this.#outdated = turn;
      this.#apply(response);
    }
    return this.isBalanceLoaded.peek();
  }

  /** For whoever knows that money has come or gone. */
  moneyMoved(cause: MoneyMove) {
    this.told$.next(cause);
    this.moves$.next(cause);
    this.#subscription.add(timer(bookingTime).subscribe(() => this.moves$.next(cause)));
  }

  /** Takes the balance that the bonus history names, in its plain form: "12.5", "0.0". */
  setBonusBalance(lei: number) {
    // A history that could not be loaded says -1.
    if (lei >= 0) this.userBalance.value = { ...this.userBalance.peek(), bonus: formatPlainDouble(lei) };
  }

  updateLastBudgetAmount() {
    this.lastBudgetAmount = this.convertedBalanceAmount;
    if (this.lastBudgetAmount > lowBudget) this.isLowBudgetDialogShown = false;
  }

  canShowLowBudgetDialog() {
    if (this.isLowBudgetDialogShown || this.convertedBalanceAmount >= lowBudget) return false;
    return !UserModel.instance.isBiometricOfferOpen.peek();
  }

  dispose() {
    this.#subscription.unsubscribe();
    clearInterval(this.#refreshTimer);
  }

  #apply(response: BalanceResponse) {
    this.#hasCashAccount = BalanceResponse.namesCash(response);
    const balance = UserBalance.updateFromBalanceResponse(this.userBalance.peek(), response);
    batch(() => {
      this.userBalance.value = balance;
      this.isBalanceLoaded.value = true;
    });
    if (this.lastBudgetAmount === -1) this.lastBudgetAmount = this.convertedBalanceAmount;
    this.sportsbookBalanceStream.next(balance.sportsbook);
  }

  #start() {
    const isSamePlayer = UserModel.instance.watchPlayer();
    void untilAnswered(async () => (await this.getUserBalance()) || undefined, isSamePlayer);
    clearInterval(this.#refreshTimer);
    this.#refreshTimer = setInterval(() => isForeground() && void this.getUserBalance(), refreshPeriod);
  }

  #forget() {
    clearInterval(this.#refreshTimer);
    this.#outdated = this.#asked;
    this.#hasCashAccount = false;
    this.lastBudgetAmount = -1;
    if (this.isBalanceLoaded.peek()) this.sportsbookBalanceStream.next(UserBalance.initial.sportsbook);
    batch(() => {
      this.userBalance.value = UserBalance.initial;
      this.isBalanceLoaded.value = false;
    });
  }
}

/** From now on the balance follows the login. */
export const startWallet = () => BalanceModel.instance;
