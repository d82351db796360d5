import { DetailedException, extractLargestNumberFromString, instanceOf, parseJsonToInt } from "#/core";
import {
  BalanceCubit,
  type CheckTicketResponse,
  type CodeTemplateTicketAccepted,
  type CodeTemplateTicketRejectedResult,
  CreateAgencyTicketRequestParams,
  CreatePreMatchTicketRequestParams,
  CreateTicketMetaData,
  ReOfferTicket,
  ReOfferTicketRequestParams,
  ruleErrorMessage,
  SportsTicketSocketDataProvider,
  TicketApiDataProvider,
  type TicketCheckStatus,
  ticketListChanged,
  TicketPlacementResult,
  VexaroSportsbookRestApiDataProvider,
} from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { reloadBalanceAnd } from "../slip/placement";
import { usualStake } from "../slip/slip-values";
import { isAvailableIn } from "./slip-rules";
import { ticketToPlace } from "./ticket-requests";
import { allBets, type TicketState } from "./ticket-state";
import { WatchedSlip } from "./watched-slip";

const bonusConditionsCode = 23_999;
/** The platform's lists and balance lag behind its verdicts. */
const bookingLag = 1000;

const texts = () => SportsbookLocale.current;
const unlocked = { isTicketPlacementFinished: true, isAgencyTicketPlacementFinished: true };

function refusalOf(state: TicketState) {
  const bets = allBets(state.ticketBets);
  // Until the calculator has answered an edit, the chosen size may be one that the slip does not show yet.
  const isSystemShown = state.combinations.some((option) => state.selectedCombinations.has(option.numberOfWins));
  if (state.actualTicketMode === "system" && !isSystemShown) return ruleErrorMessage("noSelectedSystem");
  if (!bets.length || !bets.every((bet) => isAvailableIn(state, bet))) return texts().ticketNotValidError;
  return state.actualBetMode === "online" && !state.isUserAuthenticated ? ruleErrorMessage("notAuthenticated") : "";
}

/** The prematch slip. This layer places it and takes the verdict; the classes beneath edit and price it. */
export class TicketCubit extends WatchedSlip {
  static get instance() {
    return instanceOf(this);
  }

  /** The last accepted ticket. */
  placementResult = TicketPlacementResult.initial;
  reOfferTicket = ReOfferTicket.initial;
  ticketCheckStatus: TicketCheckStatus = "pending";

  /** A re-offer is answered once. */
  #isReOfferOpen = false;

