// The campaign's wording is fixed, and Romanian in both languages.
import { Brand, RemoteConfig } from "#/config";
import { loadTermsAndConditionWidget } from "#/features/content";
import { lazyView, NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { classes, CustomElevationButton, LumoraAppBar, SvgIcon } from "#/ui";
import { BonusInfoCardWidget } from "./bonus-info-card-widget";
import css from "./landing.module.css";
import olympus from "./pictures/olympus.svg";

/**
 * Made once at module level, so that the component keeps one identity. Made inside the screen, it
 * would be a new type on each render, and Preact would mount it afresh.
 */
const TermsAndConditionWidget = lazyView(loadTermsAndConditionWidget);

/**
 * Pairs of an icon's name under affiliate_landing_page/ and its text. The order counts, as the
 * digit shown is the index plus one, and the icon doubles as the list key, so it must not occur
 * twice.
 */
const steps = [
  ["person", "Deschide-ți cont \nîn 2 minute"],
  ["phone", "Validează \ntelefonul"],
  ["hand_coin", "Depune și \ncâștigă"],
];

/**
 * Shows the casino page of the home screen, with a route to go with it if one is given. Without an
 * argument newRoute is undefined, and only the page is asked for.
 */
const showCasino = (newRoute?: "registerRoute" | "luckyWheelRoute") =>
  NavigatorService.instance.showHome({ selectedPage: "casino", newRoute });

/**
 * One part of the sum in the heading: 100 and 150 spins make its 250. The heading is fixed text
 * and is not computed from these, so the three numbers must be changed together.
 */
function Reward({ spins, condition }: { spins: number; condition: string }) {
  return (
    <p class={css.reward}>
      <b>{spins} ROTIRI</b>
      {condition}
    </p>
  );
}

/**
 * The register button reads the visitor with peek when it is pressed, not when the screen is
 * drawn. A guest is sent on to registration, and anyone else gets the casino page alone.
 */
export default function AffiliateLandingPageScreen() {
  // The wheel's card needs both the remote switch and the brand's own setting. With either off the
  // card is left out, and with it this screen's only way to luckyWheelRoute.
  const hasWheel =
    RemoteConfig.instance.isFortuneWheelButtonWidgetEnabled && Brand.fromEnvironment().isLuckyWheelEnabled;
  return (
    <LumoraAppBar screenName="AffiliateLandingPage" title="">
      <div class={classes(css.page, css.sky)} data-theme="light" lang="ro">
        <h2 class={css.title} data-testid="landing_page_250_free_spins_title">
          250 ROTIRI GRATUITE FĂRĂ DEPUNERE
        </h2>
        <img src={olympus} alt="" width={400} height={280} class={css.wallpaper} data-testid="landing_page_image" />
        <div class={css.rewards} data-testid="landing_page_phone_and_account_validation">
          <Reward spins={100} condition="TELEFON VALIDAT" />
          <SvgIcon name="ui/plus" size={28} label="plus" />
          <Reward spins={150} condition="CONT VERIFICAT" />
        </div>
        <div data-testid="landing_page_register_button">
          <CustomElevationButton
            testId="landing_page_CustomElevationButton"
            onPressed={() => showCasino(UserModel.instance.visitor.peek() === "guest" ? "registerRoute" : undefined)}
          >
            DESCHIDE-ȚI CONT
          </CustomElevationButton>
        </div>
        <div class={css.cards} data-testid="landing_page_info_cards">
          <BonusInfoCardWidget
            testId="landing_page_deposit_info"
            title={"PÂNĂ LA 3.500 LEI \n+ 375 ROTIRI GRATUITE"}
            text="La primele 4 depuneri"
            icon="affiliate_landing_page/gift_box"
          />
          <BonusInfoCardWidget
            testId="landing_page_withdrawal_info"
            title={"RETRAGERI \nINSTANT"}
            text="Până la 2000 LEI pentru toate retragerile cash"
            icon="affiliate_landing_page/money"
          />
          {hasWheel && (
            <BonusInfoCardWidget
              testId="landing_page_fortune_wheel_info"
              title={"ROATA \nNOROCULUI"}
              text="Învârte gratis și câștigă bonusuri zilnice: rotiri gratuite, bonusuri CASINO și SPORT, bani CASH și JACKPOTURI de mii de lei!"
              icon="affiliate_landing_page/wheel"
              onTap={() => showCasino("luckyWheelRoute")}
            />
          )}
        </div>
        <ol class={css.steps} data-testid="landing_page_three_steps">
          {steps.map(([icon, text], at) => (
            <li key={icon}>
              <span class={css.digit}>{at + 1}</span>
              <SvgIcon name={`affiliate_landing_page/${icon}`} size={48} />
              {text}
            </li>
          ))}
        </ol>
        <TermsAndConditionWidget title="Termeni și condiții" languageCode="ro" page="landingPageAffiliateTC" />
      </div>
    </LumoraAppBar>
  );
}
