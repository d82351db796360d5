import { batch, computed, signal } from "@preact/signals";
import { RemoteConfig } from "#/config";
import { BaseModel, instanceOf, latestWins, oneInFlight, succeeds } from "#/core";
import { KycModel } from "#/features/player/documents";
import { currentPlayer, UserModel } from "#/session";
import { AppLanguageModel, FestivoraLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { MonthlyPrizesData, prizeSettings } from "./monthly-prizes";
import { handleEligibility } from "./raffle-dialogs";
import { type DrawDate, TombolaDataProvider, type Winner } from "./tombola-data-provider";

/** Tindral's monthly raffle. It is busy while it looks at a login or subscribes. */
export class FestivoraModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #provider = new TombolaDataProvider();
  readonly #settings = prizeSettings(RemoteConfig.instance.tombolaConfig);
  readonly #newestDraws = latestWins();
  readonly #newestWinners = latestWins();
  readonly #handleEligibility = oneInFlight(handleEligibility);
  #blueDrawDates: readonly DrawDate[] = [];
  #selectedDrawIndex = 0;
  #ownerName = "";

  readonly isLoggedIn = signal(false);
  readonly isSubscribed = signal(false);
  /** The month's blue tickets. */
  readonly print1Points = signal(0);
  /** The month's magenta tickets. */
  readonly print2Points = signal(0);
  readonly monthlyPrizes = computed(() =>
    MonthlyPrizesData.fromJson(this.#settings, AppLanguageModel.instance.appLocale.value.name),
  );

  readonly selectedDrawDate = signal<DrawDate>();
  readonly previousDrawDate = signal<DrawDate>();
  readonly nextDrawDate = signal<DrawDate>();
  readonly blueWinners = signal<readonly Winner[]>([]);
  readonly magentaWinners = signal<readonly Winner[]>([]);
  readonly isWinnersLoading = signal(false);
  readonly isTermsTextShown = signal(false);

  async userAuthenticationChanged(loggedIn: boolean) {
    this.isLoggedIn.value = loggedIn;
    if (loggedIn) await this.whileBusy(() => this.#loadPlayer());
    else this.isSubscribed.value = false;
  }

  readonly subscribeUser = oneInFlight(async () => {
    const [isSamePlayer, playerId] = [UserModel.instance.watchPlayer(), UserModel.instance.playerId.peek()];
    await this.whileBusy(async () => {
      const isSubscribed = await succeeds(this.#provider.subscribeUser(playerId));
      if (!isSamePlayer()) return;
      const texts = FestivoraLocale.current;
      this.isSubscribed.value = isSubscribed;
      if (isSubscribed) buildSnackBar(texts.tombolaSignUpSuccessful, "success");
      else buildSnackBar(texts.tombolaRegistrationError, "error");
    });
  }, currentPlayer);

  /** Selects the last draw that has been held. */
  async fetchWinnerDraws() {
    await this.#newestDraws(this.#provider.getWinnersOnlineList(), (dates) => {
      this.#blueDrawDates = dates;
      this.#select(dates.findLastIndex(({ at }) => at < new Date()));
      this.nextDrawDate.value = undefined;
    });
    await this.#fetchWinnersData();
  }

  showPreviousMonthWinners() {
    return this.#move(-1);
  }

  showNextMonthWinners() {
    return this.#move(1);
  }

  toggleTermsAndConditionsText() {
    this.isTermsTextShown.value = !this.isTermsTextShown.peek();
  }

  async #loadPlayer() {
    const [user, login] = [UserModel.instance, currentPlayer()];
    // The screen may have been closed when the last player left.
    if (user.userName.peek() !== this.#ownerName) {
      this.isSubscribed.value = false;
      this.print1Points.value = this.print2Points.value = 0;
    }
    await user.getPlayerData(false);
    if (login !== currentPlayer()) return;
    const userName = (this.#ownerName = user.userName.peek());
    await KycModel.instance.getKycStatus();
    if (login !== currentPlayer()) return;
    void this.#handleEligibility();

    const isSubscribed = await this.#provider.isUserSubscribed(user.playerId.peek());
    const [blue, magenta] = isSubscribed ? await this.#fetchUserPoints(userName) : [0, 0];
    if (login !== currentPlayer()) return;
    batch(() => {
      this.isSubscribed.value = isSubscribed;
      this.print1Points.value = blue;
      this.print2Points.value = magenta;
    });
  }

  #fetchUserPoints(userName: string) {
    return Promise.all([
      this.#provider.getUserPoints(userName, "print1"),
      this.#provider.getUserPoints(userName, "print2"),
    ]);
  }

  async #move(step: 1 | -1) {
    if (!this.#blueDrawDates[this.#selectedDrawIndex + step]) return;
    this.#select(this.#selectedDrawIndex + step);
    await this.#fetchWinnersData();
  }

  #select(index: number) {
    this.#selectedDrawIndex = index;
    this.previousDrawDate.value = this.#blueDrawDates[index - 1];
    this.selectedDrawDate.value = this.#blueDrawDates[index];
    this.nextDrawDate.value = this.#blueDrawDates[index + 1];
  }

  async #fetchWinnersData() {
    const date = this.selectedDrawDate.peek();
    if (!date) return;
    this.isWinnersLoading.value = true;
    const both = Promise.all([
      this.#provider.fetchOnlineWinners("BLUE_DRAW", date),
      this.#provider.fetchOnlineWinners("MAGENTA_DRAW", date),
    ]);
    await this.#newestWinners(both, ([blue, magenta]) => {
      this.blueWinners.value = blue;
      this.magentaWinners.value = magenta;
      this.isWinnersLoading.value = false;
    });
  }
}
