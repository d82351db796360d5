import { RemoteConfig } from "#/config";
import { BaseModel, getLastXDaysInterval, instanceOf, isRefusal, parseJsonToString } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import {
  askAgain,
  type CashWithdrawal,
  CashWithdrawals,
  PaymentRestApiDataProvider,
  type WithdrawalType,
} from "#/features/wallet";
import { log } from "#/platform";
import { ComtradeDataProvider, LoginEndedException, UserModel } from "#/session";

export interface AgencyWithdrawal {
  readonly withdrawalType: WithdrawalType;
  readonly amount: number;
  /** What the player shows at the counter; "" when it was lost on the way. */
  readonly transactionCode: string;
}

/** The platform would book it neither as an instant withdrawal nor as a regular one. */
export class AgencyRefusal {
  constructor(readonly failure: unknown) {}
}

/** Its code pays it out. Any other has to be approved first, and its code comes by mail. */
export const isPaidAtOnce = ({ withdrawalType, amount }: Omit<AgencyWithdrawal, "transactionCode">) =>
  withdrawalType === "instant" && amount <= RemoteConfig.instance.cashMaxWithdrawalWithoutApproval;

/** Without `booked`, nobody can tell whether the money has been taken. */
export interface CashOutcome {
  readonly asked: CashWithdrawal;
  readonly booked?: AgencyWithdrawal;
}

/** A request that outlasts midnight is booked on the next day. */
const longestRequest = 600_000;

/** After a lost answer: what the history says was booked. Where it has nothing, the platform may be at it still. */
export async function findCashOutcome(asked: CashWithdrawal): Promise<CashOutcome> {
  const { playerId, amount } = asked;
  const transactionCode = await CashWithdrawals.instance.readCode(asked);
  if (transactionCode) return { asked, booked: { withdrawalType: "instant", amount, transactionCode } };
  const { from: fromDate, to: toDate } = getLastXDaysInterval(2, new Date(asked.askedAt + longestRequest));
  const request = { pageNumber: 1, pageSize: 20, status: "", fromDate, toDate } as const;
  const find = async () => {
    if (UserModel.instance.playerId.peek() !== playerId) throw new Error("The player has logged out");
    const history = await PaymentRestApiDataProvider.instance.getTransactionHistory({
      ...request,
      transactionType: "cicoWithdrawal",
    });
    return CashWithdrawals.instance.find(asked, history.transactions);
  };
  const row = await askAgain(find).catch(log.warn);
  if (!row) return { asked };
  return {
    asked,
    booked: { withdrawalType: row.status === "Pending" ? "regular" : "instant", amount, transactionCode },
  };
}

/** Serves the player who was logged in when it was made, for one withdrawal. */
class AgencyWithdrawalDataProvider extends ComtradeDataProvider {
  readonly #isSamePlayer = UserModel.instance.watchPlayer();
  #asked?: CashWithdrawal;

  constructor(
    private readonly clubId: number,
    private readonly amount: number,
  ) {
    super();
  }

  /** Instant if the platform can, else regular. */
  async withdraw(withdrawalType: WithdrawalType = "instant"): Promise<CashOutcome | AgencyRefusal> {
    try {
      return await this.#ask(withdrawalType);
    } catch (failure) {
      // Only a refusal says that nothing was booked.
      if (this.#asked && !isRefusal(failure)) return findCashOutcome(this.#asked);
      if (withdrawalType === "instant" && this.#isSamePlayer()) return this.withdraw("regular");
      if (this.#asked) CashWithdrawals.instance.drop(this.#asked);
      return new AgencyRefusal(failure);
    }
  }

  async #ask(withdrawalType: WithdrawalType) {
    const clock = await PlexeonRestApiDataProvider.instance.getServerClock();
    // The time may have been long in coming, and the request goes with whatever token is held by now.
    if (!this.#isSamePlayer()) throw new LoginEndedException({});
    const { clubId, amount } = this;
    const asked = (this.#asked ??= CashWithdrawals.instance.begin(amount, clock));
    const body = {
      clubId,
      amount,
      clientAttemptTime: clock.now.toISOString(),
      withdrawalType: withdrawalType.toUpperCase(),
    };
    // One that was refused for its session has booked nothing, so it may be sent again.
    const options = { body, isRepeatable: true };
    const json = await this.handleCall(() => this.api.send("post", "/clubs/withdraw", options));
    const transactionCode = parseJsonToString(json, "transactionCode");
    const booked = { withdrawalType, amount, transactionCode };
    if (transactionCode && isPaidAtOnce(booked)) CashWithdrawals.instance.keepCode(asked, transactionCode);
    return { asked, booked };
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

  withdrawFromAgency(clubId: number, amount: number) {
    const api = new AgencyWithdrawalDataProvider(clubId, amount);
    return this.whileBusy(() => api.withdraw());
  }
}
