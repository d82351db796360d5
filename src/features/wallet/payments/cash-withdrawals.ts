import {
  instanceOf,
  isJson,
  latestWins,
  parseDateTime,
  parseJsonToBool,
  parseJsonToDouble,
  parseJsonToString,
} from "#/core";
import { claimForPage, nextSeen, SecureStorageService, StorageService, uuid } from "#/platform";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import type { TransactionHistoryItem } from "./transaction-history";

/** One that was asked for on this device. */
export interface CashWithdrawal {
  readonly id: string;
  readonly playerId: string;
  /** In lei. */
  readonly amount: number;
  readonly askedAt: number;
  /** The server's clock could not be had for `askedAt`. */
  readonly isDevicesTime: boolean;
  /** The player has heard what became of it. */
  readonly isTold: boolean;
  /** There is a code that pays it out at the counter. */
  readonly hasCode: boolean;
  /** Its id in the history; "" until it has been seen there. */
  readonly transactionId: string;
}

const key = "owed_agency_withdrawal";
const lastingFor = 90 * 86_400_000;
/** The platform and the content service, which tells the time, have clocks of their own. */
const clockError = 10_000;
/** Enough for any request. */
const longestGap = 600_000;
/** A phone's clock, which may stand in for the servers', can be far off. */
const deviceError = 2 * 86_400_000;

const secrets = () => SecureStorageService.instance;
const codeName = (id: string) => `agency_code_${id}`;

const hasFailed = ({ status }: TransactionHistoryItem) => status === "Declined" || status === "Cancelled";

function gapBetween({ askedAt }: CashWithdrawal, { createTime }: TransactionHistoryItem) {
  return (parseDateTime(`${createTime.slice(0, 19)}Z`)?.getTime() ?? 0) - askedAt;
}

/** One with a code has certainly been booked. Any other may not have been, and an older one could pass for it. */
function canBe(withdrawal: CashWithdrawal, row: TransactionHistoryItem) {
  const gap = gapBetween(withdrawal, row);
  const longest = withdrawal.hasCode && withdrawal.isDevicesTime ? deviceError : longestGap;
  const isInTime = gap > (withdrawal.hasCode ? -longest : -clockError) && gap < longest;
  return isInTime && row.amount === withdrawal.amount && !hasFailed(row);
}

/**
 * The cash withdrawals of this device: each until its player has heard what became of it, and for as long as its code may
 * be of use. A code is as good as money, so it lies among the secrets, and only its own player sees it.
 */
export class CashWithdrawals {
  static get instance() {
    return instanceOf(this);
  }

  /** By the withdrawal's id in the history. */
  readonly #codes = playerSignal<Readonly<Record<string, string>>>({});
  readonly #newest = latestWins(currentPlayer);

  /** The player has yet to hear what became of these. */
  get owed() {
    return this.#own().filter(({ isTold }) => !isTold);
  }

  /** Until this page ends, no other tells of it. */
  begin(amount: number, { now, isKnown }: { now: Date; isKnown: boolean }) {
    const playerId = UserModel.instance.playerId.peek();
    const asked = { id: uuid(), playerId, amount, askedAt: now.getTime(), isDevicesTime: !isKnown };
    const withdrawal: CashWithdrawal = { ...asked, isTold: false, hasCode: false, transactionId: "" };
    void claimForPage(withdrawal.id);
    this.#save([...this.#all(), withdrawal]);
    return withdrawal;
  }

  setTold(withdrawal: CashWithdrawal) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    nextSeen.subscribe(() => isSamePlayer() && this.#change(withdrawal, { isTold: true }));
  }

  /** Nothing has come of it. */
  drop({ id }: CashWithdrawal) {
    this.#save(this.#all().filter((each) => each.id !== id));
  }

  keepCode(withdrawal: CashWithdrawal, code: string) {
    this.#change(withdrawal, { hasCode: true });
    void secrets().write(codeName(withdrawal.id), code);
  }

  /** "" when there is none. */
  readCode({ id }: CashWithdrawal) {
    return secrets().read(codeName(id));
  }

  /** What a row of the history is paid out for, if that is known here. */
  codeOf({ id }: TransactionHistoryItem) {
    return this.#codes.value[id];
  }

  /** Its row among these, if it has been booked. */
  find({ id }: CashWithdrawal, rows: readonly TransactionHistoryItem[]) {
    this.#match(rows);
    const found = this.#own().find((each) => each.id === id);
    return rows.find((row) => row.id === found?.transactionId);
  }

  /** Has the codes ready for these rows. */
  async recognise(rows: readonly TransactionHistoryItem[]) {
    this.#match(rows);
    const withCode = this.#own().filter(({ hasCode, transactionId }) => hasCode && transactionId);
    const read = async (each: CashWithdrawal) => [each.transactionId, await this.readCode(each)];
    await this.#newest(Promise.all(withCode.map(read)), (codes) => (this.#codes.value = Object.fromEntries(codes)));
  }

  /** Of equal ones the newest comes first: an older one may never have been booked. */
  #match(rows: readonly TransactionHistoryItem[]) {
    for (const withdrawal of this.#own().toReversed()) {
      const { transactionId } = withdrawal;
      if (transactionId) {
        if (rows.some((row) => row.id === transactionId && hasFailed(row))) this.drop(withdrawal);
        continue;
      }
      const taken = this.#own().map((each) => each.transactionId);
      const gapTo = (row: TransactionHistoryItem) => Math.abs(gapBetween(withdrawal, row));
      const [nearest] = rows
        .filter((row) => !taken.includes(row.id) && canBe(withdrawal, row))
        .toSorted((a, b) => gapTo(a) - gapTo(b));
      if (nearest) this.#change(withdrawal, { transactionId: nearest.id });
    }
  }

  #own() {
    const playerId = UserModel.instance.playerId.peek();
    return this.#all().filter((each) => playerId !== "" && each.playerId === playerId);
  }

  #all() {
    return [StorageService.instance.get(key)]
      .flat()
      .filter(isJson)
      .map((json): CashWithdrawal => ({
        id: parseJsonToString(json, "id"),
        playerId: parseJsonToString(json, "playerId"),
        amount: parseJsonToDouble(json, "amount"),
        askedAt: parseJsonToDouble(json, "askedAt"),
        isDevicesTime: parseJsonToBool(json, "isDevicesTime"),
        isTold: parseJsonToBool(json, "isTold"),
        hasCode: parseJsonToBool(json, "hasCode"),
        transactionId: parseJsonToString(json, "transactionId"),
      }));
  }

  #change({ id }: CashWithdrawal, change: Partial<CashWithdrawal>) {
    this.#save(this.#all().map((each) => (each.id === id ? { ...each, ...change } : each)));
  }

  #save(withdrawals: readonly CashWithdrawal[]) {
    const isNeeded = ({ isTold, hasCode, askedAt }: CashWithdrawal) =>
      (!isTold || hasCode) && askedAt > Date.now() - lastingFor;
    const kept = withdrawals.filter(isNeeded);
    for (const { id, hasCode } of this.#all())
      if (hasCode && !kept.some((each) => each.id === id)) void secrets().delete(codeName(id));
    StorageService.instance.save(key, kept.length > 0 ? kept : undefined);
  }
}
