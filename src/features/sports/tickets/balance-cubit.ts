import { instanceOf, StateHolder } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { UserModel } from "#/session";

/** What the player can stake on sport, as the wallet writes it: "1234.50", or "" while it is not known. */
export class BalanceCubit extends StateHolder<{ readonly balance: string }> {
  static get instance() {
    return instanceOf(this);
  }

  constructor() {
    super({ balance: "" });
    // Every refresh is told: a slip that has forgotten the balance at a logout needs the same amount again.
    BalanceModel.instance.sportsbookBalanceStream.subscribe((balance) =>
      this.emitAlways({ balance: UserModel.instance.isLoggedIn.peek() ? balance : "" }),
    );
  }

  /** Asks the wallet to reload. Without a player nothing happens. */
  updateBalance() {
    void BalanceModel.instance.getUserBalance();
  }
}
