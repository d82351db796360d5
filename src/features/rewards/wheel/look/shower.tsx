import { SvgIcon } from "#/ui";
import css from "./shower.module.css";

const counts = { confetti: 30, coins: 12, ghosts: 3 };
const pictures = { confetti: undefined, coins: "emoji/coin", ghosts: "emoji/ghost" };

/** Things that fall or drift over the positioned ancestor. The golden ratio scatters them evenly, but in no rows. */
export function Shower({ kind }: { kind: keyof typeof counts }) {
  const picture = pictures[kind];
  return (
    <div class={`${css.shower} ${css[kind]}`} aria-hidden>
      {Array.from({ length: counts[kind] }, (_, at) => (
        <span key={at} style={{ "--across": (at * 0.618 + 0.1) % 1, "--phase": at / counts[kind] }}>
          {picture ? <SvgIcon name={picture} size={kind === "ghosts" ? 56 : 32} /> : <i />}
        </span>
      ))}
    </div>
  );
}
