import { Brand, byBrand } from "#/config";
import { classes, Html, RemoteImage } from "#/ui";
import { htmlToText } from "../static-pages/html-to-text";
import { onSliderCTAButtonTap } from "./on-slider-cta-button-tap";
import type { PlexeonSlider } from "./plexeon-slider";
import { buttonColor, buttonTextColor, getButtonText } from "./slider-button";
import css from "./sliders.module.css";

interface Props {
  slider: PlexeonSlider;
  isFirst: boolean;
}

const editorsColors = (slider: PlexeonSlider) => ({ color: buttonTextColor(slider), background: buttonColor(slider) });

/** Text and button over the picture. */
export function PosterSlide({ slider, isFirst }: Props) {
  const hasOwnButton = Brand.fromEnvironment().is("MRL", "PLV");
  const layout = byBrand({ MRL: css.tall, PLV: css.wide, other: undefined });
  return (
    <article class={classes(css.posterBox, css.poster, layout)} style={{ color: slider.textColor }}>
      <RemoteImage src={slider.image} position="top" eager={isFirst} class={css.backdrop} />
      <Label slider={slider} />
      <Html html={slider.description} class={css.description} />
      <button
        type="button"
        class={css.button}
        style={hasOwnButton ? undefined : editorsColors(slider)}
        data-testid="drawerRegistrationButton"
        onClick={() => void onSliderCTAButtonTap(slider)}
      >
        {getButtonText(slider).toUpperCase()}
      </button>
    </article>
  );
}

/** Text and button in a bar under the picture. */
export function CaptionedSlide({ slider, isFirst }: Props) {
  const buttonText = getButtonText(slider).toUpperCase();
  return (
    <article class={classes(css.captionedBox, css.captioned)}>
      <RemoteImage src={slider.image} position="top" eager={isFirst} class={css.picture} />
      <Label slider={slider} />
      <div class={css.caption}>
        <b class="cut">{slider.title}</b>
        <span class="cut">{htmlToText(slider.description).replaceAll("\n", "")}</span>
        <button
          type="button"
          class={css.button}
          style={editorsColors(slider)}
          data-testid={`CRBSliderButton${buttonText}`}
          onClick={() => void onSliderCTAButtonTap(slider)}
        >
          {buttonText}
        </button>
      </div>
    </article>
  );
}

function Label({ slider }: { slider: PlexeonSlider }) {
  const [label] = slider.labels;
  if (!label?.enable) return null;
  return (
    <span class={css.label} style={{ color: label.textColor, background: label.backgroundColor }}>
      {label.text}
    </span>
  );
}
