import { BaseModel, instanceOf, isRefusal, parseJsonToString } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { PaymentRestApiDataProvider, type WithdrawalType } from "#/features/wallet";
import { ComtradeDataProvider, UserModel } from "#/session";

export interface AgencyWithdrawal {
  readonly withdrawalType: WithdrawalType;
  /** What the player shows at the counter. */
  readonly transactionCode: string;
}

/** Serves the player who was logged in when it was made. */
class AgencyWithdrawalDataProvider extends ComtradeDataProvider {
  readonly #isSamePlayer = UserModel.instance.watchPlayer();

  async withdrawFromAgency(clubId: number, withdrawalType: WithdrawalType, amount: number): Promise<AgencyWithdrawal> {
    const clientAttemptTime = (await PlexeonRestApiDataProvider.instance.getCurrentServerTime()).toISOString();
    // The time may have been long in coming, and the request goes with whatever token is held by now.
    if (!this.#isSamePlayer()) throw new Error("The player has logged out");
    const body = { clubId, amount, clientAttemptTime, withdrawalType: withdrawalType.toUpperCase() };
    const json = await this.handleCall(() => this.api.send("post", "/clubs/withdraw", { body }), {
      callExceptionHandler: withdrawalType === "regular",
    });
    return { withdrawalType, transactionCode: parseJsonToString(json, "transactionCode") };
  }
}

/** The calls that take money out. It is busy beyond any screen, so that reopening one sends no second request. */
export class WithdrawalRequests extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  onlineWithdrawal(paymentInstrumentId: number, amount: number) {
    return this.whileBusy(() => PaymentRestApiDataProvider.instance.withdraw({ amount, paymentInstrumentId }));
  }

  /** Instant if the platform can, else regular. Only a refusal says that nothing was booked. */
  withdrawFromAgency(clubId: number, amount: number) {
    const api = new AgencyWithdrawalDataProvider();
    const ask = (type: WithdrawalType) => api.withdrawFromAgency(clubId, type, amount);
    return this.whileBusy(() =>
      ask("instant").catch((failure: unknown) => {
        if (!isRefusal(failure)) throw failure;
        return ask("regular");
      }),
    );
  }
}
