import { useId, useState } from "preact/hooks";
import { barIcons } from "./bar-icons";
import { pictureAddress, pictureKey } from "./picture-address";
import css from "./pictures.module.css";

interface Props {
  /** A short name ("close", "icons/gdpr") or a full asset path; with `isNetwork`, an address. */
  name: string;
  /** The height in pixels, and the width unless that is given or the picture is a wide mark. */
  size?: number;
  width?: number;
  /** Any CSS colour; that of the text when absent. Colour pictures keep their own. */
  color?: string;
  class?: string;
  /** Read aloud. Without it the icon is decoration. */
  label?: string;
  isNetwork?: boolean;
  testId?: string;
}

function aspectRatio(key: string) {
  if (/^(payment_)?providers\//.test(key)) return 4;
  return key.startsWith("sponsors/") ? 85 / 40 : 1;
}

const standIn = (key: string) => (key.startsWith("sport_icons/") ? "sport_icons/trophy" : "svg_placeholder");

export const describedAs = (label?: string) =>
  label ? ({ role: "img", "aria-label": label } as const) : ({ "aria-hidden": true } as const);

const wholeImage = (address: string) => <image href={address} width="100%" height="100%" />;

/** Unlike a mask in CSS, one in SVG takes a picture from a server that sends no CORS header. */
function Tinted({ address }: { address: string }) {
  const id = useId();
  return (
    <>
      <mask id={id} style={{ maskType: "alpha" }}>
        {wholeImage(address)}
      </mask>
      <rect width="100%" height="100%" fill="currentColor" mask={`url(#${id})`} />
    </>
  );
}

export function SvgIcon({ name, size = 24, width, color, class: extra = "", label, isNetwork, testId }: Props) {
  const [missing, setMissing] = useState<string>();
  const key = pictureKey(name);
  const box = {
    width: width ?? size * aspectRatio(key),
    height: size,
    class: `${css.icon} ${extra}`,
    style: { color },
    "data-icon": key,
    "data-testid": testId,
    ...describedAs(label),
  };

  if (isNetwork && name) return <svg {...box}>{color ? <Tinted address={name} /> : wholeImage(name)}</svg>;
  const inline = barIcons.get(key);
  if (inline) return <svg {...box} dangerouslySetInnerHTML={{ __html: inline }} />;
  return (
    <svg {...box}>
      <use href={`${pictureAddress(missing === key ? standIn(key) : key)}#p`} onError={() => setMissing(key)} />
    </svg>
  );
}
