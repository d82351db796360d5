/*
 * Decides when a small floating button may show over the host screens and which offer it carries.
 * A repeating timer tries to bring it up; a try succeeds only if the screen allows it and the
 * offer is known, and the services are asked first when the offer is in doubt. Logins, language
 * changes, changes of the wheel's route and chance news raise that doubt, which hides the button
 * and voids answers still under way. The view reads `shownOffer` and reports touches through
 * `hold`, `release` and `press`. Timers and subscriptions live between `init` and `dispose`, so
 * the two belong in pairs.
 */
import { computed, type ReadonlySignal, signal } from "@preact/signals";
import { filter, merge, type Subscription } from "rxjs";
import { Brand, RemoteConfig } from "#/config";
import { instanceOf, oneInFlight } from "#/core";
import { MainScreenPage, NavigatorService } from "#/navigation";
import { connectivitySubject, isForeground } from "#/platform";
import { currentPlayer, UserModel } from "#/session";
import { AppLanguageModel } from "#/texts";
import { wheelLocale } from "../look/wheel-texts";
import { chanceNews } from "../service/chance-news";
import { wheelButtonPressed } from "../service/day-flags";
import type { LuckyWheelSlice } from "../service/prizes";
import type { SpinEligibility } from "../service/spin-eligibility";
import type { SpinDetails } from "../service/spins";
import {
  type CurrentDesign,
  WheelOfFortuneHttpRequestHandler,
  WheelType,
} from "../service/wheel-of-fortune-http-request-handler";
import { WheelPlayer } from "../service/wheel-player";

/** What the button holds out to one player. */
export interface WheelOffer {
  readonly clientId: string;
  readonly buttonType: "eligible" | "eligibleNoChances" | "notEligible7Days";
  readonly spinDetails: SpinDetails;
  readonly currentDesign: CurrentDesign;
  readonly prizes: readonly LuckyWheelSlice[];
}

const firstDelay = 10_000;
/** Lets a login, a deposit or a change of language reach the services first. */
const updateDelay = 5000;
const longestPause = 300_000;
/**
 * The `undefined` entry lets the button show when no layer, or one without a name, is on top.
 */
const hostScreens = new Set<string | undefined>(["home", "searchRoute", "gamesScreenRoute"]);

/**
 * Undefined means that there is nothing to offer. Eligibility alone is not enough: with a reason
 * other than the two listed, an eligible player still gets no button.
 */
function buttonTypeFor({ isClientEligibleForSpin, reason }: SpinEligibility) {
  if (isClientEligibleForSpin) return reason === "allGood" || reason === "hasUnclaimedReward" ? "eligible" : undefined;
  // Tindral's chances cannot be bought.
  if (reason === "noChanceAvailable") return Brand.fromEnvironment().is("TNL") ? undefined : "eligibleNoChances";
  return reason === "noDepositInLast7Days" ? "notEligible7Days" : undefined;
}

/** When the small wheel appears over the casino's pages, and what it says. */
export class WheelOfFortuneButtonModel {
  static get instance() {
    return instanceOf(this);
  }

  /** In milliseconds. */
  readonly displayTime = Math.max(RemoteConfig.instance.fortuneWheelButtonWidgetDisplayTime, 1) * 1000;
  /**
   * At least one second, so a remote value of 0 gives 1000 ms and not a timer that fires without
   * pause.
   */
  readonly #displayInterval = Math.max(RemoteConfig.instance.fortuneWheelButtonWidgetDisplayInterval, 1) * 1000;

