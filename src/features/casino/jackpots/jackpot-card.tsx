import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { NavigatorService } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, CustomElevationButton, SvgIcon } from "#/ui";
import { AnimatedJackpotAmount } from "./animated-jackpot-amount";
import type { Jackpot } from "./jackpot";
import css from "./jackpot-card.module.css";
import type { JackpotProvider } from "./jackpot-provider";

function JackpotPlayNowButton({ url }: { url: string }) {
  const [isEnabled, setEnabled] = useState(true);
  useEffect(() => {
    const rest = isEnabled ? undefined : setTimeout(() => setEnabled(true), 3000);
    return () => clearTimeout(rest);
  }, [isEnabled]);

  function play() {
    setEnabled(false);
    NavigatorService.instance.openLink(url);
  }
  return (
    <CustomElevationButton size="medium" class={css.play} isEnabled={isEnabled} onPressed={play}>
      {LumoraLocale.current.mainScreenGameItemPlayNowButtonText}
    </CustomElevationButton>
  );
}

export function JackpotCard({ jackpot, provider }: { jackpot: Jackpot; provider: JackpotProvider }) {
  const [top, foot] = provider.colours;
  const style = { zoom: Brand.fromEnvironment().jackpotScale, "--top": top, "--foot": foot };
  return (
    <article class={css.card} style={style} aria-label={provider.title}>
      <h3 class={css.title}>
        <SvgIcon name={provider.emblem} size={44} />
        {provider.title}
      </h3>
      <dl class={classes(css.levels, provider.isList && css.list)}>
        {provider.levelNames.map((name, at) => (
          <div key={name} class={css.level}>
            <dt>
              {provider.hasLevelIcons && <SvgIcon name={`jackpot/level/jackpotPlayIcon${at + 1}`} size={12} />}
              {name}
            </dt>
            <dd>
              <AnimatedJackpotAmount amount={jackpot.levels[at] ?? 0} />
            </dd>
          </div>
        ))}
      </dl>
      <JackpotPlayNowButton url={jackpot.url} />
    </article>
  );
}