  constructor() {
    super();
    const socket = SportsTicketSocketDataProvider.instance;
    for (const subscription of [
      socket.listenToCodeTemplateAccepted().subscribe(({ tickets: [first] }) => first && this.#takeCode(first)),
      socket.listenToCodeTemplateRejected().subscribe((verdict) => this.#takeRejection(verdict, false)),
      socket.listenToTicketAccepted().subscribe(({ tickets: [first] }) => first && this.#takeAcceptance(first)),
      socket.listenToTicketRejected().subscribe((verdict) => this.#takeRejection(verdict, true)),
      socket.listenToTicketCanceled().subscribe(() => this.#takeCancellation()),
      socket.listenToReOfferedTicket().subscribe((offer) => this.#takeReOffer(offer)),
    ]) {
      this.running.add(subscription);
    }
  }

  get ticketSerial() {
    return this.state.value.ticketSerial;
  }

  get isBetSlipDisabled() {
    const { isTicketPlacementFinished, isAgencyTicketPlacementFinished } = this.state.value;
    return !isTicketPlacementFinished || !isAgencyTicketPlacementFinished;
  }

  /** A login switches to online placement; its renewal does not. */
  setUserAuthenticated(isUserAuthenticated: boolean) {
    if (this.current.isUserAuthenticated && !isUserAuthenticated) this.#forgetPlayer();
    const isLogin = isUserAuthenticated && !this.current.isUserAuthenticated;
    if (isLogin) this.forgetFailure();
    this.change({ isUserAuthenticated }, "update");
    if (isLogin && this.current.actualBetMode === "agency") {
      this.change({ actualBetMode: "online" });
      this.priceAndCheck();
    }
    this.checkUserAuthentication();
  }

  resetConnection() {
    SportsTicketSocketDataProvider.instance.resetConnection();
  }

  async placeBet() {
    if (this.isBetSlipDisabled) return;
    this.verdicts.leaveResult();
    this.stakeFromRejection = 0;
    const refusal = refusalOf(this.current);
    if (refusal) return this.#fail(refusal);
    const request = { metadata: CreateTicketMetaData.forPrematch(), ticket: ticketToPlace(this.current) };
    const { requestUuid } = request.metadata;
    if (this.current.actualBetMode === "online") {
      return this.#post(requestUuid, CreatePreMatchTicketRequestParams.toMap(request), false);
    }

    const placement = this.#begin(requestUuid, { isAgencyTicketPlacementFinished: false });
    const giveUp = () => placement.isWaiting && this.#fail(texts().ticketCouldNotBeCreated);
    await TicketApiDataProvider.instance
      .generateWebCode(CreateAgencyTicketRequestParams.toMap(request))
      .then(() => placement.whenOverdue(giveUp), giveUp);
  }

  async acceptReOffer() {
    if (!this.#answerReOffer()) return;
    const metadata = CreateTicketMetaData.forPrematch();
    const ticket = { reOfferedTicketId: this.reOfferTicket.reOfferedTicket.id };
    await this.#post(metadata.requestUuid, ReOfferTicketRequestParams.toMap({ metadata, ticket }), true);
  }

  async declineReOffer() {
    if (!this.#answerReOffer()) return;
    this.change({ isTicketPlacementFinished: false }, "initial");
    await TicketApiDataProvider.instance.rejectReOfferTicket(this.reOfferTicket.reOfferedTicket.id);
    if (!this.verdicts.isWaiting) this.change({ isTicketPlacementFinished: true }, "initial");
  }

  /** Leaves an error: the stake becomes the one that the rejection suggested, or the usual one. */
  closePlacementResult() {
    this.setStake(this.stakeFromRejection || usualStake);
    this.stakeFromRejection = 0;
  }

  /** Keeps bets and stake for another ticket. */
  recreateTicket() {
    this.setStake(this.current.paymentValue || usualStake);
  }

  protected async checkRequest(requestUuid: string) {
    const answer = await TicketApiDataProvider.instance.checkTicketByUuid(requestUuid);
    return answer && { status: answer.status.value, serial: answer.serial };
  }

  /** Gives up a placement that only its player could check. */
  #forgetPlayer() {
    const isOnlineWaiting = this.verdicts.isWaiting && !this.current.isTicketPlacementFinished;
    this.forgetVerdicts();
    this.#isReOfferOpen = false;
    this.placementResult = TicketPlacementResult.initial;
    this.change({ ...unlocked, ticketSerial: "", errorMessage: "" });
    if (isOnlineWaiting) this.#failUnknown();
  }

  #answerReOffer() {
    const canAnswer = this.#isReOfferOpen && !this.isBetSlipDisabled;
    this.#isReOfferOpen = false;
    return canAnswer;
  }

  #begin(requestUuid: string, lock: Partial<TicketState>) {
    const placement = this.verdicts.begin(requestUuid);
    this.#isReOfferOpen = false;
    this.announce("createTicketLoading", lock);
    return placement;
  }

  #post(requestUuid: string, body: object, isReOffer: boolean) {
    this.setSent(requestUuid);
    return this.#begin(requestUuid, { isTicketPlacementFinished: false }).post(body, {
      check: (id) => TicketApiDataProvider.instance.checkTicketByUuid(id),
      onChecked: (answer) => this.#takeCheck(answer, isReOffer),
      onUnknown: () => this.#failUnknown(),
      onNotCreated: (failure) => {
        const code = failure instanceof DetailedException && parseJsonToInt(failure.errorMap, "code");
        const reason = !isReOffer && code === bonusConditionsCode ? texts().ticketBonusConditionErrorMessage : "";
        this.#fail(texts().ticketCouldNotBeCreated + reason);
      },
    });
  }

  #end(tag: "createTicketLoaded" | "createTicketError" | "reOffered", changed?: Partial<TicketState>) {
    this.verdicts.endWaiting();
    this.announce(tag, { ...unlocked, ...changed });
  }

  #fail(errorMessage: string, ticketSerial = "") {
    this.release();
    this.#end("createTicketError", { errorMessage, ticketSerial });
  }

