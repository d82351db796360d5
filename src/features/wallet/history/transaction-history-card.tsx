import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { classes, OutlinedButton } from "#/ui";
import { CashWithdrawals } from "../payments/cash-withdrawals";
import type { TransactionHistoryItem } from "../payments/transaction-history";
import type { ShownStatus } from "./history-texts";
import css from "./history.module.css";

interface Row {
  label: string;
  value: string;
  /** An amount stands out, and a status is a coloured pill. */
  look?: "amount" | ShownStatus["look"];
  /** Makes the value a button. */
  onAction?: () => unknown;
}

/** The code that pays out a cash withdrawal at the counter, if this device has it. */
export function cashCodeRow(item: TransactionHistoryItem): Row[] {
  const code = CashWithdrawals.instance.codeOf(item);
  const { cageCode } = Brand.fromEnvironment();
  return code ? [{ label: LumoraLocale.current.cashWithdrawalCodeText(cageCode), value: code, look: "amount" }] : [];
}

function Value({ value, look, onAction }: Row) {
  if (onAction) {
    return (
      <OutlinedButton size="small" class={classes(css.action, "tap")} onPressed={onAction}>
        {value}
      </OutlinedButton>
    );
  }
  if (!look) return <span class="cut">{value}</span>;
  return <span class={look === "amount" ? css.amount : classes(css.status, css[look])}>{value}</span>;
}

/** One entry of any history. */
export function TransactionHistoryCard({ rows }: { rows: readonly Row[] }) {
  return (
    <dl class={css.card} data-testid="transactionHistoryCard">
      {rows.map((row) => (
        <div key={row.label} class={css.row}>
          <dt>{row.label}</dt>
          <dd>
            <Value {...row} />
          </dd>
        </div>
      ))}
    </dl>
  );
}
