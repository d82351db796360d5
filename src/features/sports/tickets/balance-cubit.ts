import { instanceOf, StateHolder } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { StorageService, uuid } from "#/platform";
import { UserModel } from "#/session";

/** Changes whenever a tab has heard news of a ticket. */
const bookingKey = "last_sports_booking";

/** What the player can stake on sport, as the wallet writes it: "1234.50", or "" while it is not known. */
export class BalanceCubit extends StateHolder<{ readonly balance: string }> {
  static get instance() {
    return instanceOf(this);
  }

  readonly #otherTabs = StorageService.instance
    .changedElsewhere(bookingKey)
    .subscribe(() => BalanceModel.instance.moneyMoved("ticket"));

  constructor() {
    super({ balance: "" });
    // Every refresh is told: a slip that has forgotten the balance at a logout needs the same amount again.
    BalanceModel.instance.sportsbookBalanceStream.subscribe((balance) =>
      this.emitAlways({ balance: UserModel.instance.visitor.peek() === "player" ? balance : "" }),
    );
  }

  /** A ticket has come or changed: in every tab, the balance and the lists of tickets are asked for again. */
  updateBalance() {
    StorageService.instance.save(bookingKey, uuid());
    BalanceModel.instance.moneyMoved("ticket");
  }

  dispose() {
    this.#otherTabs.unsubscribe();
  }
}
