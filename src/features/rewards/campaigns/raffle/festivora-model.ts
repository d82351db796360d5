import { batch, computed, signal } from "@preact/signals";
import { RemoteConfig } from "#/config";
import { BaseModel, instanceOf, latestWins, oneInFlight, untilAnswered } from "#/core";
import { KycModel } from "#/features/player/documents";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import { AppLanguageModel, FestivoraLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { missingVerification } from "../participation/eligibility";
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

  /** Undefined while it is not known, like the tickets. */
  readonly isSubscribed = playerSignal<boolean | undefined>(undefined);
  /** The month's blue tickets. */
  readonly print1Points = playerSignal<number | undefined>(undefined);
  /** The month's magenta tickets. */
  readonly print2Points = playerSignal<number | undefined>(undefined);
  readonly monthlyPrizes = computed(() =>
    MonthlyPrizesData.fromJson(this.#settings, AppLanguageModel.instance.appLocale.value.name),
  );

  readonly selectedDrawDate = signal<DrawDate>();
  readonly previousDrawDate = signal<DrawDate>();
  readonly nextDrawDate = signal<DrawDate>();
  /** Undefined when they could not be loaded. */
  readonly blueWinners = signal<readonly Winner[] | undefined>([]);
  readonly magentaWinners = signal<readonly Winner[] | undefined>([]);
  readonly isWinnersLoading = signal(false);
  readonly isTermsTextShown = signal(false);

  async userAuthenticationChanged(loggedIn: boolean) {
    if (!loggedIn) return;
    const isSamePlayer = UserModel.instance.watchPlayer();
    const hasLoaded = await this.whileBusy(() => this.#loadPlayer());
    if (!hasLoaded) void untilAnswered(this.#loadPlayer, isSamePlayer);
  }

  /** A player whose login was still on its way at the press may take part already, or be barred. */
  readonly subscribeUser = oneInFlight(async () => {
    const user = UserModel.instance;
    const isSamePlayer = user.watchPlayer();
    await this.whileBusy(async () => {
      if (this.isSubscribed.peek() === undefined) await this.#loadPlayer();
      if (!isSamePlayer() || this.isSubscribed.peek() || user.isBonusAbuser.peek() || missingVerification()) return;
      const isSubscribed = await this.#provider.subscribeUser(user.playerId.peek());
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
      if (!dates) throw new Error("The draws did not load");
      this.#blueDrawDates = dates;
      this.#select(dates.findLastIndex(({ at }) => at < new Date()));
      this.nextDrawDate.value = undefined;
    });
    await this.fetchWinnersData();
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

  /** Answers whether everything has come. What has not stays as it was. */
  readonly #loadPlayer = oneInFlight(async () => {
    const user = UserModel.instance;
    const isSamePlayer = user.watchPlayer();
    await Promise.all([user.getPlayerData(false), KycModel.instance.getKycStatus()]);
    if (!isSamePlayer()) return undefined;
    const userName = user.userName.peek();
    void this.#handleEligibility();

    const isSubscribed = await this.#provider.isUserSubscribed(user.playerId.peek());
    const points = ["print1", "print2"] as const;
    const [blue, magenta] = await Promise.all(
      points.map(async (kind) => (isSubscribed === false ? 0 : this.#provider.getUserPoints(userName, kind))),
    );
    if (!isSamePlayer()) return undefined;
    batch(() => {
      this.isSubscribed.value = isSubscribed ?? this.isSubscribed.peek();
      this.print1Points.value = blue ?? this.print1Points.peek();
      this.print2Points.value = magenta ?? this.print2Points.peek();
    });
    return [isSubscribed, blue, magenta].includes(undefined) ? undefined : true;
  }, currentPlayer);

  async #move(step: 1 | -1) {
    if (!this.#blueDrawDates[this.#selectedDrawIndex + step]) return;
    this.#select(this.#selectedDrawIndex + step);
    await this.fetchWinnersData();
  }

  #select(index: number) {
    this.#selectedDrawIndex = index;
    this.previousDrawDate.value = this.#blueDrawDates[index - 1];
    this.selectedDrawDate.value = this.#blueDrawDates[index];
    this.nextDrawDate.value = this.#blueDrawDates[index + 1];
  }

  async fetchWinnersData() {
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
