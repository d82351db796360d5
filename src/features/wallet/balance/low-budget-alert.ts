import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import { BalanceModel, lowBudget } from "./balance-model";

function showLowBudgetDialog() {
  const texts = LumoraLocale.current;
  void showCustomDialog("lowBudgetDialogButtonKey", texts.lowBudgetDialogText, "custom", {
    animation: "assets/animations/02_withdraw_piggy_bank.json",
    title: texts.lowBudgetDialogTitle(String(lowBudget / 100)),
    continueButtonText: texts.lowBudgetDialogButtonLabel,
    onContinue: () => openRoute("depositRoute"),
  });
}

/** Reloads the balance and invites a deposit when it has dropped under 5 lei: once, unless forced. */
export async function showLowBudgetAlert({ forceShowDialog = false } = {}) {
  const model = BalanceModel.instance;
  if (!(await model.getUserBalance())) return;
  if (forceShowDialog && model.convertedBalanceAmount < lowBudget) return showLowBudgetDialog();
  if (model.canShowLowBudgetDialog()) {
    model.isLowBudgetDialogShown = true;
    showLowBudgetDialog();
  }
  model.updateLastBudgetAmount();
}
