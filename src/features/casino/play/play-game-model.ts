/*
 * A game visit runs from fetching the launch address, through listening to the game's messages, to
 * cleaning up. The screen follows screenState, while messages from the frame go to hear, which can
 * close the visit, start the stall check or raise a low balance alert. Launching is asynchronous
 * and dispose may come in between, so work that continues after a wait checks #isOver.
 */
import { signal } from "@preact/signals";
import { AnalyticsService } from "#/features/marketing";
import { VipModel } from "#/features/player/vip";
import { BalanceModel, showLowBudgetAlert } from "#/features/wallet";
import { keepScreenAwake, lockOrientation, log, setDeviceOrientations } from "#/platform";
import { GameProvider } from "../catalogue/game-provider";
import { getDirectLaunchUrl, getGameUrl, launchFailureText } from "../launch/game-launch";
import type { PlayGameScreenArguments } from "../launch/play-game-screen-arguments";
import { isExit, isFullProgress, isLoadCompleted, lowBalanceOf } from "./game-messages";

/**
 * A launch goes from initState to readyToLaunch or error. A stalled game passes through
 * downloadState and returns to readyToLaunch.
 */
type PlayGameScreenState =
  | { phase: "initState" }
  /** A stalled game is being launched again. */
  | { phase: "downloadState" }
  | { phase: "readyToLaunch"; gameLaunchUrl: string }
  | { phase: "error"; errorMessage: string };

/**
 * Milliseconds between the first report of full progress and the check that loading was completed.
 */
const stalledAfter = 5000;

/** One visit to a game, from `open` to `dispose`. */
export class PlayGameModel {
  readonly screenState = signal<PlayGameScreenState>({ phase: "initState" });

  readonly #gameId: string;
  readonly #isDemo: boolean;
  /**
   * Undefined for a provider without an enum value; messages tied to a studio are then ignored,
   * but a completed load is still noticed.
   */
  readonly #studio: GameProvider | undefined;
  readonly #close: () => void;
  #letScreenSleep: (() => void) | undefined;
  /** Set once, so that a game is launched again once at most. */
  #stallCheck: ReturnType<typeof setTimeout> | undefined;
  #isGameLoaded = false;
  /**
   * Limits the alert to one per visit; later low balances are only recorded.
   */
  #canShowLowBudgetAlert = true;
  #isOver = false;

  constructor({ game, isDemo }: PlayGameScreenArguments, close: () => void) {
    this.#gameId = game.externalGameId;
    this.#isDemo = isDemo;
    this.#studio = GameProvider.getProviderEnumById(game.provider.id);
    this.#close = close;
  }

  async open() {
    // Taken before the first wait, so that dispose finds the release function even if the player
    // leaves during the launch.
    this.#letScreenSleep = keepScreenAwake();
    AnalyticsService.instance.logGameLaunch(this.#gameId);
    try {
      this.#load(await this.#launch());
      // After dispose has reset the orientation, a late lock would hold for the screens that
      // follow.
      if (!this.#isOver) lockOrientation("any");
    } catch (failure) {
      log.warn("A game was not launched", failure);
      this.screenState.value = { phase: "error", errorMessage: launchFailureText(failure) };
    }
  }

  /** A message of the game's own frame. */
  hear(data: unknown) {
    if (isExit(this.#studio, data)) this.#close();
    if (isLoadCompleted(data)) this.#isGameLoaded = true;
    // Full progress may be reported repeatedly, but ??= keeps the first timer. Its id stays set
    // after it fires, so no second check follows.
    if (this.#studio === "amusnet" && isFullProgress(data))
      this.#stallCheck ??= setTimeout(() => void this.#relaunchIfStalled(), stalledAfter);

    const bani = lowBalanceOf(this.#studio, data);
    // A demo's play money is not the player's balance.
    if (bani === undefined || this.#isDemo) return;
    if (this.#canShowLowBudgetAlert) void showLowBudgetAlert();
    this.#canShowLowBudgetAlert = false;
    BalanceModel.instance.lastBudgetAmount = bani;
  }

  dispose() {
    // Set first, so that a launch still under way cannot show a game or log its start.
    this.#isOver = true;
    clearTimeout(this.#stallCheck);
    // This reloads the balance too.
    void showLowBudgetAlert({ forceShowDialog: true });
    void VipModel.instance.getLoyalty();
    setDeviceOrientations();
    this.#letScreenSleep?.();
  }

  /**
   * Each call asks for a new address and adapts it to the studio; a relaunch does not reuse the
   * earlier one unless this fails.
   */
  async #launch() {
    return getDirectLaunchUrl(this.#studio, await getGameUrl(this.#gameId, { isDemo: this.#isDemo }));
  }

  /**
   * Shared by the first launch and the relaunch, so a relaunched game logs its start twice.
   */
  #load(gameLaunchUrl: string) {
    if (this.#isOver) return;
    this.screenState.value = { phase: "readyToLaunch", gameLaunchUrl };
    AnalyticsService.instance.logGameStart(this.#gameId);
  }

  async #relaunchIfStalled() {
    const before = this.screenState.peek();
    // Only a game that was shown but never reported its load is launched again; an error stays on
    // screen.
    if (this.#isGameLoaded || before.phase !== "readyToLaunch") return;
    this.screenState.value = { phase: "downloadState" };
    // If no new address can be had, the old one is used again, so the player does not stay in
    // downloadState.
    this.#load(await this.#launch().catch(() => before.gameLaunchUrl));
  }
}
