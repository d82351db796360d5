import { Brand } from "#/config";
import { BrandLogo, classes, Skeleton, SvgIcon } from "#/ui";
import css from "./agency-jackpot-card.module.css";
import { AnimatedJackpotAmount } from "./animated-jackpot-amount";
import { agencyJackpotFeed, megaJackpotFeed } from "./jackpot-feeds";
import { useFeed } from "./use-feed";

function MegaJackpotCard({ class: name }: { class?: string }) {
  const amount = useFeed<number | undefined>(megaJackpotFeed, undefined);
  if (amount === undefined) return <Skeleton class={classes(css.card, css.mega, name)} />;
  if (amount <= 0) return null;
  return (
    <section class={classes(css.card, css.mega, name)} data-testid="megaJackpotCard">
      <h2 class={css.title}>
        <SvgIcon name="jackpot/title/mega_jackpot" size={64} />
        MEGA JACKPOT
      </h2>
      <AnimatedJackpotAmount amount={amount} hasDigitBackground />
    </section>
  );
}

function MarlethJackpotCard({ class: name }: { class?: string }) {
  const amount = useFeed<number | undefined>(agencyJackpotFeed, undefined);
  if (amount === undefined) return <Skeleton class={classes(css.card, css.marleth, name)} />;
  if (amount <= 0) return null;
  return (
    <section class={classes(css.card, css.marleth, name)} data-testid="marlethJackpotCard">
      <SvgIcon name="jackpot/title/jackpot_cards" size={180} class={css.emblem} />
      <h2 class={css.title}>
        <BrandLogo variant="sign" on="brand" />
        JACKPOT
      </h2>
      <div class={css.amountBox}>
        <AnimatedJackpotAmount amount={amount} />
      </div>
    </section>
  );
}

/** The agencies' jackpot in the brand's design. If there is none it takes no room, so its margins belong in `class`. */
export default function AgencyJackpotCard(props: { class?: string }) {
  return Brand.fromEnvironment().is("MRL") ? <MarlethJackpotCard {...props} /> : <MegaJackpotCard {...props} />;
}
