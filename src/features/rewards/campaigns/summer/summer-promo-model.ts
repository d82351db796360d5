import { batch, signal } from "@preact/signals";
import { Subject } from "rxjs";
import { instanceOf, oneInFlight, type PaginationData, succeeds } from "#/core";
import { KycModel } from "#/features/player/documents";
import { type MainScreenPage, NavigatorService, openRoute } from "#/navigation";
import { currentPlayer, UserModel } from "#/session";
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

  readonly isSubscribed = signal(false);
  readonly userEntry = signal(UserEntry.initial);
  readonly entries = signal<readonly UserEntry[]>([]);
  /** Tells the ranking view, if one is shown, to start again from its first page. */
  readonly rankingChanged$ = new Subject<void>();

  readonly #provider = new SummerPromoProvider();
  #subscribeAfterLogin = false;
  /** The login for which `isSubscribed` has been asked. */
  #checkedLogin: unknown;
  #following?: () => void;
  #visit = 0;

  /** Looks at the present login, and goes on following when the screen has given way to the login screen. */
  followLogin() {
    this.#following?.();
    this.#following = UserModel.instance.visitor.subscribe(
      (visitor) => void this.userAuthenticationChanged(visitor === "player"),
    );
  }

  async userAuthenticationChanged(loggedIn: boolean) {
    if (!loggedIn) {
      this.isSubscribed.value = this.#subscribeAfterLogin = false;
      return;
    }
    const [user, login] = [UserModel.instance, currentPlayer()];
    await user.getPlayerData(false, { checkLanguage: false });
    if (login !== currentPlayer()) return;
    await KycModel.instance.getKycStatus();
    const isSubscribed = await this.#provider.isUserSubscribed(user.playerId.peek());
    if (login !== currentPlayer()) return;
    this.isSubscribed.value = isSubscribed;
    this.#checkedLogin = login;
    this.rankingChanged$.next();
    await this.#subscribeIfPending();
  }

  /** A press of one of the screen's buttons. Those of the cards lead on to a main page. */
  async playNow(page: MainScreenPage | undefined, closeScreen: () => void) {
    const user = UserModel.instance;
    if (user.visitor.peek() === "guest" || !(await user.whenKnown())) return this.#joinThroughLogin(page, closeScreen);
    if (!this.isSubscribed.peek()) {
      if (missingVerification() || user.isBonusAbuser.peek()) return handleEligibility();
      void this.subscribeUser();
    }
    if (user.isBonusAbuser.peek()) showPlvBonusAbuserDialog();
    else if (page) NavigatorService.instance.showHome({ selectedPage: page });
  }

  readonly subscribeUser = oneInFlight(async () => {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const isSubscribed = await succeeds(this.#provider.subscribeUser(UserModel.instance.playerId.peek()));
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
    if (visit !== this.#visit) return 0;
    batch(() => {
      this.entries.value = [...this.entries.peek(), ...answer.ranking];
      this.userEntry.value = answer.user;
    });
    return answer.ranking.length;
  }

  clearData() {
    this.#visit++;
    this.isSubscribed.value = this.#subscribeAfterLogin = false;
    this.userEntry.value = UserEntry.initial;
    this.entries.value = [];
  }

  dispose() {
    this.#following?.();
  }

  async #joinThroughLogin(page: MainScreenPage | undefined, closeScreen: () => void) {
    const login = openRoute("loginRoute", { popOnLogin: true });
    if (page) closeScreen();
    await login;
    if (page) NavigatorService.instance.showHome({ selectedPage: page });
    this.#subscribeAfterLogin = UserModel.instance.visitor.peek() === "player";
    // Otherwise the login's own check is still under way, and ends with this.
    if (this.#checkedLogin === currentPlayer()) await this.#subscribeIfPending();
  }

  async #subscribeIfPending() {
    if (!this.#subscribeAfterLogin || this.isSubscribed.peek()) return;
    this.#subscribeAfterLogin = false;
    if (missingVerification()) handleEligibility();
    else await this.subscribeUser();
  }
}
