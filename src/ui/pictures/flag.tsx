import { useState } from "preact/hooks";
import { pictureAddress } from "./picture-address";
import css from "./pictures.module.css";
import { SvgIcon } from "./svg-icon";

interface Props {
  /** ISO 3166: two or three capitals, or three digits. Anything else shows the globe. */
  code: string;
  size?: number;
  width?: number;
  class?: string;
}

export function Flag({ code, size = 24, width = size, class: extra = "" }: Props) {
  const [unknown, setUnknown] = useState<string>();
  if (code === unknown || code === "INT" || !/^([A-Z]{2,3}|\d{3})$/.test(code)) {
    return <SvgIcon name="widget_icons/int" size={size} width={width} class={extra} />;
  }
  return (
    <img
      class={`${css.flag} ${extra}`}
      loading="lazy"
      src={pictureAddress(`flags/${code}`)}
      width={width}
      height={size}
      alt=""
      onError={() => setUnknown(code)}
    />
  );
}
