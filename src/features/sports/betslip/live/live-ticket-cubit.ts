import { extractLargestNumberFromString, instanceOf } from "#/core";
import {
  type CheckLiveTicketResponse,
  CreateLiveTicketRequestParams,
  CreateTicketMetaData,
  LiveApiDataProvider,
  type LiveMatchCustomBet,
  type LiveTicket,
  LiveTicketBet,
  ruleErrorMessage,
  TicketApiDataProvider,
  TicketPlacementResult,
} from "#/features/sports/tickets";
import { log } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { LiveBetBuilderCubit } from "../builder/live-bet-builder-cubit";
import { Placement, reloadBalanceAnd } from "../slip/placement";
import { LiveTicketRulesCubit } from "./live-ticket-rules-cubit";
import type { LiveTicketState } from "./live-ticket-state";
import { chosenSystemsOf } from "./priced-live-slip";
import { WatchedLiveSlip } from "./watched-live-slip";

const texts = () => SportsbookLocale.current;
const isRejection = (answer: CheckLiveTicketResponse) => answer.status.value.toUpperCase() === "REJECTED";
const rejectionDetail = ({ message }: CheckLiveTicketResponse) => message && `\n${message.split("!")[0]}!`;
const rejectionText = (answer: CheckLiveTicketResponse) => texts().ticketCouldNotBeCreated + rejectionDetail(answer);

/** Every bet carries the whole stake, and outside a system every bet counts as a banker. */
function ticketOf(state: LiveTicketState, bets: readonly LiveTicketBet[]): LiveTicket {
  const isSystem = state.actualTicketMode === "system";
  return {
    payin: state.payIn,
    ticketType: isSystem ? 2 : 1,
    bets: bets.map((bet) => ({ ...bet, stake: state.payIn, ticketBetBank: isSystem ? bet.ticketBetBank : 1 })),
    ticketCombinationGroups: isSystem
      ? chosenSystemsOf(state).map((option) => ({ events: option.numberOfBets, parlays: option.numberOfWins }))
      : state.ticketCombinationGroups,
  };
}

/** The live slip. This layer places it and takes the verdict; the classes beneath edit and price it. */
export class LiveTicketCubit extends WatchedLiveSlip {
  static get instance() {
    return instanceOf(this);
  }

  placementResult = TicketPlacementResult.initial;

  /** Kept after a check has ended it, until the feed has decided too or the player has moved on. */
  #placement: Placement | undefined;
  #isAskingForCode = false;

  get ticketSerial() {
    return this.state.value.onlineTicketHash;
  }

  get agencyTicketSerial() {
    return this.state.value.agencyTicketHash;
  }

  get isBetSlipDisabled() {
    return !this.state.value.isTicketPlacementFinished;
  }

