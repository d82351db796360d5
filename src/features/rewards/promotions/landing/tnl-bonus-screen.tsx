/*
 * Shows the casino bonus page, whose texts come from the app's language, with a button to register
 * and a link to the terms. The terms are not loaded with the page: their dialog fetches them when
 * it is opened. The register button decides by who is there at the moment of the press.
 */
import { useLoad } from "#/core";
import { PlexeonStaticPageModel } from "#/features/content";
import { NavigatorService, openRoute } from "#/navigation";
import { isLandscape, isPhone } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  classes,
  CustomElevationButton,
  DialogBuilder,
  DialogManager,
  EmptyPlaceHolderWidget,
  Html,
  LoadedView,
  LumoraAppBar,
  SvgIcon,
  TextWithCustomSegments,
} from "#/ui";
import { BonusInfoCardWidget } from "./bonus-info-card-widget";
import css from "./landing.module.css";
import reels from "./pictures/reels.svg";

/**
 * The load starts when the dialog is mounted, and reload is handed to LoadedView as its retry. A
 * load that succeeds with empty content shows the placeholder instead of a blank dialog.
 */
function TermsDialog() {
  const [state, reload] = useLoad(() => PlexeonStaticPageModel.instance.fetchStaticPageContent("bonusCasino"));
  return (
    <DialogBuilder>
      <div class={css.terms}>
        <h2>{LumoraLocale.current.mainScreenDrawerTOCText}</h2>
        <LoadedView state={state} onRetry={reload}>
          {(html) => (html ? <Html html={html} /> : <EmptyPlaceHolderWidget />)}
        </LoadedView>
      </div>
    </DialogBuilder>
  );
}

/**
 * Only a guest can register, so anyone else is led to the casino page. The peek takes the
 * visitor's state at the press and subscribes to nothing.
 */
function register() {
  if (UserModel.instance.visitor.peek() === "guest") void openRoute("registerRoute");
  else NavigatorService.instance.showHome({ selectedPage: "casino" });
}

export default function TNLBonusScreen() {
  const texts = LumoraLocale.current;
  // The picture's share of the window's width: a phone gives 100vw, a larger screen about 33vw in
  // landscape and 50vw in portrait. The min() in the style below keeps it from growing wider than
  // its container.
  const wallpaperShare = isPhone() ? 1 : isLandscape() ? 1 / 3 : 1 / 2;
  return (
    <LumoraAppBar screenName="BonusCasinoPage" title="">
      <div class={classes(css.page, css.rays)} data-theme="light">
        <h2 class={css.title}>{texts.bonusCasinoTitle.toUpperCase()}</h2>
        <TextWithCustomSegments
          class={css.subtitle}
          text={texts.tnlBonusSubTitle}
          segments={[texts.tnlBonusSubtitleBold]}
        />
        <div class={css.hero} style={{ width: `min(100%, ${wallpaperShare * 100}vw)` }}>
          <img src={reels} alt="" width={400} height={400} class={css.wallpaper} />
          <CustomElevationButton testId="bonus_page_CustomElevationButton" onPressed={register}>
            {texts.bonusScreenRegisterButtonLabel.toUpperCase()}
          </CustomElevationButton>
        </div>
        <button
          type="button"
          class={css.termsLink}
          onClick={() => void DialogManager.show(texts.mainScreenDrawerTOCText, TermsDialog)}
        >
          <SvgIcon name="icons/casino_bonus_tc_icon" size={20} />
          {texts.mainScreenDrawerTOCText}
        </button>
        <div class={css.cards}>
          <BonusInfoCardWidget isOnPlaque title={texts.tnlBonusPrize1Title} text={texts.tnlBonusPrize1Condition} />
          <BonusInfoCardWidget
            isOnPlaque
            title={texts.tnlBonusPrize2Title}
            text={texts.tnlBonusPrize2Condition}
            boldSegments={["2.000 Lei"]}
          />
        </div>
      </div>
    </LumoraAppBar>
  );
}
