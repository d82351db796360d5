import { SnackBarBuilder } from "#/features/sports/kit";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { SnackBars } from "#/ui";
import { Placement } from "./placement";

/** "" for a guest. */
const punter = () => AuthenticationDataProvider.instance.authInfo.uuid;

/**
 * Decides for either slip where a verdict shows. The result panel is for the press that the player is waiting on or
 * still looking at. Any other verdict leaves the slip alone, and none reaches a player whose ticket it is not.
 */
export class Verdicts {
  readonly #presses: { readonly placement: Placement; readonly punter: string }[] = [];
  /** From the press until its result is closed. */
  #inFront: Placement | undefined;
  #told: string | undefined;

  get isWaiting() {
    return this.#inFront?.isWaiting ?? false;
  }

  get isInFront() {
    return this.#inFront !== undefined;
  }

  begin(requestUuid: string) {
    const placement = (this.#inFront = new Placement(requestUuid));
    this.#presses.push({ placement, punter: punter() });
    return placement;
  }

  endWaiting() {
    this.#inFront?.end();
  }

  /** The player has moved on from the last result. */
  leaveResult() {
    if (!this.isWaiting) this.#inFront = undefined;
  }

  /** Undefined for a ticket that was placed in another tab or before a restart. */
  placementOf(requestUuid: string) {
    return this.#pressOf(requestUuid)?.placement;
  }

  audienceOf(requestUuid: string): "result" | "snackBar" | "nobody" {
    const press = this.#pressOf(requestUuid);
    if (press?.punter && press.punter !== punter()) return "nobody";
    const isInFront = press && press.placement === this.#inFront && (requestUuid !== "" || this.isWaiting);
    if (isInFront) return "result";
    return punter() ? "snackBar" : "nobody";
  }

  /** Gives a verdict on an online ticket to its audience. */
  show(verdict: { requestUuid: string; serial: string; isAccepted: boolean }, showResult?: () => void) {
    const audience = this.audienceOf(verdict.requestUuid);
    if (audience === "result") showResult?.();
    if (audience !== "snackBar") return;
    const { yourTicketHasBeenAcceptedMsg: accepted, yourTicketHasBeenRejectedMsg: rejected } = SportsbookLocale.current;
    this.#told = (verdict.isAccepted ? accepted : rejected)(verdict.serial).replace("  ", " ");
    SnackBarBuilder.showSnackBar(this.#told, { type: verdict.isAccepted ? "success" : "error" });
  }

  /** A snack bar names a ticket, which the next player must not see. */
  forgetPlayer() {
    this.endWaiting();
    this.leaveResult();
    if (SnackBars.instance.current.peek()?.text === this.#told) SnackBars.instance.dismiss();
  }

  /** A verdict that names no request is taken for that of the last press. */
  #pressOf(requestUuid: string) {
    return this.#presses.findLast(({ placement }) => !requestUuid || placement.isMeantBy(requestUuid));
  }
}