  /** A logout gives up a placement that only its player could check. */
  setUserAuthenticated(isUserAuthenticated: boolean) {
    if (!isUserAuthenticated) {
      if (this.#placement?.isWaiting) this.#failUnknown();
      this.#placement = undefined;
    }
    this.change({ isUserAuthenticated }, "update");
    this.checkUserAuthentication();
  }

  /** `customBet` counts in custom-bet mode only. */
  async placeBet(customBet: LiveMatchCustomBet = LiveBetBuilderCubit.instance.customBet) {
    if (this.isBetSlipDisabled || this.#isAskingForCode) return;
    this.stakeFromRejection = 0;
    const refusal = this.#refusal();
    if (refusal) return this.#fail(refusal);
    const bets = this.isCustomBetActive ? [LiveTicketBet.fromCustomBet(customBet)] : this.current.bets;
    const request = { metadata: CreateTicketMetaData.forLive(), ticket: ticketOf(this.current, bets) };
    if (this.current.actualBetMode === "agency") {
      return this.#askForCode(CreateLiveTicketRequestParams.toMap(request, { isAgencyTicket: true }));
    }

    const placement = (this.#placement = new Placement(request.metadata.requestUuid));
    this.announce("createTicketLoading", { isTicketPlacementFinished: false });
    await placement.post(CreateLiveTicketRequestParams.toMap(request), {
      check: (id) => TicketApiDataProvider.instance.checkLiveTicketByUuid(id),
      onChecked: (answer) => (answer.id ? this.#takeVerdict(answer) : this.#failUnknown()),
      onNotCreated: () => this.#fail(texts().ticketCouldNotBeCreated),
      onUnknown: () => this.#failUnknown(),
    });
  }

  /** The feed tells of every ticket of the player, also of those placed earlier or elsewhere. */
  ticketPlacementFromSocket(answer: CheckLiveTicketResponse) {
    // More news of a ticket that was shown as placed, such as its settlement, must not open its result again.
    const isShown = !this.#placement?.isWaiting && answer.id === this.current.onlineTicketHash && !isRejection(answer);
    if (isShown || !this.#placement?.isMeantBy(answer.requestUuid)) return reloadBalanceAnd("activeLive");
    // The stake of a ticket that was left pending comes back.
    if (isRejection(answer) && !this.#placement.isWaiting) reloadBalanceAnd("activeLive");
    if (isRejection(answer) && answer.message) {
      this.stakeFromRejection = extractLargestNumberFromString(rejectionDetail(answer));
    }
    this.#takeVerdict(answer);
    if (answer.status.value.toUpperCase() !== "PENDING") this.#placement = undefined;
  }

  /** Leaves an error and keeps the slip, with the stake that the rejection suggested if it did. */
  closePlacementResult() {
    this.emitRefreshUpdate(this.stakeFromRejection);
    this.stakeFromRejection = 0;
  }

  /** Leaves a result and empties the slip. */
  resetTicket() {
    if (!this.#placement?.isWaiting) this.#placement = undefined;
    this.stakeFromRejection = 0;
    this.empty({ ticketType: 0, ticketOddsOptions: 0 });
  }

  override dispose() {
    this.#placement?.end();
    super.dispose();
  }

  #refusal() {
    const { actualTicketMode, actualBetMode, selectedCombinations, bets, lockedBets } = this.current;
    if (this.isCustomBetActive) {
      if (actualBetMode === "agency") return texts().ticketCouldNotBeCreated;
      if (!LiveBetBuilderCubit.instance.isBetBuilderPlaceable) return texts().ticketNotValidError;
    } else {
      if (actualTicketMode === "system" && !selectedCombinations.size) return ruleErrorMessage("noSelectedSystem");
      this.checkUnavailableEvents();
      const isBroken = [...LiveTicketRulesCubit.instance.current].some((rule) => rule !== "notAuthenticated");
      if (!bets.length || lockedBets.size || isBroken) return texts().ticketNotValidError;
    }
    return actualBetMode === "online" && !this.current.isUserAuthenticated ? ruleErrorMessage("notAuthenticated") : "";
  }

  async #askForCode(body: object) {
    this.#isAskingForCode = true;
    this.announce("createTicketLoading");
    try {
      const code = await LiveApiDataProvider.instance.getTicketCode(body);
      if (!code) return this.#fail(texts().ticketCouldNotBeCreated);
      const answer = await LiveApiDataProvider.instance.checkTicketCode(code);
      if (isRejection(answer)) this.#fail(rejectionText(answer));
      else this.announce("createTicketLoaded", { agencyTicketHash: code });
    } catch (error) {
      log.warn("No code was given for a live ticket", error);
      this.#fail(texts().ticketCouldNotBeCreated);
    } finally {
      this.#isAskingForCode = false;
    }
  }

  #takeVerdict(answer: CheckLiveTicketResponse) {
    this.placementResult = TicketPlacementResult.fromLiveTicket(answer);
    if (isRejection(answer)) return this.#fail(rejectionText(answer));
    this.#placement?.end();
    reloadBalanceAnd("activeLive");
    this.announce("createTicketLoaded", { onlineTicketHash: answer.id, isTicketPlacementFinished: true });
  }

  #fail(errorMessage: string) {
    this.#placement?.end();
    this.announce("createTicketError", { errorMessage, isTicketPlacementFinished: true });
  }

  #failUnknown() {
    reloadBalanceAnd("activeLive");
    this.#fail(texts().ticketCouldNotCheckByUUID);
  }
}
