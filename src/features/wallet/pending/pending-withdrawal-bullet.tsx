import { useEffect } from "preact/hooks";
import { classes } from "#/ui";
import { PendingWithdrawalsModel } from "./pending-withdrawals-model";
import css from "./pending.module.css";

/** The number of pending withdrawals, loaded anew whenever it appears. Without any it takes no space. */
export function PendingWithdrawalBullet({ hasLeadingGap = false }: { hasLeadingGap?: boolean }) {
  useEffect(() => void PendingWithdrawalsModel.instance.getPendingWithdrawals(), []);
  const count = PendingWithdrawalsModel.instance.pendingWithdrawals.value?.length;
  if (!count) return null;
  return (
    <span class={classes(css.bullet, hasLeadingGap && css.gap)} data-testid="pendingWithdrawalBullet">
      {count}
    </span>
  );
}
