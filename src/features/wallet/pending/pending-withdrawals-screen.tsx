import type { ScreenProps } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, showCustomDialog } from "#/ui";
import { BalanceModel } from "../balance/balance-model";
import { displayDate } from "../history/history-texts";
import { PaymentHistoryWidget } from "../history/payment-history-widget";
import { cashCodeRow, TransactionHistoryCard } from "../history/transaction-history-card";
import { useHistoryLists } from "../history/transaction-history-model";
import type { TransactionHistoryItem } from "../payments/transaction-history";
import { PendingWithdrawalsModel } from "./pending-withdrawals-model";

const animation = "assets/animations/01_money_bag.json";

async function offerToCancel(item: TransactionHistoryItem) {
  const texts = LumoraLocale.current;
  const amount = item.amount.toFixed(2);
  const title = texts.pendingWithdrawalsScreenCancelWithdrawalDialogTitleLabel;
  const question = texts.pendingWithdrawalsScreenConfirmationDialogText(amount);
  const isConfirmed = await showCustomDialog("cancelPendingWithdrawalDialogButtonKey", question, "confirmation", {
    animation,
    title,
    continueButtonText: texts.pendingWithdrawalsScreenCancelWithdrawalDialogContinueButtonLabel,
    cancelButtonText: texts.pendingWithdrawalsScreenCancelWithdrawalDialogCancelButtonLabel,
  });
  if (!isConfirmed || PendingWithdrawalsModel.instance.isCancelled(item)) return;

  const isSamePlayer = UserModel.instance.watchPlayer();
  try {
    await PendingWithdrawalsModel.instance.cancelWithdrawal(item.id);
  } catch {
    // The player has been told. If only the answer was lost, the money is back all the same.
    return BalanceModel.instance.moneyMoved("withdrawal");
  }
  if (!isSamePlayer()) return;
  const message = texts.pendingWithdrawalsScreenSuccessDialogText(amount);
  await showCustomDialog("pendingWithdrawalCancelSuccessDialogButtonKey", message, "success", { animation, title });
  BalanceModel.instance.moneyMoved("withdrawal");
}

function PendingWithdrawalCard({ item }: { item: TransactionHistoryItem }) {
  const texts = LumoraLocale.current;
  return (
    <TransactionHistoryCard
      rows={[
        { label: texts.transactionHistoryCardDateText, value: displayDate(item.createTime) },
        { label: texts.pendingWithdrawalsScreenProviderName, value: item.paymentInstrument },
        { label: texts.pendingWithdrawalsScreenWithdrawalAmountLabel, value: item.amount.toFixed(2), look: "amount" },
        {
          label: texts.transactionHistoryStatusDropdownHintText,
          value: texts.transactionHistoryStatusPending,
          look: "neutral",
        },
        ...cashCodeRow(item),
        {
          label: texts.pendingWithdrawalsScreenActionLabel,
          value: texts.documentUploadScreenImagePickerBackButtonText,
          onAction: () => offerToCancel(item),
        },
      ]}
    />
  );
}

export default function PendingWithdrawalsScreen({ isCash }: ScreenProps<"pendingWithdrawalsRoute">) {
  useHistoryLists();
  const title = LumoraLocale.current.pendingWithdrawalsScreenTitle;
  return (
    <LumoraAppBar screenName="pendingWithdrawalsScreen" title={title}>
      <PaymentHistoryWidget
        direction="withdrawal"
        isCash={isCash}
        header={{ icon: "icons/pending_withdrawal", title }}
        fixedStatus="Pending"
        initialDays={90}
        Card={PendingWithdrawalCard}
        isHidden={(item) => PendingWithdrawalsModel.instance.isCancelled(item)}
        countRemoved={PendingWithdrawalsModel.instance.countCancelled}
      />
    </LumoraAppBar>
  );
}
