import type { PreWithdrawalBonus } from "#/features/rewards/bonuses";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import css from "./bonus-loss-warning.module.css";

type Bonuses = readonly PreWithdrawalBonus[];

const PreWithdrawalBonusesWarningDialogWidget = ({ bonuses }: { bonuses: Bonuses }) => (
  <ul class={css.bonuses}>
    {bonuses.map((bonus) => (
      <li key={bonus}>{bonus.friendlyName}</li>
    ))}
  </ul>
);

/** Whether the player accepts losing these bonuses. The dialog's main button keeps them; its second goes on. */
export async function confirmBonusLoss(bonuses: Bonuses) {
  if (bonuses.length === 0) return true;
  const texts = LumoraLocale.current;
  const key = "preWithdrawalBonusListIsNotEmptyDialogButtonKey";
  const keepsBonuses = await showCustomDialog(key, texts.withdrawalScreenPreWithdrawalWarningText, "confirmation", {
    animation: "29_cactus_warning",
    messageColor: "var(--text-soft)",
    customContent: <PreWithdrawalBonusesWarningDialogWidget bonuses={bonuses} />,
    continueButtonText: texts.cancelWithdrawalWithActiveBonusText.toUpperCase(),
    cancelButtonText: texts.confirmWithdrawalWithActiveBonusText.toUpperCase(),
  });
  return keepsBonuses === false;
}
