import { pictureKey } from "./picture-address";
import css from "./pictures.module.css";
import { SvgIcon } from "./svg-icon";

const motions = [
  [/piggy|exit|cactus/, css.swing],
  [/trashcan|megaphone|error|chest_empty|abuser/, css.shake],
  [/documents_sent|cup/, css.rise],
  [/chest_opened/, css.beat],
] as const;

interface Props {
  /** "28_coffee_cup" or its full asset path, or one of: cup, empty, error, exit, question, success. */
  name: string;
  size?: number;
  class?: string;
}

/** The picture of a dialog or of an empty page. */
export function AnimatedPicture({ name, size = 120, class: extra = "" }: Props) {
  const key = pictureKey(name).replace("animations/", "");
  const motion = motions.find(([names]) => names.test(key))?.[1] ?? css.pop;
  return <SvgIcon name={`animations/${key}`} size={size} class={`${css.animated} ${motion} ${extra}`} />;
}
