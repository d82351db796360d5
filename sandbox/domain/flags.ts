/*
 * Keeps one set of named texts for each world, lets a command change them and tells listeners
 * which one changed. Values stay texts even for numbers and switches, so whoever reads them has to
 * parse them.
 */
import { command, news, stateReport, worldState } from "../core";

/** The remote configuration, as raw texts. Everything that a brand has is switched on. */
export const flagsOf = worldState((): Record<string, string> => ({
  appIsUnderMaintenance: "false",
  isAutomaticLoginEnabled: "true",
  useTurnstile: "true",
  androidLotteryEnabled: "true",
  fortuneWheelEnabled: "true",
  fortuneWheelButtonWidgetEnabled: "true",
  isVaticorEnabled: "true",
  isPelvoraPromoEnabled: "true",
  forceUpdate: "false",
  requiredBuildNumberAndroid: "0",
  appAndroidIsAvailableInStore: "false",
  kycMaxFileSizeMB: "15",
  isCashDeskEnabled: "true",
  enableGooglePay: "true",
  enableApplePay: "true",
  isAircashEnabled: "true",
  isAbonEnabled: "true",
  cardMinDeposit: "20",
  cardMaxDeposit: "45000",
  otherMinDeposit: "20",
  otherMaxDeposit: "45000",
  onlineMinWithdrawal: "50",
  onlineMaxWithdrawal: "100000",
  cashMinWithdrawal: "50",
  cashMaxWithdrawal: "100000",
  withdrawalTaxPercent: "3",
}));

/**
 * Carries the flag's name only; the value is read from `flagsOf`.
 */
export const flagChanged = news<string>();

command(
  "flag",
  "Sets a remote value. Only maintenance acts at once; the others at the app's next start.",
  { name: "appIsUnderMaintenance", value: "true" },
  (world, { name, value }) => {
    // A text is stored as it is and anything else as JSON, so 20 becomes "20" and true "true". An
    // unknown name adds a flag.
    flagsOf(world)[name] = typeof value === "string" ? value : JSON.stringify(value);
    // Told after the value is stored, so that a listener reads the new one.
    flagChanged.tell(world, name);
  },
);

stateReport("flags", flagsOf);
