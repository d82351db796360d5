/*
 * Holds the dialogs that follow a spin, or take its place when no chance is left or the
 * registration is still in progress. They keep no state of their own: reward, spin details and
 * chances come from the one wheel model, which must be filled before they open. Their buttons
 * close the dialog or leave the wheel through the functions of `leave-wheel`. Texts come in the
 * wheel's language, and brand checks choose pictures, labels and targets.
 */
import { Brand, byBrand } from "#/config";
import { type Closable, useBack } from "#/navigation";
import { AnimatedPicture, TextWithCustomSegments } from "#/ui";
import { CustomButton } from "../look/custom-button";
import { WheelAnimation } from "../look/wheel-animation";
import { wheelPicture } from "../look/wheel-pictures";
import { amountForNextChance, descriptionOf, wheelTexts } from "../look/wheel-texts";
import { WheelOfFortuneModel } from "../spin/wheel-of-fortune-model";
import { goToMainScreen, navigateTo, openDeposit } from "./leave-wheel";
import { jackpotAmount } from "./prize-rules";
import css from "./results.module.css";
import { WheelDialog } from "./wheel-dialog";

/**
 * A function and not a constant, so the card is read at each render or press, not once when the
 * module loads.
 */
const winningCard = () => WheelOfFortuneModel.instance.rewardData.value.winningPrizeCard;
/**
 * The greater of what the next chance needs and the smallest possible deposit: a need of 12 with a
 * minimum of 20 names 20.
 */
const amountToDeposit = () => amountForNextChance(WheelOfFortuneModel.instance.spinDetails.value);

/** Corbello's chances are earned by cash, paid in at an agency. */
const earnChance = () => (Brand.fromEnvironment().is("CRB") ? navigateTo("agency") : openDeposit());

/**
 * The default suits texts that stress the word CASH; a text with another phrase to stress must
 * pass it in `bold`.
 */
const Message = ({ text, bold = "CASH" }: { text: string; bold?: string }) => (
  <TextWithCustomSegments text={text} segments={[bold]} class={css.message} segmentClass={css.bold} />
);

/**
 * Has no button in its content, so the close tap is what leads on to the casino.
 */
export const JackpotDialog = () => (
  <WheelDialog testId="luckyWheelJackpotDialog" onClosedTap={() => navigateTo("casino")}>
    <WheelAnimation kind="coins" />
    <WheelAnimation kind="confetti" />
    <div class={css.jackpot}>
      <h2>JACKPOT!</h2>
      <p>{wheelTexts().luckyWheelJackpotText}</p>
      <strong>{jackpotAmount(winningCard())} lei</strong>
    </div>
  </WheelDialog>
);

/** What follows a loss: another spin, a deposit for one, or tomorrow. */
function afterLoss(close: () => void) {
  const [texts, brand] = [wheelTexts(), Brand.fromEnvironment()];
  // Checked before the brand, because a remaining chance needs no deposit: the action only closes
  // the dialog and does not navigate away from the wheel.
  if (WheelOfFortuneModel.instance.hasChance) {
    const label = texts.luckyWheelUnluckyDialogButtonText.toUpperCase();
    return { text: texts.luckyWheelUnluckyDialogText, label, action: () => close() };
  }
  // Chances cannot be bought here, so no amount is named and the button leaves for the casino.
  if (brand.is("TNL")) {
    const label = texts.luckyWheelUnluckyDialogComeBackLaterButtonText;
    return { text: texts.luckyWheelNoAvailableChancesText, label, action: () => navigateTo("casino") };
  }
  return {
    text: texts.luckyWheelUnluckyDialogTextNoMoreSpinChance(brand.cageCode, amountToDeposit()),
    label: byBrand({
      CRB: texts.luckyWheelFindAgenciesButtonText,
      other: texts.luckyWheelDepositNowButtonText.toUpperCase(),
    }),
    action: earnChance,
  };
}

/**
 * `afterLoss` runs at render, so text, label and action are chosen together from the same state of
 * the model.
 */
export function UnluckyDialog({ close }: Closable) {
  const [texts, brand] = [wheelTexts(), Brand.fromEnvironment()];
  const { text, label, action } = afterLoss(close);
  return (
    <WheelDialog testId="luckyWheelUnluckyDialog">
      {brand.is("TNL") ? (
        <img src={wheelPicture("unlucky_dialog_image")} alt="" class={css.picture} />
      ) : (
        <AnimatedPicture name="36_treasure_chest_empty" class={css.sign} />
      )}
      <h2 class={css.title}>{texts.luckyWheelUnluckyDialogTitleText}</h2>
      <Message text={text} />
      {brand.is("MRL") ? (
        <CustomButton look="raised" label={texts.luckyWheelPlayNowButtonText.toUpperCase()} onPressed={action} />
      ) : (
        <CustomButton label={label} onPressed={action} />
      )}
    </WheelDialog>
  );
}

/**
 * Shares `earnChance` and the amount with the last case of `afterLoss`; a change to how a chance
 * is earned reaches both dialogs.
 */
export function NoMoreSpinChanceDialog() {
  const texts = wheelTexts();
  const label = byBrand({ CRB: texts.luckyWheelFindAgenciesButtonText, other: texts.luckyWheelDepositNowButtonText });
  return (
    <WheelDialog testId="luckyWheelNoMoreSpinChanceDialog">
      <img src={wheelPicture("no_spin_icon")} alt="" class={css.picture} />
      <h2 class={css.title}>{texts.luckyWheelNoMoreSpinChanceDialogTitleText}</h2>
      <Message text={texts.luckyWheelNoMoreSpinChanceDialogText(Brand.fromEnvironment().cageCode, amountToDeposit())} />
      <CustomButton label={label} onPressed={earnChance} />
    </WheelDialog>
  );
}

/** Pelvora's special bonus. */
export const WinnerDialog = () => (
  <WheelDialog testId="luckyWheelWinnerDialog">
    <AnimatedPicture name="37_treasure_chest_opened" class={css.sign} />
    <h2 class={css.title}>{wheelTexts().luckyWheelSpecialBonusTitle}</h2>
    <p class={css.message}>{descriptionOf(winningCard())}</p>
    <CustomButton
      label={wheelTexts().luckyWheelPlayNowButtonText.toUpperCase()}
      onPressed={() => navigateTo("casino", winningCard().externalGameId)}
    />
  </WheelDialog>
);

export function RegisterInProgressDialog() {
  const [texts, { cageCode }] = [wheelTexts(), Brand.fromEnvironment()];
  // Back does what the close tap and the button do, so these ways out all end on the main screen,
  // which is sport for one brand and the casino for the others.
  useBack(() => {
    goToMainScreen();
    return true;
  });
  return (
    <WheelDialog testId="luckyWheelRegisterInProgressDialog" onClosedTap={goToMainScreen}>
      <AnimatedPicture name="24_identity_validation" class={css.sign} />
      <h2 class={css.title}>{texts.luckyWheelRegisterInProgressTitleText}</h2>
      <div class={css.prose}>
        <Message
          text={texts.luckyWheelRegisterInProgressText(cageCode)}
          bold={texts.luckyWheelRegisterInProgressBoldText(cageCode)}
        />
      </div>
      <CustomButton
        label={texts.luckyWheelRegisterInProgressButtonText(cageCode).toUpperCase()}
        onPressed={goToMainScreen}
      />
    </WheelDialog>
  );
}