  /** Undefined for guests, for players who may not spin, and once a tap of today counts. */
  readonly #offer = signal<WheelOffer | undefined>(undefined);
  readonly #isButtonVisible = signal(false);
  readonly #isButtonEnabled = computed(() => {
    const { top, currentPage, isDrawerOpen } = NavigatorService.instance;
    return hostScreens.has(top.value?.name) && !MainScreenPage.isSportPage(currentPage.value) && !isDrawerOpen.value;
  });

  /**
   * The player id is compared here because an offer can outlive its player: after a switch of
   * accounts the old one stays in `#offer` until the next answer, and must not be shown to the new
   * player.
   */
  readonly shownOffer = computed(() => {
    const offer = this.#isButtonVisible.value ? this.#offer.value : undefined;
    return offer?.clientId === UserModel.instance.playerId.value ? offer : undefined;
  });

  /**
   * "next" is the coming attempt to appear, "end" the hiding of a visible button. Each has one
   * slot, so setting it anew replaces the pending one.
   */
  readonly #timers: Partial<Record<"next" | "end", ReturnType<typeof setTimeout>>> = {};
  #subscriptions: (() => void)[] = [];
  #news?: Subscription;
  #hiddenAt: number | undefined;
  /** Open from news that may have changed the offer until the services have told it. Each failure doubles the pause. */
  #question: { askAt: number; pause: number } | undefined = { askAt: 0, pause: updateDelay };
  /** A tap hides the button until midnight, but only from the next start, login or change of language on. */
  #wasPressedToday = wheelButtonPressed.renew();

  init() {
    // Joined into one string, as a computed signal notifies only when its value differs: a new
    // locale object with the same name changes nothing.
    const occasion = computed(
      () => `${UserModel.instance.visitor.value === "player"} ${AppLanguageModel.instance.appLocale.value.name}`,
    );
    this.#subscriptions = [
      onChange(occasion, () => {
        this.#wasPressedToday = wheelButtonPressed.renew();
        this.#doubt();
      }),
      onChange(this.#isButtonEnabled, (isEnabled) => (isEnabled ? this.#enable() : this.#disable())),
    ];
    const spins = NavigatorService.instance.changes$.pipe(filter(({ layer }) => layer.name === "luckyWheelRoute"));
    this.#news = merge(spins, chanceNews()).subscribe(() => this.#doubt());
    this.#after("next", firstDelay, () => void this.#appear());
  }

  press() {
    // Anything but "eligible" sets the flag, a missing offer too.
    const openDepositWhenNoChance = this.#offer.peek()?.buttonType !== "eligible";
    wheelButtonPressed.set();
    this.#isButtonVisible.value = false;
    const to = { selectedPage: "casino", newRoute: "luckyWheelRoute", arguments: { openDepositWhenNoChance } } as const;
    NavigatorService.instance.showHome(to);
  }

  /** The button does not vanish from under a finger. */
  hold() {
    clearTimeout(this.#timers.end);
  }

  release() {
    this.#after("end", this.displayTime, () => (this.#isButtonVisible.value = false));
  }

  dispose() {
    for (const timer of Object.values(this.#timers)) clearTimeout(timer);
    for (const unsubscribe of this.#subscriptions) unsubscribe();
    this.#news?.unsubscribe();
  }

  /** The button must not invite anybody by what was true before. */
  #doubt() {
    // A new object each time, which is how `#ask` notices that its question was overtaken. The
    // pause starts again from 5 seconds too.
    this.#question = { askAt: Date.now() + updateDelay, pause: updateDelay };
    this.#isButtonVisible.value = false;
  }

  /** Asks for the offer if it is in doubt, and answers whether it is known. */
  async #isOfferKnown() {
    if (!this.#question) return true;
    // These refusals leave the question as it is, so the pause does not grow and the timer's next
    // attempt tries again.
    if (Date.now() < this.#question.askAt || !isForeground() || !connectivitySubject.value) return false;
    await this.#ask();
    return !this.#question;
  }

  readonly #ask = oneInFlight(async () => {
    // Both are taken before the first await. If `#doubt` has put another question in place or the
    // player has changed by the time the answer comes, the answer is dropped.
    const [question, isSamePlayer] = [this.#question, UserModel.instance.watchPlayer()];
    const offer = await this.#loadOffer();
    if (!question || question !== this.#question || !isSamePlayer()) return;
    if (offer === "unknown") {
      // From 5 s the pause grows to 10, 20, 40, 80 and 160 s, then stays at 300 s, since 320 would
      // pass the limit. These are lower bounds, as asking happens only when the button tries to
      // appear.
      question.pause = Math.min(question.pause * 2, longestPause);
      question.askAt = Date.now() + question.pause;
    } else {
      this.#offer.value = offer;
      this.#question = undefined;
    }
  }, currentPlayer);

  async #loadOffer(): Promise<WheelOffer | "unknown" | undefined> {
    // `&&=` asks the flag again only while it was set, so it can lapse here, but a tap made
    // meanwhile is not picked up.
    this.#wasPressedToday &&= wheelButtonPressed.renew();
    if (this.#wasPressedToday) return undefined;
    const player = await WheelPlayer.load();
    if (!player.isLoggedIn || WheelPlayer.barredBy(player)) return undefined;
    const { clientId } = player;
    const api = new WheelOfFortuneHttpRequestHandler(wheelLocale().name, clientId);
    const [currentDesign, prizes, spinDetails, eligibility] = await Promise.all([
      api.getCurrentDesign(),
      api.getCurrentWheel(WheelType.defaultWheel),
      api.getSpinDetails(),
      api.isClientEligibleForSpin(),
    ]);
    // "unknown" keeps the question open for another try, whereas undefined settles it as no offer.
    if (!spinDetails || !eligibility) return "unknown";
    const buttonType = buttonTypeFor(eligibility);
    return buttonType && { clientId, buttonType, spinDetails, currentDesign, prizes };
  }

  async #appear() {
    // Scheduled before the checks, so a refusal or a failed request does not end the chain.
    this.#after("next", this.#displayInterval, () => void this.#appear());
    // Asked again after the await, because the player may have moved to another screen while the
    // services answered.
    const canAppear = () => this.#isButtonEnabled.peek() && !this.#isButtonVisible.peek();
    if (!canAppear() || !(await this.#isOfferKnown()) || !canAppear()) return;
    this.#isButtonVisible.value = true;
    this.release();
  }

  #enable() {
    // Whole seconds are compared: with an interval of 30 s, an absence of 30.9 s counts as 30 and
    // waits for the timer, while 31 s leads to an attempt at once. Before the first `#disable` the
    // absence is 0.
    const hiddenSeconds = Math.floor((Date.now() - (this.#hiddenAt ?? Date.now())) / 1000);
    if (hiddenSeconds * 1000 > this.#displayInterval) void this.#appear();
  }

  #disable() {
    this.#hiddenAt = Date.now();
    this.#isButtonVisible.value = false;
  }

  #after(timer: "next" | "end", ms: number, action: () => void) {
    clearTimeout(this.#timers[timer]);
    this.#timers[timer] = setTimeout(action, ms);
  }
}

/** Like `subscribe`, but without the value that the signal has now. */
function onChange<T>(source: ReadonlySignal<T>, listener: (value: T) => void) {
  // A signal calls its subscriber at once with the current value; this flag swallows that first
  // call.
  let isFirst = true;
  return source.subscribe((value) => {
    if (!isFirst) listener(value);
    isFirst = false;
  });
}
