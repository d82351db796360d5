import { Brand } from "#/config";
import { delay, instanceOf, isRefusal, oneInFlight } from "#/core";
import { NotificationRestApiDataProvider } from "#/features/player/inbox";
import { VipModel } from "#/features/player/vip";
import { BalanceModel } from "#/features/wallet";
import { isForeground } from "#/platform";
import {
  type ActionResponse,
  currentPlayer,
  NotificationItem,
  playerSignal,
  showPlatformFailure,
  UserModel,
} from "#/session";
import { showAnnouncement, showBonusMessage } from "./popup-dialogs";

const pollingPeriod = 60_000;
const announcementWait = 6000;
const nextMessageWait = 2000;

const api = () => NotificationRestApiDataProvider.instance;

/** The messages that wait, without those that the player has `seen`. */
async function getBonusPopUps(seen: readonly number[]) {
  const ask = async (skipDynamic: boolean) =>
    (await api().getPopUpMessages(skipDynamic)).filter(({ id }) => !seen.includes(id));
  const plain = await ask(true);
  const areAllDynamic = plain.length === 0 && (await api().getPopupUnreadCount()) > 0;
  const messages = areAllDynamic ? await ask(false) : plain;
  return messages.filter(({ messageSubtype }) => NotificationItem.messageSubtypeIsBonusRelated(messageSubtype));
}

/** Answers with the failure, if any. After a lost answer, a message that no longer waits has been heard. */
async function carryOut({ id }: NotificationItem, action: ActionResponse, seen: readonly number[]) {
  try {
    await api().confirmPopup(action.id);
  } catch (failure) {
    const waiting = isRefusal(failure) ? undefined : await getBonusPopUps(seen).catch(() => undefined);
    if (!waiting || waiting.some((message) => message.id === id)) return failure;
  }
  return undefined;
}

/** Shows the platform's pop-ups, one at a time, from login to logout. */
export class BonusPopupModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Without an action a message cannot be answered, and the platform keeps it. It is shown once a visit. */
  readonly #seen = playerSignal<readonly number[]>([]);
  #timer?: ReturnType<typeof setInterval>;
  readonly #subscription = UserModel.instance.authenticationSubject.subscribe((isLoggedIn) => {
    clearInterval(this.#timer);
    if (!isLoggedIn) return;
    void this.#poll();
    this.#timer = setInterval(() => isForeground() && void this.#poll(), pollingPeriod);
  });

  /** Shows the first message that waits. After a choice, or a notice that offers no action, it goes on to the next. */
  readonly handlePopups = oneInFlight(async () => {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const { newTerms, visitor } = UserModel.instance;
    // Asked again after the wait: at a login, new terms arrive later than the first poll.
    const mayShow = () => isSamePlayer() && visitor.peek() === "player" && newTerms.termsAccepted.peek();
    while (mayShow()) {
      // What cannot be had now comes with a later poll.
      const [message] = await getBonusPopUps(this.#seen.peek()).catch(() => []);
      if (!message || !mayShow()) return;
      const goesOn = await this.#show(message, isSamePlayer);
      if (message.actions.length === 0 && isSamePlayer()) this.#seen.value = [...this.#seen.peek(), message.id];
      if (!goesOn) return;
      await delay(nextMessageWait);
    }
  }, currentPlayer);

  dispose() {
    this.#subscription.unsubscribe();
    clearInterval(this.#timer);
  }

  async #poll() {
    const count = await api()
      .getPopupUnreadCount()
      .catch(() => 0);
    if (count > 0) await this.handlePopups();
  }

  /** Answers whether the next may follow at once. What is left unanswered comes back with a later poll. */
  async #show(message: NotificationItem, isSamePlayer: () => boolean) {
    const { messageSubtype, actions } = message;
    const answer = async (action?: ActionResponse, tell?: (failure: unknown) => unknown) => {
      if (!action || !isSamePlayer()) return false;
      const failure = await carryOut(message, action, this.#seen.peek());
      BalanceModel.instance.moneyMoved("reward");
      if (failure !== undefined && isSamePlayer()) void tell?.(failure);
      return failure === undefined;
    };

    if (messageSubtype === "display") {
      await delay(announcementWait);
      if (isSamePlayer()) await Promise.all([answer(actions[0]), showAnnouncement(message)]);
      return false;
    }
    if (messageSubtype === "AutomaticUpgradeOfPlayerVIPlevel" && Brand.fromEnvironment().isVipEnabled) {
      if (await VipModel.instance.displayPopUp()) await answer(actions[0]);
      return false;
    }
    const isAnswered = await answer(await showBonusMessage(message), showPlatformFailure);
    return isAnswered ? actions.length > 1 : actions.length === 0;
  }
}
