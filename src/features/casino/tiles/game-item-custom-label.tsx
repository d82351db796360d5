import { Brand } from "#/config";
import { AppLanguageModel, AppLocale } from "#/texts";
import { RemoteImage } from "#/ui";
import type { GameLabel } from "../catalogue/game-item";
import css from "./tiles.module.css";

/** Black on a bright "#rrggbb…", white on a dark one. */
export function textColourOn(colour: string) {
  const part = (at: number) => Number.parseInt(colour.slice(at, at + 2), 16) / 255;
  return (0.299 * part(1) + 0.587 * part(3) + 0.114 * part(5)) * 256 > 128 ? "black" : "white";
}

/** A ribbon round the tile's edge, or a picture in its corner. */
export function GameItemCustomLabel({ label }: { label: GameLabel }) {
  if (!label.title) return null;
  const brand = Brand.fromEnvironment();
  const text = AppLanguageModel.instance.appLocale.value === AppLocale.en ? label.titleEn : label.titleRo;
  const style = {
    top: brand.is("PLV") ? "8px" : "14px",
    color: textColourOn(label.backgroundColor),
    "--label-share": brand.showGameNameOnGameTile ? 0.4 : 0.6,
    "--label": label.backgroundColor,
    "--letters": text.length || 1,
  };
  return (
    <span class={label.displayText ? css.ribbon : css.badge} style={style}>
      {label.displayText ? text : <RemoteImage src={label.imageUrl} fit="contain" position="top left" fallback=" " />}
    </span>
  );
}
