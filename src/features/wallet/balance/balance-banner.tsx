import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { openRoute, useIsOnTop } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, classes, CustomElevationButton, panelTheme, SvgIcon } from "#/ui";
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
  const banner = useRef<HTMLElement>(null!);
  // The button that was pressed still has the focus.
  const [opener] = useState(() => document.activeElement);
  const isInFront = useIsOnTop() && !isHidden;
  useEffect(() => void PendingWithdrawalsModel.instance.getPendingWithdrawals(), []);

  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    const hear = (event: KeyboardEvent) => {
      if (event.key === "Escape") onClose();
      if (event.key !== "Tab" || event.shiftKey || document.activeElement !== opener) return;
      event.preventDefault();
      banner.current.querySelector("button")?.focus();
    };
    addEventListener("keydown", hear);
    return () => removeEventListener("keydown", hear);
  });

  useLayoutEffect(() => {
    const isLeft = isHidden && banner.current.contains(document.activeElement);
    if (isLeft && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  }, [isHidden, opener]);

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
        ref={banner}
        class={classes(css.banner, !isPlain && css.pointing, brand.is("PLV") && css.night)}
        data-theme={panelTheme}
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
