import { useState } from "preact/hooks";
import { launchLinkedGame } from "#/features/casino";
import { NavigatorService } from "#/navigation";
import { showPlatformFailure } from "#/session";
import { LumoraLocale } from "#/texts";
import { classes, CustomElevationButton, showCustomDialog, SvgIcon, TextButton } from "#/ui";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import type { BonusHistoryItem } from "../records/bonus-history";
import css from "./bonus-card.module.css";
import {
  bonusInfoByType,
  bonusStatusLabel,
  hasRunItsCourse,
  isInGoodStanding,
  isRunning,
  wageredShare,
} from "./bonus-texts";
import { WageringRing } from "./wagering-ring";

interface Props {
  bonus: BonusHistoryItem;
  /** Runs after a cancellation was sent, whatever the platform made of it. */
  onCancelled: () => void;
}

function StateGraphic({ bonus }: Pick<Props, "bonus">) {
  if (hasRunItsCourse(bonus)) return <SvgIcon name="ui/check_circle_outline" size={50} color="var(--success)" />;
  if (!isRunning(bonus)) return <SvgIcon name="ui/cancel_outline" size={50} color="var(--main)" />;
  const share = wageredShare(bonus);
  return (
    <WageringRing share={share} radius={40}>
      <span class={css.progress}>
        <b>{(share * 100).toFixed(2)} %</b>
        {LumoraLocale.current.bonusHistoryScreenWager.toUpperCase()}
      </span>
    </WageringRing>
  );
}

function Actions({ bonus, onCancelled }: Props) {
  const [isCancelling, setCancelling] = useState(false);
  const texts = LumoraLocale.current;

  async function cancel() {
    const question = texts.bonusHistoryScreenCancelBonusConfirmation(bonus.bonusFriendlyName);
    const look = { title: texts.bonusHistoryScreenCancelBonus, animation: "01_money_bag" };
    if (!(await showCustomDialog("bonusCardCancelBonusDialogButtonKey", question, "confirmation", look))) return;
    setCancelling(true);
    await BonusRestApiDataProvider.instance.declineBonus(bonus.playerBonusId).catch(showPlatformFailure);
    onCancelled();
  }

  function play() {
    NavigatorService.instance.showHome({ selectedPage: "casino" });
    return launchLinkedGame({ externalGameId: bonus.gameId });
  }

  return (
    <div class={css.actions}>
      {bonus.gameId && (
        <CustomElevationButton size="medium" isEnabled={!isCancelling} onPressed={play}>
          {texts.mainScreenGameItemPlayNowButtonText}
        </CustomElevationButton>
      )}
      <TextButton isBusy={isCancelling} onPressed={cancel}>
        {texts.bonusHistoryScreenCancelBonus}
      </TextButton>
    </div>
  );
}

/** A running or a closed bonus. */
export function BonusCard({ bonus, onCancelled }: Props) {
  return (
    <article class={css.card} aria-label={bonus.bonusFriendlyName}>
      <p class={classes(css.status, isInGoodStanding(bonus) && css.good)}>{bonusStatusLabel(bonus)}</p>
      <div class={css.head}>
        <StateGraphic bonus={bonus} />
        <h4>{bonus.bonusFriendlyName}</h4>
      </div>
      <dl class={css.amounts}>
        {bonusInfoByType(bonus).map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      {isRunning(bonus) && <Actions bonus={bonus} onCancelled={onCancelled} />}
    </article>
  );
}
