import { DetailedException, extractLargestNumberFromString, instanceOf, parseJsonToInt } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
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
import { SnackBars } from "#/ui";
import { Placement, reloadBalanceAnd } from "../slip/placement";
import { usualStake } from "../slip/slip-values";
import { isAvailableIn } from "./slip-rules";
import { ticketToPlace } from "./ticket-requests";
import { allBets, type TicketState } from "./ticket-state";
import { WatchedSlip } from "./watched-slip";

const bonusConditionsCode = 23_999;
/** The platform's lists and balance lag behind its verdicts. */
const bookingLag = 1000;
/** Time for the result panel to open; it makes the snack bar needless. */
const panelWait = 100;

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

  #placement: Placement | undefined;
  /** A re-offer is answered once. */
  #isReOfferOpen = false;
  /** The last verdict told by a snack bar. It names a ticket, which the next player must not see. */
  #told: string | undefined;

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
    this.running.add(() => this.#placement?.end());
  }

  get ticketSerial() {
    return this.state.value.ticketSerial;
  }

  get isBetSlipDisabled() {
    const { isTicketPlacementFinished, isAgencyTicketPlacementFinished } = this.state.value;
    return !isTicketPlacementFinished || !isAgencyTicketPlacementFinished;
  }

  /** A login switches to online placement. A logout gives up a placement that only its player could check. */
  setUserAuthenticated(isUserAuthenticated: boolean) {
    if (!isUserAuthenticated) {
      this.#isReOfferOpen = false;
      if (SnackBars.instance.current.peek()?.text === this.#told) SnackBars.instance.dismiss();
      if (this.#placement?.isWaiting && !this.current.isTicketPlacementFinished) this.#failUnknown();
    }
    this.change({ isUserAuthenticated }, "update");
    if (isUserAuthenticated && this.current.actualBetMode === "agency") this.switchBetMode("online");
    this.checkUserAuthentication();
  }

  resetConnection() {
    SportsTicketSocketDataProvider.instance.resetConnection();
  }

  async placeBet() {
    if (this.isBetSlipDisabled) return;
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
    if (!this.#placement?.isWaiting) this.change({ isTicketPlacementFinished: true }, "initial");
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

  #answerReOffer() {
    const canAnswer = this.#isReOfferOpen && !this.isBetSlipDisabled;
    this.#isReOfferOpen = false;
    return canAnswer;
  }

  #begin(requestUuid: string, lock: Partial<TicketState>) {
    const placement = (this.#placement = new Placement(requestUuid));
    this.#isReOfferOpen = false;
    this.announce("createTicketLoading", lock);
    return placement;
  }

  #post(requestUuid: string, body: object, isReOffer: boolean) {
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
    this.#placement?.end();
    this.announce(tag, { ...unlocked, ...changed });
  }

  #fail(errorMessage: string, ticketSerial = "") {
    this.#end("createTicketError", { errorMessage, ticketSerial });
  }

  #failUnknown() {
    reloadBalanceAnd("activePrematch");
    this.#fail(texts().ticketCouldNotCheckByUUID);
  }

  /** A late verdict on an earlier ticket must neither end the latest placement nor take the place of its result. */
  #isForEarlierTicket(requestUuid: string) {
    return !!this.#placement && !this.#placement.isMeantBy(requestUuid);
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
    this.#end("createTicketLoaded", { ticketSerial: answer.serial });
  }

  #takeAcceptance(ticket: CodeTemplateTicketAccepted) {
    const result = TicketPlacementResult.fromPreMatchTicketAccepted(ticket);
    const ticketSerial = result.ticketHash.hash;
    this.after(bookingLag, () => reloadBalanceAnd("activePrematch"));
    const isLate = this.#isForEarlierTicket(ticket.requestUuid);
    this.#tell(texts().yourTicketHasBeenAcceptedMsg(ticketSerial), "success", isLate);
    if (isLate) return;
    this.placementResult = result;
    this.ticketCheckStatus = "open";
    this.#end("createTicketLoaded", { ticketSerial });
  }

  #takeRejection({ errors: [error] }: CodeTemplateTicketRejectedResult, isOnline: boolean) {
    const isLate = this.#isForEarlierTicket(error?.data.requestUuid ?? "");
    if (isOnline) {
      // A rejection names no serial, and that of the last accepted ticket would call a booked ticket refused.
      this.#tell(texts().yourTicketHasBeenRejectedMsg("").replace("  ", " "), "error", isLate);
      // The stake of a ticket that was left pending comes back.
      if (isLate || !this.#placement?.isWaiting) reloadBalanceAnd("activePrematch");
    }
    if (isLate) return;
    const message = error?.firstErrorMessage ?? "";
    this.ticketCheckStatus = "rejected";
    this.stakeFromRejection = extractLargestNumberFromString(message);
    this.#fail(texts().ticketCouldNotBeCreated + (message && `\n${message}`));
  }

  #takeCode(ticket: CodeTemplateTicketAccepted) {
    const { winningAmountMin, taxValue, winningAmountMax, isUserAuthenticated } = this.current;
    const result = TicketPlacementResult.fromAgencyTicket(ticket, winningAmountMin, taxValue, winningAmountMax);
    if (isUserAuthenticated) {
      void VexaroSportsbookRestApiDataProvider.instance
        .savePreparedTicket(result.ticketHash.hash)
        .then(() => ticketListChanged.next("prepared"));
    }
    if (this.#isForEarlierTicket(ticket.requestUuid)) return;
    this.placementResult = result;
    this.ticketCheckStatus = "open";
    this.#end("createTicketLoaded", { ticketSerial: result.ticketHash.hash, actualBetMode: "online" });
  }

  #takeReOffer(offer: ReOfferTicket) {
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

  /** An open result tells of the latest ticket by itself, but not of an earlier one. */
  #tell(text: string, type: "success" | "error", isLate: boolean) {
    this.after(panelWait, () => {
      if (!this.current.isUserAuthenticated || (this.isPlacementResultOpen && !isLate)) return;
      this.#told = text;
      SnackBarBuilder.showSnackBar(text, { type });
    });
  }
}
