import { RemoteConfig } from "#/config";
import type { PaymentInstrumentItem } from "#/features/wallet";
import { LumoraLocale } from "#/texts";
import {
  type DepositPaymentProviderData,
  methodIds,
  type PaymentProviderType,
  type ProviderLists,
  type WithdrawalPaymentProviderData,
} from "./payment-provider";

type Limits = readonly [minAmount: number, maxAmount: number];

const { card, paysafecard, skrill, okto, neteller, abon, aircash, aircashMarket, googlePay } = methodIds;
const cardIds = [1, 2, 3, 4, 5];
const cashDeskIds = [8, 9];
const aircashMaximum = 5000;
const typesByFamily: Partial<Record<number, PaymentProviderType>> = { 3: "cash", 4: "airCash" };

function isSwitchedOn({ id }: PaymentInstrumentItem) {
  const config = RemoteConfig.instance;
  if (id === abon) return config.isAbonEnabled;
  if (id === aircash) return config.isAircashEnabled;
  return cashDeskIds.includes(id) ? config.isCashDeskEnabled : id !== aircashMarket;
}

/** None for an instrument that is not offered for deposits. */
function depositLimits(id: number) {
  const config = RemoteConfig.instance;
  const other: Limits = [config.otherMinDeposit, config.otherMaxDeposit];
  const limits: Partial<Record<number, Limits>> = {
    [card]: [config.cardMinDeposit, config.cardMaxDeposit],
    [paysafecard]: other,
    [skrill]: other,
    [okto]: other,
    [neteller]: other,
    [abon]: [25, 300],
    [aircash]: [config.otherMinDeposit, aircashMaximum],
    [googlePay]: config.enableGooglePay ? other : undefined,
  };
  return limits[id];
}

function forDeposit(paymentInstrument: PaymentInstrumentItem): DepositPaymentProviderData[] {
  const { id, name: title, supportsDeposit } = paymentInstrument;
  const limits = depositLimits(id);
  return supportsDeposit && limits
    ? [{ id, title, minAmount: limits[0], maxAmount: limits[1], paymentInstrument }]
    : [];
}

function forWithdrawal({ id, name, paymentProviderId }: PaymentInstrumentItem): WithdrawalPaymentProviderData {
  const config = RemoteConfig.instance;
  const type = typesByFamily[paymentProviderId] ?? "online";
  const title = cardIds.includes(id) ? LumoraLocale.current.depositScreenCreditCard : name;
  const onlineMaximum = type === "airCash" || id === aircash ? aircashMaximum : config.onlineMaxWithdrawal;
  return type === "cash"
    ? { id, title, type, minAmount: config.cashMinWithdrawal, maxAmount: config.cashMaxWithdrawal }
    : { id, title, type, minAmount: config.onlineMinWithdrawal, maxAmount: onlineMaximum };
}

function moved(providers: DepositPaymentProviderData[], id: number, to: number) {
  const provider = providers.find((each) => each.id === id);
  return provider ? providers.filter((each) => each !== provider).toSpliced(to, 0, provider) : providers;
}

/** What the player is offered of the platform's instruments. All cards share a title, so they give one withdrawal. */
export function buildProviderLists(instruments: readonly PaymentInstrumentItem[]): ProviderLists {
  const offered = instruments.filter(isSwitchedOn);
  const withdrawals = offered.filter((each) => each.supportsWithdrawal).map(forWithdrawal);
  const ofType = (type: PaymentProviderType) => withdrawals.filter((each) => each.type === type);
  return {
    depositProviders: moved(moved(offered.flatMap(forDeposit), aircash, 1), abon, 2),
    onlineWithdrawalProviders: ofType("online").filter(
      ({ title }, at, all) => all.findIndex((each) => each.title === title) === at,
    ),
    cashWithdrawalProviders: ofType("cash"),
    aircashWithdrawalProvider: ofType("airCash").at(-1),
  };
}
