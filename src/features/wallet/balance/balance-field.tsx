import { useState } from "preact/hooks";
import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, ShimmerLoadingWidget, SvgIcon } from "#/ui";
import css from "./balance-field.module.css";
import { BalanceModel } from "./balance-model";

interface Props {
  isBannerOpen: boolean;
  showDepositButton: boolean;
  /** Opens or closes the banner. */
  onTap: () => void;
}

/** The balance in an app bar. */
export function BalanceField({ isBannerOpen, showDepositButton, onTap }: Props) {
  const { isBalanceLoaded, userBalance } = BalanceModel.instance;
  const [isBalanceHidden, setBalanceHidden] = useState(false);
  const texts = LumoraLocale.current;

  function openQuickDeposit() {
    if (isBannerOpen) onTap();
    void openRoute("quickDepositRoute");
  }

  return (
    <ShimmerLoadingWidget isLoading={!isBalanceLoaded.value} class={css.waiting}>
      <div class={css.field} data-testid="balanceField">
        <button
          type="button"
          class={classes(css.eye, "tap")}
          aria-label={isBalanceHidden ? texts.mainAppBarShowBalance : texts.mainAppBarHideBalance}
          data-testid="balanceFieldEyeButton"
          onClick={() => setBalanceHidden(!isBalanceHidden)}
        >
          <SvgIcon name={isBalanceHidden ? "ui/eye" : "ui/eye_off"} size={20} />
        </button>
        <button
          type="button"
          class={classes(css.amount, "tap")}
          aria-expanded={isBannerOpen}
          data-testid="balanceFieldAmount"
          onClick={onTap}
        >
          <span class="cut">{isBalanceHidden ? texts.mainAppBarShowBalance : userBalance.value.total}</span>{" "}
          {!isBalanceHidden && <span>{texts.currency}</span>}
          <SvgIcon name={isBannerOpen ? "ui/chevron_up" : "ui/chevron_down"} size={16} />
        </button>
        {showDepositButton && (
          <button
            type="button"
            class={classes(css.add, "tap")}
            aria-label={texts.balanceBannerButtonText}
            data-testid="balanceFieldDepositButton"
            onClick={openQuickDeposit}
          >
            <SvgIcon name="ui/plus" size={20} />
          </button>
        )}
      </div>
    </ShimmerLoadingWidget>
  );
}
