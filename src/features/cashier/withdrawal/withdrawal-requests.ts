import {
  BaseModel,
  getLastXDaysInterval,
  instanceOf,
  isRefusal,
  parseDateTime,
  parseJsonToDouble,
  parseJsonToString,
} from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import {
  askAgain,
  PaymentRestApiDataProvider,
  type TransactionHistoryItem,
  type WithdrawalType,
} from "#/features/wallet";
import { claimForPage, StorageService, uuid } from "#/platform";
import { ComtradeDataProvider, UserModel } from "#/session";

export interface AgencyWithdrawal {
  readonly withdrawalType: WithdrawalType;
  /** What the player shows at the counter; "" when it was lost on the way. */
  readonly transactionCode: string;
}

/** The platform would book it neither as an instant withdrawal nor as a regular one. */
export class AgencyRefusal {
  constructor(readonly failure: unknown) {}
}

/** A request whose outcome the player has yet to be told. It is stored, as a reload loses the answer. */
interface OwedWithdrawal {
  readonly id: string;
  readonly playerId: string;
  readonly amount: number;
  readonly askedAt: number;
}

const key = "owed_agency_withdrawal";
/** The platform and the content service, which tells the time, have clocks of their own. */
const clockError = 10_000;

function isBookingOf({ amount, askedAt }: OwedWithdrawal, row: TransactionHistoryItem) {
  const bookedAt = parseDateTime(`${row.createTime.slice(0, 19)}Z`)?.getTime() ?? 0;
  const isBooked = row.status !== "Declined" && row.status !== "Cancelled";
  return isBooked && row.amount === amount && bookedAt > askedAt - clockError;
}

/**
 * After a lost answer: what the history says was booked. It does not hold the code. It throws when there is nothing: the
 * platform may be at it still.
 */
async function findBooked(owed: OwedWithdrawal): Promise<AgencyWithdrawal> {
  const { from: fromDate, to: toDate } = getLastXDaysInterval(2);
  const request = { pageNumber: 1, pageSize: 20, status: "", fromDate, toDate } as const;
  const booking = await askAgain(async () => {
    if (UserModel.instance.playerId.peek() !== owed.playerId) throw new Error("The player has logged out");
    const history = await PaymentRestApiDataProvider.instance.getTransactionHistory({
      ...request,
      transactionType: "cicoWithdrawal",
    });
    return history.transactions.find((row) => isBookingOf(owed, row));
  });
  if (!booking) throw new Error("The history does not know the withdrawal");
  return { withdrawalType: booking.status === "Pending" ? "regular" : "instant", transactionCode: "" };
}

/** Serves the player who was logged in when it was made, for one withdrawal. */
class AgencyWithdrawalDataProvider extends ComtradeDataProvider {
  readonly #isSamePlayer = UserModel.instance.watchPlayer();
  #owed?: OwedWithdrawal;

  constructor(
    private readonly clubId: number,
    private readonly amount: number,
  ) {
    super();
  }

  /** Instant if the platform can, else regular. */
  async withdraw(withdrawalType: WithdrawalType = "instant"): Promise<AgencyWithdrawal | AgencyRefusal> {
    try {
      return await this.#ask(withdrawalType);
    } catch (failure) {
      if (!this.#owed) throw failure;
      // Only a refusal says that nothing was booked.
      if (!isRefusal(failure)) return findBooked(this.#owed);
      return withdrawalType === "instant" ? this.withdraw("regular") : new AgencyRefusal(failure);
    }
  }

  async #ask(withdrawalType: WithdrawalType) {
    const time = await PlexeonRestApiDataProvider.instance.getCurrentServerTime();
    // The time may have been long in coming, and the request goes with whatever token is held by now.
    if (!this.#isSamePlayer()) throw new Error("The player has logged out");
    this.#owed ??= this.#owe(time);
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

  #owe(time: Date) {
    const playerId = UserModel.instance.playerId.peek();
    const owed: OwedWithdrawal = { id: uuid(), playerId, amount: this.amount, askedAt: time.getTime() };
    void claimForPage(owed.id);
    StorageService.instance.save(key, owed);
    return owed;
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

  /** It throws when nobody can tell whether the money has been taken. */
  withdrawFromAgency(clubId: number, amount: number) {
    const api = new AgencyWithdrawalDataProvider(clubId, amount);
    return this.whileBusy(() => api.withdraw());
  }

  /** What became of the player's last agency withdrawal, if the page that asked for it has ended without telling. */
  async findOwed() {
    const stored = StorageService.instance.get(key);
    const [id, playerId] = [parseJsonToString(stored, "id"), parseJsonToString(stored, "playerId")];
    if (!id || playerId !== UserModel.instance.playerId.peek() || !(await claimForPage(id))) return undefined;
    const owed = {
      id,
      playerId,
      amount: parseJsonToDouble(stored, "amount"),
      askedAt: parseJsonToDouble(stored, "askedAt"),
    };
    const booked = await findBooked(owed).catch(() => undefined);
    return { booked, amount: owed.amount };
  }

  /** The player hears now what became of the last agency withdrawal. */
  setTold() {
    StorageService.instance.remove(key);
  }
}
