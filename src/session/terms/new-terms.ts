import { signal } from "@preact/signals";
import { delay, oneInFlight, untilAnswered } from "#/core";
import { NavigatorService, route } from "#/navigation";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import { ComtradeErrorMessage } from "../errors/comtrade-rest-api-exception-handler";
import { showErrorDialog } from "../errors/error-dialog";
import type { Grant } from "../login/restore-session";
import { StoredLogin } from "../login/stored-login";
import type { TermsAndConditionsResponse } from "../records/terms-and-conditions-response";
import type { UserModel } from "../user-model";

const longestWait = 5000;
const provider = () => UserRestApiDataProvider.instance;

/** Of two versions. Where the platform writes the number 2.0 in one place and a text in the other, a browser reads "2". */
function isSame(one: string, other: string) {
  const bare = (version: string) => version.replace(/^(\d+)\.0$/, "$1");
  return bare(one) === bare(other);
}

/** The operator's new terms: whether any wait, the gate that holds the player until he answers, and his answer. */
export class NewTerms {
  /** False while new terms wait for the player, from the login answer on. */
  readonly termsAccepted = signal(true);
  /** What the gate shows, until he has answered it. */
  readonly #waiting = signal<TermsAndConditionsResponse | undefined>(undefined);
  /** They have been asked for, whatever came of it, or could not be in time. */
  readonly #wereAsked = signal(false);
  #gate?: { close: (isAnswered?: boolean) => void };
  /**
   * What accepts them: 0 for nothing. The platform names it only in the answer to a login, so it is undefined, not known,
   * in a session that began from its token.
   */
  #action: { playerId: string; id: number | undefined } = { playerId: "", id: 0 };

  constructor(private readonly user: UserModel) {}

  /** False while any wait, and until that is known, if it does not take long. */
  get letPlay() {
    return this.#wereAsked.value && this.#waiting.value === undefined;
  }

  beginSession({ playerId, termsActionId, profile }: Grant) {
    const isSamePlayer = playerId !== "" && playerId === this.#action.playerId;
    const isFromToken = profile !== undefined;
    // An answer that names none leaves the player's last one open.
    const pending = termsActionId ?? (isSamePlayer ? this.#action.id : 0);
    this.#action = { playerId, id: pending || (isFromToken ? undefined : 0) };
    this.termsAccepted.value = !this.#action.id;
  }

  /** From a login that has only checked the password. */
  learnAction(id = 0) {
    this.#action.id ??= id;
  }

  /** The action stays, in case the same player comes back. */
  forgetPlayer() {
    this.termsAccepted.value = true;
    this.#wereAsked.value = false;
    this.#waiting.value = undefined;
    this.#gate?.close();
  }

  /** Holds the player if there are any. While the terms cannot be had he goes on, but the question stays open. */
  async check(isSameSession: () => boolean) {
    const ask = () => provider().getTermsAndConditions();
    const holdIfNew = async (terms: TermsAndConditionsResponse | undefined) => {
      if (!isSameSession()) return;
      const isNew = terms?.version && !isSame(terms.version, this.user.profile.peek().properties.acceptedTC);
      if (isNew) {
        this.#waiting.value ??= terms;
        this.termsAccepted.value = false;
      }
      this.#wereAsked.value = true;
      if (isNew) await this.#holdPlayer();
    };
    const terms = await Promise.race([ask(), delay(longestWait)]);
    await holdIfNew(terms || undefined);
    if (!terms) void untilAnswered(ask, isSameSession).then(holdIfNew);
  }

  /** They cannot be asked for in time, and the player may go on meanwhile. */
  putOff() {
    this.#wereAsked.value = true;
  }

  /** The player returns, and may have accepted them in another tab. */
  async lookAgain() {
    if (await this.#wereAccepted()) this.#gate?.close(true);
  }

  /**
   * It takes a login to learn an action that is not known. Where no password is stored, or it has been changed elsewhere,
   * the player has to type it. A dialog has told any other failure.
   */
  async acceptTerms(typedPassword = ""): Promise<"accepted" | "failed" | "needsPassword"> {
    const isSamePlayer = this.user.watchPlayer();
    const password = typedPassword || (await StoredLogin.credentials()).password;
    try {
      if (this.#action.id === undefined) {
        if (!password) return "needsPassword";
        await this.user.confirmPassword(password, { callExceptionHandler: false });
      }
      const { id } = this.#action;
      if (id && isSamePlayer()) await provider().confirmPopup(id);
    } catch (failure) {
      const { errorMessage, statusId } = ComtradeErrorMessage.of(failure);
      if (errorMessage === "InvalidCredentials") {
        await StoredLogin.deleteRefusedPassword(password);
        return "needsPassword";
      }
      // If the session has ended too, its renewal tells why.
      if (await this.#wereAccepted()) return "accepted";
      if (isSamePlayer())
        void showErrorDialog(errorMessage, { isNativeError: true, ctErrorStatusId: statusId, pinned: "gate" });
      return "failed";
    }
    if (!isSamePlayer()) return "failed";
    this.#noteAccepted();
    return "accepted";
  }

  #noteAccepted() {
    this.#action.id = 0;
    this.termsAccepted.value = true;
  }

  /** In another tab, or by a request whose answer was lost. */
  async #wereAccepted() {
    const [version, isSamePlayer] = [this.#waiting.peek()?.version, this.user.watchPlayer()];
    const profile = version && (await provider().getPlayer());
    if (!profile || !isSame(profile.properties.acceptedTC, version) || !isSamePlayer()) return false;
    this.#noteAccepted();
    return true;
  }

  /** A renewal under the open terms screen waits for that screen, and opens no second one. */
  readonly #holdPlayer = oneInFlight(
    async () => {
      const isSamePlayer = this.user.watchPlayer();
      const screen = route("termsAndConditionsRoute", { newTerms: this.#waiting.peek() });
      let isAnswered: boolean | undefined;
      // A screen that could not be downloaded has a way back, which is no answer.
      while (!isAnswered && isSamePlayer()) {
        const gate = { ...screen, address: undefined, pinned: "gate", closesOnBack: false } as const;
        const shown = NavigatorService.instance.show(gate);
        this.#gate = shown;
        isAnswered = await shown.result;
      }
      if (!isSamePlayer()) return;
      // A renewal may have brought the profile from before.
      const { profile } = this.user;
      const acceptedTC = this.#waiting.peek()!.version;
      profile.value = { ...profile.peek(), properties: { ...profile.peek().properties, acceptedTC } };
      this.#waiting.value = undefined;
    },
    () => this.user.departures,
  );
}
