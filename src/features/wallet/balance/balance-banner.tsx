import { useEffect, useRef } from "preact/hooks";
import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, classes, CustomElevationButton, SvgIcon } from "#/ui";
import { PendingWithdrawalsModel } from "../pending/pending-withdrawals-model";
import css from "./balance-banner.module.css";
import { BalanceDetailsWidget } from "./balance-details-widget";

interface Props {
  isHidden: boolean;
  /** Asks the host to set `isHidden`. */
  onClose: () => void;
  onDeposit: () => void;
}

const depositDelay = 300;
const swipeDistance = 24;

/** Drops from the app bar over the darkened screen. */
export default function BalanceBanner({ isHidden, onClose, onDeposit }: Props) {
  const brand = Brand.fromEnvironment();
  const isPlain = brand.is("CRB", "TNL");
  const texts = LumoraLocale.current;
  const touchStart = useRef(0);
  useEffect(() => void PendingWithdrawalsModel.instance.getPendingWithdrawals(), []);

  function deposit() {
    onClose();
    setTimeout(onDeposit, depositDelay);
  }
  const fingerAt = (event: TouchEvent) => event.changedTouches[0]?.clientY ?? 0;

  return (
    <div
      class={classes(css.layer, isHidden && css.hidden)}
      role="presentation"
      inert={isHidden}
      onClick={(event) => event.target === event.currentTarget && onClose()}
      onTouchStart={(event) => (touchStart.current = fingerAt(event))}
      onTouchEnd={(event) => touchStart.current - fingerAt(event) > swipeDistance && onClose()}
    >
      <section
        class={classes(css.banner, !isPlain && css.pointing, brand.is("PLV") && css.night)}
        data-theme={brand.is("PLV") ? "dark" : undefined}
        data-testid="balanceBanner"
      >
        <div class={css.content}>
          {UserModel.instance.playerId.value ? <BalanceDetailsWidget /> : <CenteredSpinner />}
          <CustomElevationButton testId="balanceBannerElevationButton" onPressed={deposit}>
            {isPlain ? texts.balanceBannerButtonText2.toUpperCase() : texts.balanceBannerButtonText}
          </CustomElevationButton>
          <button type="button" class={css.link} onClick={() => void openRoute("balanceDetailsRoute")}>
            {isPlain ? texts.balanceDetailsViewBalanceDetails2 : texts.balanceDetailsViewBalanceDetails}
            <SvgIcon name="ui/chevron_right" size={16} />
          </button>
        </div>
      </section>
    </div>
  );
}
