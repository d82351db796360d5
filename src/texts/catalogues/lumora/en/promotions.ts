/*
 * Provides the English wording for bonuses, promotions, freebies, the VIP programme and the casino
 * landing page. Nearly all entries are fixed strings; three are functions that drop a tab name, a
 * day count or a bonus name into a sentence. Those values are inserted as they come, so the caller
 * has to pass them already worded and formatted.
 */
import type { Catalogue } from "../../catalogue";
import type { promotions as ro } from "../ro/promotions";

/**
 * plexeonExpireText and vipPopUpCongratulation end in a space because a value is meant to follow
 * them; trimming it would run the words together. tnlBonusSubtitleBold repeats the end of
 * tnlBonusSubTitle exactly, so reword the two together. The amounts in the landing-page prizes are
 * plain text, with a dot as thousands separator, and do not follow any setting.
 */
export const promotions: Catalogue<typeof ro> = {
  // Bonus history
  myAccountScreenBonusesButtonText: "Bonuses",
  depositScreenCodBonusLabelText: "Bonus code",
  activeBonusHistoryScreenTitle: "Active bonuses",
  closedBonusHistoryScreenTitle: "Finalized bonuses",

  // Bonus-code tab
  bonusScreenBonusCodeHint: "Enter a bonus code",
  bonusScreenBonusCodeConfirm: "Confirm",
  bonusScreenBonusCodeActivated: "Bonus activated successfully",

  // Bonus lists
  bonusHistoryScreenNoBonusInCategory: (tabName) => `No ${tabName} bonuses in this category`,
  bonusHistoryScreenCasino: "Casino",
  bonusHistoryScreenSport: "Sport",
  bonusHistoryScreenFreeSpin: "Free spin",
  bonusHistoryScreenAll: "All",

  // Bonus card: status
  bonusHistoryScreenActive: "Active",
  bonusHistoryScreenFinalized: "Finalized",
  bonusHistoryScreenCanceled: "Canceled",
  bonusHistoryScreenExpired: "Expired",
  // The sentence does not choose between singular and plural; the caller does, by passing one of
  // the two entries below. A count of 1 with day gives "Expires in 1 day", and 3 with days gives
  // "Expires in 3 days". A count of 0 also takes days in English.
  bonusHistoryScreenExpiresInDays: (count, dayWord) => `Expires in ${count} ${dayWord}`,
  day: "day",
  days: "days",

  // Bonus card: amounts and actions
  bonusHistoryScreenBonusAmount: "Bonus amount",
  bonusHistoryScreenBonusAwarded: "Awarded bonus",
  bonusHistoryScreenAmountGained: "Redeemed amount",
  bonusHistoryScreenWageringRequirement: "Wagering requirement",
  bonusHistoryScreenWager: "Wager",
  bonusHistoryScreenCancelBonus: "Cancel bonus",
  // The word "bonus" is already part of the question, so bonusName should come without it:
  // "Welcome" gives "cancel the Welcome bonus?".
  bonusHistoryScreenCancelBonusConfirmation: (bonusName) => `Do you really want to cancel the ${bonusName} bonus?`,

  // Bonuses on offer for opt-in
  availableBonusesScreenNoBonusesText: "There are no available bonuses",
  depositScreenAvailableActiveBonusesText: "Active bonuses",
  availableBonusesScreenDescriptionText: "Choose one of the listed bonuses below, and enjoy the true entertainment!",
  depositScreenBonusItemMinAmountLabel: "Minimum deposit:",

  // Welcome-bonus pop-up
  welcomeBonusPopUpHeaderText: "Choose a bonus",
  welcomeBonusPopupClaimButtonText: "I want the bonus",
  welcomeBonusPopupCancelButtonText: "I don't want the bonus",
  welcomeBonusPopUpSuccessText: "Bonus claimed successfully!",
  welcomeBonusPopUpClaimErrorText: "Something went wrong.",
  welcomeBonusPopUpClaimErrorButtonText: "Continue",

  // Freebie claim
  promoDetailsScreenFreebieDialogAcceptButtonText: "Accept",
  promoDetailsScreenFreebieDialogDeclineButtonText: "Decline",
  claimErrorDialogText: "Something went wrong during claiming.",
  claimErrorDialogContinueButton: "Continue",

  // Promotions list
  promoCategoryAllHeadlineText: "All promotions",
  noPromoFoundInCategoryText: "No promos found in this category.",
  bonusesHeaderText: "Available bonuses",
  freebiesHeaderText: "Freebies",

  // Promotion details and terms
  promotionScreenTitle: "Promotion Screen",
  promotionScreenTermsAndConditionsLink: "See terms and conditions",
  termsAndConditionsScreenAppBarTitleText: "Terms and Conditions",
  mainScreenDrawerTOCText: "Terms And Conditions",

  // Expiry countdown
  plexeonExpireText: "Expires in ",
  countdownTimerDays: "d",
  countdownTimerHours: "h",
  countdownTimerMinutes: "m",

  // Contact page
  helpScreenFooterText:
    "We are here for you. Regardless of your choice, we guarantee an efficient and friendly communication experience.",

  // VIP
  vipLevelsText: "VIP Levels",
  vipAbout: "About VIP",
  vipPopUpCongratulationHeader: "Congratulations!",
  vipPopUpCongratulation: "You have reached the VIP rank of ",

  // Casino bonus landing page (TNL)
  bonusCasinoTitle: "free spins",
  tnlBonusSubTitle: "Enter the game without deposit!",
  tnlBonusSubtitleBold: "without deposit!",
  tnlBonusPrize1Title: "3.500 LEI + 300\nFREE SPINS",
  tnlBonusPrize1Condition: "For the first 3 deposit",
  tnlBonusPrize2Title: "INSTANT\nWITHDRAWALS",
  tnlBonusPrize2Condition: "Up to 2.000 Lei for all\ncash withdrawals",
  bonusScreenRegisterButtonLabel: "Open account",
};
