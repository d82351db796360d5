import { BaseModel, getLastXDaysInterval, instanceOf, isRefusal, parseDateTime, parseJsonToString } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import {
  askAgain,
  PaymentRestApiDataProvider,
  type TransactionHistoryItem,
  type WithdrawalType,
} from "#/features/wallet";
import { ComtradeDataProvider, UserModel } from "#/session";

export interface AgencyWithdrawal {
  readonly withdrawalType: WithdrawalType;
  /** What the player shows at the counter; "" when it was lost on the way. */
  readonly transactionCode: string;
}

/** The platform and the content service, which tells the time, have clocks of their own. */
const clockError = 10_000;

/** Serves the player who was logged in when it was made, for one withdrawal. */
class AgencyWithdrawalDataProvider extends ComtradeDataProvider {
  readonly #isSamePlayer = UserModel.instance.watchPlayer();
  #askedAt = 0;

  constructor(
    private readonly clubId: number,
    private readonly amount: number,
  ) {
    super();
  }

  /** Instant if the platform can, else regular. Undefined when it will do neither, which has shown its dialog. */
  async withdraw(): Promise<AgencyWithdrawal | undefined> {
    for (const withdrawalType of ["instant", "regular"] as const) {
      try {
        return await this.#ask(withdrawalType);
      } catch (failure) {
        // Only a refusal says that nothing was booked.
        if (!isRefusal(failure)) return this.#find();
        if (withdrawalType === "regular") this.showRefusal(failure);
      }
    }
    return undefined;
  }

  async #ask(withdrawalType: WithdrawalType) {
    const time = await PlexeonRestApiDataProvider.instance.getCurrentServerTime();
    // The time may have been long in coming, and the request goes with whatever token is held by now.
    this.#demandSamePlayer();
    this.#askedAt ||= time.getTime();
    const { clubId, amount } = this;
    const body = {
      clubId,
      amount,
      clientAttemptTime: time.toISOString(),
      withdrawalType: withdrawalType.toUpperCase(),
    };
    const json = await this.handleCall(() => this.api.send("post", "/clubs/withdraw", { body }));
    return { withdrawalType, transactionCode: parseJsonToString(json, "transactionCode") };
  }

  /**
   * After a lost answer: what the history says was booked. It does not hold the code. It throws when there is nothing:
   * the platform may be at it still.
   */
  async #find() {
    const { from: fromDate, to: toDate } = getLastXDaysInterval(2);
    const request = { pageNumber: 1, pageSize: 20, status: "", fromDate, toDate } as const;
    const booked = await askAgain(async (): Promise<AgencyWithdrawal | undefined> => {
      this.#demandSamePlayer();
      const history = await PaymentRestApiDataProvider.instance.getTransactionHistory(
        { ...request, transactionType: "cicoWithdrawal" },
        { isSilent: true },
      );
      const found = history.transactions.find((row) => this.#isOurs(row));
      return found && { withdrawalType: found.status === "Pending" ? "regular" : "instant", transactionCode: "" };
    });
    if (!booked) throw new Error("The history does not know the withdrawal");
    return booked;
  }

  #isOurs({ status, amount, createTime }: TransactionHistoryItem) {
    const bookedAt = parseDateTime(`${createTime.slice(0, 19)}Z`)?.getTime() ?? 0;
    const isBooked = status !== "Declined" && status !== "Cancelled";
    return isBooked && amount === this.amount && bookedAt > this.#askedAt - clockError;
  }

  #demandSamePlayer() {
    if (!this.#isSamePlayer()) throw new Error("The player has logged out");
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

  /** Undefined when the platform has refused. It throws when nobody can tell whether the money has been taken. */
  withdrawFromAgency(clubId: number, amount: number) {
    const api = new AgencyWithdrawalDataProvider(clubId, amount);
    return this.whileBusy(() => api.withdraw());
  }
}
