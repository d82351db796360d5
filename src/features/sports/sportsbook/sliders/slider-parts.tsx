import { onSliderCTAButtonTap, PlexeonSlider } from "#/features/content";
import { type Event, Market } from "#/features/sports/offer";
import { UserModel } from "#/session";
import { classes, RemoteImage } from "#/ui";
import css from "./sliders.module.css";

export const teamsOf = ({ competitors }: Event) => [competitors[0]?.name ?? "", competitors.at(-1)?.name ?? ""];

export const firstMarketOf = ({ markets }: Event) => markets.values().next().value ?? Market.initial;

/** The slider's picture, behind the content of its parent. A plain ground stands in for a missing one. */
export function SliderPicture({ slider }: { slider: PlexeonSlider }) {
  const src = PlexeonSlider.getBackgroundImageForSport(slider);
  return <span class={css.picture}>{src && <RemoteImage src={src} fallback={<span />} />}</span>;
}

export function CallToAction(props: { slider: PlexeonSlider; beforeTap?: () => void; class?: string }) {
  const { slider } = props;
  const { text } = UserModel.instance.visitor.value === "guest" ? slider.notLoggedInButton : slider.loggedInButton;
  function follow() {
    props.beforeTap?.();
    void onSliderCTAButtonTap(slider);
  }
  if (!text) return null;
  return (
    <button type="button" class={classes("tap", css.action, props.class)} onClick={follow}>
      {text}
    </button>
  );
}
