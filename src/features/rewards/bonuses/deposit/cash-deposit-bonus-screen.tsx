/*
 * Lets the player pick a bonus for a cash deposit and join it. The screen loads the lists through
 * `DepositBonusModel`, the rows toggle the choice there, and the button in the footer claims it.
 * The model holds the choice and the lists, while the screen holds only whether a claim is
 * running.
 */
import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { useLoad } from "#/core";
import { type Closable, NavigatorService } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import {
  CenteredSpinner,
  CustomElevationButton,
  ErrorState,
  IconButton,
  LumoraAppBar,
  NoDataPlaceholder,
  ResponsiveColumn,
  SvgIcon,
} from "#/ui";
import { ActiveBonusItemWidget, DepositBonusItemWidget } from "./bonus-cards";
import css from "./cash-deposit-bonus-screen.module.css";
import { DepositBonusModel } from "./deposit-bonus-model";
import { showOngoingBonusDialog } from "./ongoing-bonus-dialog";
import { SelectableBonusItem } from "./selectable-bonus-item";

/** `onRetry` is given when the lists could not be loaded in full. */
function BonusListWidget({ onRetry }: { onRetry?: () => unknown }) {
  const model = DepositBonusModel.instance;
  // Reading `value` while rendering subscribes the list, so a toggle or a reload redraws it.
  const [active, offers] = [model.activeBonuses.value, model.offers.value];
  const texts = LumoraLocale.current;
  // Only an empty list needs an explanation: an error with a retry if the load was incomplete,
  // else a plain message. After a partial load, the bonuses that did arrive are shown without an
  // error.
  if (active.length + offers.length === 0)
    return onRetry ? (
      <ErrorState onRetry={onRetry} />
    ) : (
      <NoDataPlaceholder message={texts.availableBonusesScreenNoBonusesText} />
    );
  return (
    <div class={css.list}>
      {active.length > 0 && <h3>{texts.depositScreenAvailableActiveBonusesText}</h3>}
      {active.map((item, at) => (
        <ActiveBonusItemWidget key={at} item={item} />
      ))}
      {offers.some(({ item }) => !item.availableOptInBonus) && <p>{texts.availableBonusesScreenDescriptionText}</p>}
      {offers.map((offer) => (
        <DepositBonusItemWidget
          key={SelectableBonusItem.key(offer.item)}
          {...offer}
          onTap={() => model.toggle(offer.item)}
        />
      ))}
    </div>
  );
}

/**
 * The loading state lives in the screen, because the footer with this button is removed while a
 * claim runs.
 */
function ClaimBonusButton({
  onStartLoading,
  onDone,
  close,
}: Closable & Record<"onStartLoading" | "onDone", () => void>) {
  async function claim() {
    const model = DepositBonusModel.instance;
    // Without a choice there is nothing to join, so the button just closes the screen.
    if (!model.selectedBonus.peek()) return close();
    const hasOngoingBonus = model.activeBonuses.peek().length > 0;
    // Joining gives up the active bonuses, so the player is asked first if there are any.
    // Undefined leaves the choice as it is, false drops it without joining, and true goes on to
    // the claim.
    const isWanted =
      !hasOngoingBonus || (await showOngoingBonusDialog("depositScreenOngoingDepositBonusDialogButtonKey"));
    if (isWanted === undefined) return;
    if (isWanted) {
      onStartLoading();
      await model.optInSelectedBonus();
    }
    // Also reached when joining failed, so the choice is cleared then too; the model has told the
    // failure by itself.
    onDone();
  }
  return (
    <CustomElevationButton testId="bonusScreenButton" onPressed={claim}>
      {LumoraLocale.current.availableBonusesScreenContinueButtonText}
    </CustomElevationButton>
  );
}

const goHome = () => NavigatorService.instance.showHome();

/** Opts the player into a bonus before they pay in at an agency. */
export default function CashDepositBonusScreen({ close }: Closable) {
  const model = DepositBonusModel.instance;
  // No method is passed, so bonuses of all payment methods are listed. The value is false when
  // some part could not be loaded, which is why `ready` alone does not rule out a retry.
  const [state, reload] = useLoad(() => model.getDepositAndAvailableBonusesForOptin());
  const [isClaiming, setClaiming] = useState(false);
  // The model outlives the screen, so a choice made on another deposit screen is dropped on entry.
  useEffect(() => model.clearSelectedBonuses(), [model]);
  const texts = LumoraLocale.current;
  // A claim reloads the lists, so they stay hidden along with the footer until it ends.
  const isLoading = state.status === "loading" || isClaiming;

  function endClaim() {
    model.clearSelectedBonuses();
    setClaiming(false);
  }

  const footer = (
    <ResponsiveColumn class={css.footer}>
      <p class={css.note}>
        <SvgIcon name="ui/info" size={20} />
        {texts.cashDepositMoreInformationText(Brand.fromEnvironment().displayName)}
      </p>
      <ClaimBonusButton close={close} onStartLoading={() => setClaiming(true)} onDone={endClaim} />
    </ResponsiveColumn>
  );
  return (
    <LumoraAppBar
      screenName="cashDepositBonusScreen"
      title={texts.cashDepositBonusScreenTitle}
      onWillPop={goHome}
      actions={
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          testId="cashDepositBonusScreenAppBarCloseButton"
          onPressed={goHome}
        />
      }
      footer={!isLoading && footer}
    >
      {isLoading ? (
        <CenteredSpinner />
      ) : (
        <ResponsiveColumn class={css.content}>
          <h2 class={css.header}>
            <SvgIcon name="icons/deposit" />
            {texts.cashDepositBonusScreenHeaderText}
          </h2>
          <BonusListWidget onRetry={state.status === "ready" && state.value ? undefined : reload} />
        </ResponsiveColumn>
      )}
    </LumoraAppBar>
  );
}
