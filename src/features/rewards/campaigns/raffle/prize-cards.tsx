import { formatDate } from "#/core";
import { FestivoraLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import type { MonthlyPrizesData } from "./monthly-prizes";
import css from "./raffle.module.css";

function Tickets({ colour, points, prize }: { colour: "pink" | "blue"; points?: number; prize: string }) {
  return (
    <p data-testid={`tombolaTickets-${colour}`}>
      <span class={css.tickets} style={{ color: `var(--ticket-${colour})` }}>
        {points ?? "–"}
        <SvgIcon name={`tombola/${colour}_ticket`} size={50} />
      </span>
      {prize && (
        <>
          {FestivoraLocale.current.tombolaForPrize} <b>{prize}</b>
        </>
      )}
    </p>
  );
}

interface PointsProps {
  prizes: MonthlyPrizesData;
  /** Undefined while they are not known. */
  magentaPoints?: number;
  bluePoints?: number;
}

export function TombolaAccumulatedUserPointsWidget({ prizes, magentaPoints, bluePoints }: PointsProps) {
  return (
    <div class={css.card} data-theme="light">
      <Tickets colour="pink" points={magentaPoints} prize={prizes.firstPrize} />
      <Tickets colour="blue" points={bluePoints} prize={prizes.secondPrize} />
      {prizes.nextExtractionDate && (
        <div>
          <p class={css.lead}>{FestivoraLocale.current.tombolaNextExtraction}</p>
          <b>{formatDate(prizes.nextExtractionDate, "dd.MM.yyyy")}</b>
        </div>
      )}
    </div>
  );
}

function WayToEarn({ icon, text, detail }: { icon: string; text: string; detail: string }) {
  return (
    <p>
      <b class={css.way}>
        <SvgIcon name={icon} size={20} />
        {text}
      </b>
      <small>{detail}</small>
    </p>
  );
}

interface PrizeProps {
  name: string;
  category: MonthlyPrizesData["firstCategory"];
  minimumBetText: string;
}

export function TombolaPrizeDescriptionWidget({ name, category, minimumBetText }: PrizeProps) {
  const texts = FestivoraLocale.current;
  return (
    <article class={css.card} data-theme="light">
      <header>
        {name && <h3 class={css.heading}>{`${category.prizeCount} x ${name}`}</h3>}
        {texts.tombolaScreenPrizeValue}
        <b>{category.value}</b>
      </header>
      <p class={css.lead}>{texts.tombolaScreenReceiveAChance}</p>
      <WayToEarn
        icon="casino"
        text={`${category.casinoSpending} ${texts.tombolaScreenMoneySpentInCasino}`}
        detail={minimumBetText}
      />
      <WayToEarn
        icon="cash"
        text={`${category.cashValue} LEI ${texts.tombolaScreenCash}`}
        detail={texts.tombolaScreenCashDescription}
      />
    </article>
  );
}