  #failUnknown() {
    reloadBalanceAnd("activePrematch");
    this.#end("createTicketError", { errorMessage: texts().ticketCouldNotCheckByUUID, ticketSerial: "" });
  }

  #takeCheck(answer: CheckTicketResponse, isReOffer: boolean) {
    const status = answer.status.value.toUpperCase();
    this.ticketCheckStatus = status === "REJECTED" ? "rejected" : status === "OPEN" ? "open" : "pending";
    if (status === "REJECTED") {
      return isReOffer
        ? this.#fail(texts().ticketCouldNotBeCreated)
        : this.#fail(texts().ticketRejected, answer.serial);
    }
    this.placementResult = TicketPlacementResult.fromPreMatchCheckTicket(answer);
    reloadBalanceAnd("activePrematch");
    if (status === "OPEN") this.setSpent(true);
    this.#end("createTicketLoaded", { ticketSerial: answer.serial });
  }

  #takeAcceptance(ticket: CodeTemplateTicketAccepted) {
    const result = TicketPlacementResult.fromPreMatchTicketAccepted(ticket);
    const verdict = { requestUuid: ticket.requestUuid, serial: result.ticketHash.hash, isAccepted: true };
    this.after(bookingLag, () => reloadBalanceAnd("activePrematch"));
    this.verdicts.show(verdict, () => {
      this.setSpent(true);
      this.#succeed(result);
    });
  }

  #takeRejection({ errors: [error] }: CodeTemplateTicketRejectedResult, isOnline: boolean) {
    const [requestUuid, message] = [error?.data.requestUuid ?? "", error?.firstErrorMessage ?? ""];
    const showResult = () => {
      this.ticketCheckStatus = "rejected";
      this.stakeFromRejection = extractLargestNumberFromString(message);
      this.#fail(texts().ticketCouldNotBeCreated + (message && `\n${message}`));
    };
    if (!isOnline) return this.verdicts.audienceOf(requestUuid) === "result" && showResult();
    // The stake of a ticket that was left pending comes back.
    if (!this.verdicts.placementOf(requestUuid)?.isWaiting) reloadBalanceAnd("activePrematch");
    // A rejection names no serial, and that of the last accepted ticket would call a booked ticket refused.
    this.verdicts.show({ requestUuid, serial: "", isAccepted: false }, showResult);
  }

  /** A code that comes after the player has moved on only joins his prepared tickets. */
  #takeCode(ticket: CodeTemplateTicketAccepted) {
    const { winningAmountMin, taxValue, winningAmountMax, isUserAuthenticated } = this.current;
    const result = TicketPlacementResult.fromAgencyTicket(ticket, winningAmountMin, taxValue, winningAmountMax);
    const audience = this.verdicts.audienceOf(ticket.requestUuid);
    if (isUserAuthenticated && audience !== "nobody") {
      void VexaroSportsbookRestApiDataProvider.instance
        .savePreparedTicket(result.ticketHash.hash)
        .then(() => ticketListChanged.next("prepared"));
    }
    if (audience === "result") this.#succeed(result, { actualBetMode: "online" });
  }

  #succeed(result: TicketPlacementResult, changed?: Partial<TicketState>) {
    this.placementResult = result;
    this.ticketCheckStatus = "open";
    this.#end("createTicketLoaded", { ticketSerial: result.ticketHash.hash, ...changed });
  }

  #takeReOffer(offer: ReOfferTicket) {
    // It names no request, and opens its panel however late it comes.
    if (this.verdicts.audienceOf("") === "nobody") return;
    this.reOfferTicket = offer;
    this.ticketCheckStatus = "pending";
    this.#isReOfferOpen = true;
    this.#end("reOffered");
  }

  #takeCancellation() {
    BalanceCubit.instance.updateBalance();
    this.after(bookingLag, () => {
      ticketListChanged.next("finalizedPrematch");
      ticketListChanged.next("activePrematch");
    });
    this.announce("ticketCanceled");
  }
}
