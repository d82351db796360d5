/*
 * Builds the addresses of the wheel's pictures and animation files, which lie in one folder on the
 * brand's CDN and are reached through the gateway. Some names are fixed, others depend on the
 * design and on the wheel's language.
 */
import type { TargetedEvent } from "preact";
import { Brand } from "#/config";
import { viaGateway } from "#/platform";
import type { CurrentDesign } from "../service/wheel-of-fortune-http-request-handler";
import { wheelLocale } from "./wheel-texts";

const address = (file: string) => viaGateway(`${Brand.fromEnvironment().cdnHost}/roata/${file}`);

type Picture =
  | "roata_static_background"
  | "roata_foreground"
  | "trunk"
  | "closed_chest"
  | "opened_chest"
  | "empty_chest"
  | "no_spin_icon"
  | "unlucky_dialog_image";

/** A picture that is the same in every season. */
export const wheelPicture = (name: Picture) => address(`${name}.webp`);

/**
 * Hiding by visibility keeps the image's space in the layout, and a later successful load in the
 * same element shows it again.
 */
const showIf =
  (isThere: boolean) =>
  ({ currentTarget }: TargetedEvent<HTMLImageElement>) =>
    void (currentTarget.style.visibility = isThere ? "" : "hidden");

/** For an `img`: a picture that does not come leaves its place empty, without the browser's mark. */
export const emptyIfMissing = { onLoad: showIf(true), onError: showIf(false) };

const animations = { coins: "coin_animation", confetti: "confetti_animation", ghosts: "halloween_ghosts" };

/**
 * Each kind must also be known to `Shower`, which stands in under the same name.
 */
export type AnimationKind = keyof typeof animations;

export const wheelAnimationFile = (kind: AnimationKind) => address(`${animations[kind]}.json`);

const backgrounds = { defaultDesign: "default", halloween: "halloween", easter: "easter", newDesign: "new" };

/**
 * For "easter" this gives `easter_background.webp` and a logo and dialog picture of its own, but
 * the plain `roata.svg`; only "newDesign" takes the `_new` wheel and indicator.
 */
export function picturesOf(design: CurrentDesign) {
  const edition = design === "newDesign" ? "_new" : "";
  const screenBackground = address(`${backgrounds[design]}_background.webp`);
  return {
    wheel: address(`roata${edition}.svg`),
    logo: address(`logo_${wheelLocale().name}${design === "easter" ? "_easter" : ""}.webp`),
    screenBackground,
    dialogBackground: design === "easter" ? address("easter_dialog_background.webp") : screenBackground,
    indicator: address(`indicator${edition}.webp`),
    wheelWidget: address(`roata${edition}.webp`),
    wheelWidgetGrayscale: address(`roata_grayscale${edition}.webp`),
  };
}
