/*
 * Shows one direction of payments with its filters and list. The chosen kind, status and period
 * are state here, and a change to one of them makes a new HistoryPager, which HistoryList then
 * starts from page 1. The pager has TransactionHistoryModel fetch and keep the rows; this
 * component reads them back from the model's signal and hands them down. Hidden rows are filtered
 * out only at that last step, so they do not disturb the paging.
 */
import type { FunctionComponent } from "preact";
import { useMemo, useState } from "preact/hooks";
import { RemoteConfig } from "#/config";
import { LumoraLocale } from "#/texts";
import { CustomDropdownWidget } from "#/ui";
import type { TransactionHistoryItem, TransactionHistoryType } from "../payments/transaction-history";
import { type HistoryHeader, HistoryList, HistoryPage, PeriodDropdown } from "./history-list";
import { HistoryPager } from "./history-pager";
import { displayAmount, displayDate, getTypeStringById, transactionStatusOf } from "./history-texts";
import css from "./history.module.css";
import { cashCodeRow, TransactionHistoryCard } from "./transaction-history-card";
import { TransactionHistoryModel } from "./transaction-history-model";

/**
 * The order of kinds matters: online comes first and cash second, and the starting kind, the
 * hiding of the cash button and the test ids go by position. As const keeps the titles and labels
 * as literal keys, so that texts[label] is type-checked.
 */
const directions = {
  deposit: {
    icon: "icons/deposit",
    title: "transactionHistoryDepositTitle",
    kinds: [
      { type: "deposit", label: "transactionHistoryDepositsOption" },
      { type: "cicoDeposit", label: "transactionHistoryCicoDepositOption" },
    ],
  },
  withdrawal: {
    icon: "icons/withdrawal",
    title: "transactionHistoryWithdrawalTitle",
    kinds: [
      { type: "withdrawal", label: "transactionHistoryWithdrawalsOption" },
      { type: "cicoWithdrawal", label: "transactionHistoryCicoWithdrawalOption" },
    ],
  },
} as const;

/**
 * The default card. The labels also serve as keys in TransactionHistoryCard, so they must differ
 * within one card. The cash code comes last, and only if there is one.
 */
function PaymentCard({ item }: { item: TransactionHistoryItem }) {
  const texts = LumoraLocale.current;
  return (
    <TransactionHistoryCard
      rows={[
        { label: texts.playHistoryCardID, value: item.id },
        { label: texts.transactionHistoryCardDateText, value: displayDate(item.createTime) },
        { label: texts.playHistoryCardType, value: getTypeStringById(item.type) },
        { label: texts.pendingWithdrawalsScreenWithdrawalMethodLabel, value: item.paymentInstrument },
        { label: texts.amountText, value: displayAmount(item.amount), look: "amount" },
        { label: texts.transactionHistoryStatusDropdownHintText, ...transactionStatusOf(item.status) },
        ...cashCodeRow(item),
      ]}
    />
  );
}

function StatusDropdown({ onChanged }: { onChanged: (status: string) => void }) {
  const texts = LumoraLocale.current;
  // The labels come from transactionStatusOf, so that the filter and the cards use the same words.
  // The values are the server's, and an empty one lifts the filter.
  const items = [
    ...["Approved", "Pending", "Declined", "Cancelled"].map((value) => ({
      label: transactionStatusOf(value).value,
      value,
    })),
    { label: texts.transactionHistoryStatusAll, value: "" },
  ];
  return (
    <CustomDropdownWidget
      items={items}
      hintText={texts.transactionHistoryStatusDropdownHintText}
      testId="transactionHistoryStatusDropdown"
      onChanged={({ value }) => onChanged(value)}
    />
  );
}

interface Props {
  direction: keyof typeof directions;
  /** Begins with those made in cash. */
  isCash?: boolean;
  /**
   * Takes the place of the direction's own icon and title.
   */
  header?: HistoryHeader;
  /** Lists this status alone, without the filter. */
  fixedStatus?: string;
  initialDays?: number;
  Card?: FunctionComponent<{ item: TransactionHistoryItem }>;
  /**
   * Hides rows that are loaded already. The pager still counts them.
   */
  isHidden?: (item: TransactionHistoryItem) => boolean;
  /** For a list from which the player removes rows: see `HistoryPager`. */
  countRemoved?: () => Promise<number>;
}

/** Deposits or withdrawals, with a switch between those made online and in cash. */
export function PaymentHistoryWidget({ direction, fixedStatus, initialDays = 7, Card = PaymentCard, ...props }: Props) {
  const texts = LumoraLocale.current;
  const { icon, title, kinds } = directions[direction];
  // The props give only the starting values of these states; a later change to isCash, fixedStatus
  // or initialDays has no effect while the widget stays mounted.
  const [transactionType, setTransactionType] = useState<TransactionHistoryType>(kinds[props.isCash ? 1 : 0].type);
  const [status, setStatus] = useState(fixedStatus ?? "");
  const [days, setDays] = useState(initialDays);
  // Taken out of props so that the memo can depend on it alone, as the props object is new at each
  // render.
  const { countRemoved } = props;
  // Must stay the same between renders, or HistoryList would load page 1 again each time. Callers
  // therefore have to pass a countRemoved that keeps its identity: with an inline function, each
  // answer would redraw this widget, make another pager and send another request.
  const pager = useMemo(
    () =>
      new HistoryPager(
        days,
        (page) => TransactionHistoryModel.instance.getTransactionHistory({ ...page, transactionType, status }),
        countRemoved,
      ),
    [days, transactionType, status, countRemoved],
  );
  // Reading the signal here redraws the widget when rows arrive. Each kind has its own list in the
  // model, so after a switch any rows it still holds show until the new first page comes.
  const items = TransactionHistoryModel.instance.transactions[transactionType].items.value;

  return (
    <HistoryPage {...(props.header ?? { icon, title: texts[title] })}>
      <div class={css.controls}>
        {kinds.slice(0, RemoteConfig.instance.isCashDeskEnabled ? 2 : 1).map(({ type, label }, at) => (
          <button
            key={type}
            type="button"
            class={css.kind}
            aria-pressed={type === transactionType}
            data-testid={at === 0 ? "transactionHistoryFirstButton" : "transactionHistorySecondButton"}
            onClick={() => setTransactionType(type)}
          >
            {texts[label]}
          </button>
        ))}
      </div>
      <div class={css.controls}>
        {fixedStatus === undefined && <StatusDropdown onChanged={setStatus} />}
        <PeriodDropdown days={days} onChanged={setDays} testId="transactionHistoryPeriodDropdown" />
      </div>
      <HistoryList
        pager={pager}
        items={items.filter((item) => !props.isHidden?.(item))}
        Card={Card}
        subject={texts.transactionText}
      />
    </HistoryPage>
  );
}
