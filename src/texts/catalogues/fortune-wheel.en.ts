/*
 * Supplies the English wording for a daily prize wheel: the floating button, the wheel screen, the
 * reasons a spin is refused, the history and the dialogs. Fixed wording is a plain string, while
 * wording that depends on a value is a function that builds its string on every call and keeps no
 * state. Functions that receive cageCode hand it to select with a table of variants, and some
 * splice the chosen piece into a longer sentence. Parameter types come from the Romanian
 * catalogue, which is imported as a type.
 */
import { select, type Catalogue } from "./catalogue";
import type ro from "./fortune-wheel.ro";

/**
 * This annotation gives the arrow functions below their parameter types, which is why none are
 * written here; a signature change therefore starts in ro. The `import type` is erased at run
 * time, so that import does not load the Romanian texts.
 */
const en: Catalogue<typeof ro> = {
  // Floating button
  luckyWheelButtonWidgetLoggedOutText: "SPIN NOW!",
  // The caller picks the noun, since no plural rule runs here: 1 with the singular entry gives
  // "You have 1 CHANCE", 3 with the plural entry gives "You have 3 CHANCES".
  luckyWheelButtonWidgetEligibleText: (count, chanceWord) => `You have ${count} ${chanceWord}`,
  luckyWheelButtonWidgetChanceSingular: "CHANCE",
  luckyWheelButtonWidgetChancesPlural: "CHANCES",
  // The currency is part of the sentence, so amount has to come without it: "50" gives "Deposit 50
  // lei", and Text2 finishes the phrase.
  luckyWheelButtonWidgetEligibleNoChanceText1: (amount) => `Deposit ${amount} lei`,
  luckyWheelButtonWidgetEligibleNoChanceText2: "for an EXTRA spin",
  luckyWheelButtonWidgetNotEligible7DaysText1: "Deposit and spin",
  luckyWheelButtonWidgetNotEligible7DaysText2: "FREE for 7 days",

  // Wheel screen
  luckyWheelTitleText: "Wheel of Fortune",
  // The `other` variant is one space, not an empty string, so a truthiness test on it still
  // passes.
  luckyWheelSpinDailyText: (cageCode) =>
    select(cageCode, {
      CRB: "Spin every day and you can win VELTO PRIZES!",
      MRL: "Învârte roata zi de zi și poți câștiga SUPER PREMII!",
      PLV: "Spin every day and win the best rewards!",
      TNL: "Spin every day for free and you can win VELTO PRIZES!",
      other: " ",
    }),
  luckyWheelSpinTheWheelButtonText: (cageCode) =>
    select(cageCode, { CRB: "SPIN NOW", TNL: "SPIN NOW", other: "SPIN THE WHEEL" }),
  luckyWheelSpinLaterButtonText: "Spin later",
  luckyWheelAvailableChancesText: "Chances available",
  luckyWheelOneAvailableChanceText: "1 Chance available",
  luckyWheelNoAvailableChancesTitle: "You've used your daily chance.",
  luckyWheelNoAvailableChancesText: "The Wheel resets tomorrow!",
  // No space stands around the inserted piece, so the variants bring their own: "50" reads
  // "Deposit 50 lei CASH to win" for CRB and "Deposit 50 lei to win" for `other`. Trimming a
  // variant would glue the words together. The Bold entry below repeats "an extra chance" word for
  // word, so reword both together.
  luckyWheelWinSpinChanceByDepositText: (cageCode, amount) =>
    `Deposit ${amount} lei${select(cageCode, { CRB: " CASH ", other: " " })}to win an extra chance!`,
  luckyWheelWinSpinChanceByDepositExtraChanceBold: "an extra chance",

  // Why the player may not spin
  luckyWheelEligibilityNoDepositInTheLast7Days: (cageCode) =>
    select(cageCode, {
      PLV: "To spin the Wheel of Fortune, you need to have cumulative deposits of 100 lei or more.",
      other: "To spin the Wheel of Fortune you need to have at least one deposit made in the last 7 days!",
    }),
  // Takes no argument, which TypeScript accepts where the Romanian function declares cageCode. The
  // sentence equals the PLV variant above, so a new threshold in place of 100 lei has to be
  // written in both.
  luckyWheelEligibilityNoDepositLimitReachedInTheLast7Days: () =>
    "To spin the Wheel of Fortune, you need to have cumulative deposits of 100 lei or more.",
  luckyWheelEligibilityReasonKycFailed: (cageCode) =>
    select(cageCode, {
      PLV: "Spin the Wheel of Fortune once you validated your account.",
      other: "You can spin the Wheel of Fortune only after you validate your account.",
    }),
  luckyWheelEligibilityReasonPhoneNotVerified: (cageCode) =>
    select(cageCode, {
      PLV: "To spin the Wheel of Fortune, you need to validate your phone number.",
      other: "You can spin the Wheel of Fortune only after you verify your phone number.",
    }),
  luckyWheelEligibilityReasonHasUnclaimedReward: "You have an unclaimed reward.",
  luckyWheelEligibilityReasonSpunToday: "You have already spun today.",
  luckyWheelEligibilityReasonNoChanceAvailable: "0 CHANCES AVAILABLE",
  luckyWheelEligibilityReasonBonusAbuser:
    "You are not eligible for this promotion. For more details, please contact Customer Support.",
  luckyWheelEligibilityReasonUnknownError: "Something went wrong, please try again later.",
  // The number is fixed when the function is called, so a running countdown needs a fresh call for
  // each new value.
  luckyWheelEligibilitySpinInProgress: (seconds) =>
    `Spin in progress! Please wait ${seconds} seconds for the next spin.`,
  luckyWheelServerErrorMessage: "There was an error while connecting to the server. Please try again later.",

  // Spin history
  luckyWheelWinningHistoryText: "Winning history",
  luckyWheelEmptyHistoryText: "No spin history in the past 2 days",

  // Winner, jackpot and treasure chest dialogs
  luckyWheelCongratulationsText: "Congratulations! You won",
  luckyWheelAtGame: "at",
  luckyWheelSpecialBonusTitle: "Congratulations!",
  luckyWheelJackpotText: "Congratulations! You did it!\nYou hit the big Jackpot of:",
  luckyWheelTreasureChestDialogText1: "Open a chest",
  luckyWheelTreasureChestDialogText2: "and see what luck brings you!",
  luckyWheelPlayNowButtonText: "Play now",

  // Unlucky and no-more-spins dialogs
  luckyWheelUnluckyDialogTitleText: "You weren't lucky today...",
  luckyWheelUnluckyDialogText: "But don't worry, because you can spin the Wheel of Fortune again right now!",
  // The variant also supplies the space before "more": CRB with "20" gives "deposit 20 lei CASH
  // more and instantly win".
  luckyWheelUnluckyDialogTextNoMoreSpinChance: (cageCode, amount) =>
    `Come back tomorrow or deposit ${amount} lei${select(cageCode, { CRB: " CASH ", other: " " })}more and instantly win an extra spin!`,
  luckyWheelUnluckyDialogButtonText: "Spin now",
  luckyWheelUnluckyDialogComeBackLaterButtonText: "Come back tomorrow",
  luckyWheelDepositNowButtonText: "Deposit now",
  luckyWheelFindAgenciesButtonText: "Find your agency",
  luckyWheelNoMoreSpinChanceDialogTitleText: "You played your chance today!",
  luckyWheelNoMoreSpinChanceDialogText: (cageCode, amount) =>
    `Deposit now ${amount} lei${select(cageCode, { CRB: " CASH ", other: " " })}to win an extra spin or come back tomorrow and spin for free the Wheel of Fortune!`,

  // Registration in progress
  luckyWheelRegisterInProgressTitleText: "Come back in 60 minutes!",
  // The \n\n puts a blank line inside the string, which HTML collapses to a space unless the
  // styling preserves line breaks.
  luckyWheelRegisterInProgressText: (cageCode) =>
    select(cageCode, {
      PLV: "You'll be able to spin the Wheel of Fortune after your data has been processed.\n\nIn the meantime, make sure your phone number and account are verified.",
      other:
        "You will be able to spin the Wheel of Fortune after your data is processed.\n\nUntil then, make sure you've validated your account and phone number.",
    }),
  // Both variants are exact excerpts of the variant with the same key in
  // luckyWheelRegisterInProgressText. Locating the excerpt there works only while the two entries
  // are edited together.
  luckyWheelRegisterInProgressBoldText: (cageCode) =>
    select(cageCode, {
      PLV: "your phone number and account are verified",
      other: "validated your account and phone number",
    }),
  luckyWheelRegisterInProgressButtonText: (cageCode) =>
    select(cageCode, { PLV: "To the sport", other: "To the casino" }),

  // Not on any screen
  luckyWheelEligibilityPending: "Client registration processing is in progress! Please come back later!",
  luckyWheelNewLabel: "NEW",
  luckyWheelNotEligibleForSpinText: "You are not elligible for spin",
  luckyWheelRefreshTheWheelButtonText: "RELOAD THE WHEEL",
  luckyWheelSliceBonusCash: "BONUS CASH",
  luckyWheelSliceBonusCasino: "BONUS CASINO",
  luckyWheelSliceBonusSport: "BONUS SPORT",
  luckyWheelSliceFreeSpins: "FREE SPINS",
  luckyWheelSliceJackpot: "Jackpot",
  luckyWheelSliceLoss: "LOSS",
};

export default en;
