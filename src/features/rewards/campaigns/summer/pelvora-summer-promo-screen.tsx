/*
 * Lays out the campaign page: prizes, stages, the casino and sport cards, the ranking and the
 * terms. While mounted it has the model follow the visitor's login state, and the subscription
 * answer this brings decides whether the header still offers its button. The header and card
 * buttons share one path through the model's playNow and differ in the page they pass along.
 */
import { useSignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useLayoutEffect } from "preact/hooks";
import { runAlone } from "#/core";
import { type MainScreenPage, useLayer } from "#/navigation";
import { PelvoraSummerPromoLocale } from "#/texts";
import { CustomElevationButton, LumoraAppBar, ResponsiveColumn, SvgIcon } from "#/ui";
import { LeaderboardWidget } from "./leaderboard-widget";
import { PrizeAreaWidget } from "./prize-area-widget";
import { SummerPromoModel } from "./summer-promo-model";
import { SummerTerms } from "./summer-terms";
import css from "./summer.module.css";

/**
 * Without a page the press is about joining and a player stays on this screen; with one it leads
 * on to that main page. The text doubles as the test id.
 */
function PlayNowButton({ text, page }: { text: string; page?: MainScreenPage }) {
  const { close } = useLayer();
  // Held per button, so a press under way disables its own button and leaves the others enabled.
  const isLoading = useSignal(false);
  // The layer's close goes along because a guest who presses a card's button has this screen
  // closed behind the login.
  const press = () => runAlone(isLoading, () => SummerPromoModel.instance.playNow(page, close));
  return (
    <CustomElevationButton class={css.play} testId={text} isEnabled={!isLoading.value} onPressed={press}>
      {text}
    </CustomElevationButton>
  );
}

/**
 * The stage cards pass no children and end with their text; the casino and sport cards put their
 * button there.
 */
function PromoCard(props: { icon: string; title: string; text: string; children?: ComponentChildren }) {
  return (
    <article class={css.card}>
      <SvgIcon name={props.icon} size={56} />
      <h3>{props.title}</h3>
      <p>{props.text}</p>
      {props.children}
    </article>
  );
}

export default function PelvoraSummerPromoScreen() {
  const model = SummerPromoModel.instance;
  const texts = PelvoraSummerPromoLocale.current;
  // followLogin returns its unsubscribe function, which the effect hands back as cleanup, so
  // checks stop being started once the screen is gone.
  useLayoutEffect(() => model.followLogin(), [model]);

  // Undefined counts as not subscribed in the header below, so the button also shows to guests and
  // while the check is still running.
  return (
    <LumoraAppBar screenName="PelvoraSummerPromo" title="Promo">
      <div class={css.page} data-theme="dark">
        <header class={css.header}>
          <h2>{texts.plv35promoTitle}</h2>
          {!model.isSubscribed.value && <PlayNowButton text={texts.plv35optInPromoButton} />}
        </header>
        <ResponsiveColumn class={css.column}>
          <p>{texts.plv35promoInfo}</p>
          <h2 class={css.heading}>{texts.plv35prizeAreaTitle}</h2>
          <PrizeAreaWidget />
          <PromoCard icon="png/Icon_Etape" title={texts.plv35FirstStageTitle} text={texts.plv35FirstStageDate} />
          <PromoCard icon="png/Icon_Etape" title={texts.plv35SecondStageTitle} text={texts.plv35SecondStageDate} />
          <h2 class={css.heading}>{texts.plv35promoInfoSection}</h2>
          <p>{texts.plv35promoParticipationText}</p>
          <PromoCard
            icon="ui/summer_casino_slot"
            title={texts.plv35casinoCategory}
            text={texts.plv35promoCasinoInfoText}
          >
            <PlayNowButton text={texts.plv35casinoOptInButton} page="casino" />
          </PromoCard>
          <PromoCard icon="png/Icon_Tshirt_Sport" title={texts.plv35sportCategory} text={texts.plv35promoSportInfoText}>
            <PlayNowButton text={texts.plv35sportOptInButton} page="sport" />
          </PromoCard>
          <h2 class={css.heading}>{texts.plv35leaderboardTitle}</h2>
        </ResponsiveColumn>
        <LeaderboardWidget />
        <SummerTerms />
      </div>
    </LumoraAppBar>
  );
}
