/*
 * Gives the remote values typed names and defaults. Each getter looks its key up in the base
 * class's current values when it is read, so a caller that stores the result will not see a later
 * fetch. Before `initialise` has brought any values, the defaults hold.
 */
import { instanceOf } from "#/core";
import { BaseRemoteConfigService } from "./base-remote-config-service";

/** What the operator changes without a release, each with the value that holds when its key is absent. */
export class RemoteConfig extends BaseRemoteConfigService {
  static get instance() {
    return instanceOf(this);
  }

  get isAndroidLotteryEnabled() {
    return this.getBoolean("androidLotteryEnabled");
  }
  get isFortuneWheelButtonWidgetEnabled() {
    return this.getBoolean("fortuneWheelButtonWidgetEnabled");
  }
  /**
   * Only the remote half of the answer: `Brand.isLuckyWheelEnabled` also rules out the brands that
   * have no wheel.
   */
  get isFortuneWheelEnabled() {
    return this.getBoolean("fortuneWheelEnabled");
  }
  get isAutomaticLoginEnabled() {
    return this.getBoolean("isAutomaticLoginEnabled");
  }
  get forceUpdate() {
    return this.getBoolean("forceUpdate");
  }
  get appAndroidIsAvailableInStore() {
    return this.getBoolean("appAndroidIsAvailableInStore");
  }
  get isVaticorEnabled() {
    return this.getBoolean("isVaticorEnabled");
  }
  get isPelvoraPromoEnabled() {
    return this.getBoolean("isPelvoraPromoEnabled");
  }
  get enableGooglePay() {
    return this.getBoolean("enableGooglePay");
  }
  get enableApplePay() {
    return this.getBoolean("enableApplePay");
  }
  get isAircashEnabled() {
    return this.getBoolean("isAircashEnabled");
  }
  get isAbonEnabled() {
    return this.getBoolean("isAbonEnabled");
  }
  /**
   * On unless the operator says otherwise, but a present value other than "true" or "1", in any
   * letter case, turns it off.
   */
  get useTurnstile() {
    return this.getBoolean("useTurnstile", true);
  }
  get isCashDeskEnabled() {
    return this.getBoolean("isCashDeskEnabled", true);
  }
  get fortuneWheelButtonWidgetDisplayTime() {
    return this.getInt("fortuneWheelButtonWidgetDisplayTime", 4);
  }
  get fortuneWheelButtonWidgetDisplayInterval() {
    return this.getInt("fortuneWheelButtonWidgetDisplayInterval", 10);
  }
  get requiredBuildNumberAndroid() {
    return this.getInt("requiredBuildNumberAndroid", 0);
  }
  /**
   * Whole numbers only: a fraction such as "3.5" reads as 0, not as 3.
   */
  get withdrawalTaxPercent() {
    return this.getInt("withdrawalTaxPercent", 3);
  }
  /**
   * The key counts megabytes and the result bytes: when absent, 15 * 1,048,576 = 15,728,640. An
   * unreadable value gives a limit of 0.
   */
  get kycMaxFileSizeInBytes() {
    return this.getInt("kycMaxFileSizeMB", 15) * 1_048_576;
  }
  /**
   * The amounts from here on may have fractions, so "12.5" stays 12.5. The default covers an
   * absent key only; text that is no number gives 0, for a maximum as well as a minimum.
   */
  get cardMinDeposit() {
    return this.getDouble("cardMinDeposit", 20);
  }
  get cardMaxDeposit() {
    return this.getDouble("cardMaxDeposit", 45_000);
  }
  get otherMinDeposit() {
    return this.getDouble("otherMinDeposit", 20);
  }
  get otherMaxDeposit() {
    return this.getDouble("otherMaxDeposit", 45_000);
  }
  get cashMinDeposit() {
    return this.getDouble("cashMinDeposit", 10);
  }
  get onlineMinWithdrawal() {
    return this.getDouble("onlineMinWithdrawal", 50);
  }
  get onlineMaxWithdrawal() {
    return this.getDouble("onlineMaxWithdrawal", 100_000);
  }
  get cashMinWithdrawal() {
    return this.getDouble("cashMinWithdrawal", 50);
  }
  get cashMaxWithdrawal() {
    return this.getDouble("cashMaxWithdrawal", 100_000);
  }
  get cashMaxWithdrawalWithoutApproval() {
    return this.getDouble("cashMaxWithdrawalWithoutApproval", 2000);
  }
  /**
   * Handed on as raw text, and empty when the key is absent, so the caller must cope with both.
   */
  get tombolaConfig() {
    return this.getRemoteConfigStringValue("tombola_config");
  }
}
