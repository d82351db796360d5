import { formatSportDate } from "#/features/sports/kit";
import { SportsbookLocale } from "#/texts";
import { IconButton, SwipeToDelete } from "#/ui";
import css from "./bet-card.module.css";
import { type Banker, BetLine, type BetLineProps, FixButton, isLong } from "./bet-line";
import cards from "./cards.module.css";

interface EventProps {
  title: string;
  startDate: Date | undefined;
  competitors: readonly string[];
  /** Given on a system ticket only. */
  banker?: Banker;
}

function EventHeader({ title, startDate, competitors, banker }: EventProps) {
  return (
    <>
      <p class={css.path}>{title}</p>
      {startDate && <p class={css.time}>{formatSportDate(startDate)}</p>}
      <div class={css.teams}>
        {banker && <FixButton {...banker} />}
        <p>{competitors.join("\n")}</p>
      </div>
    </>
  );
}

interface BuilderSelection {
  text: string;
  isAvailable?: boolean;
  onRemove?: () => unknown;
}

function BuilderSelectionLine({ text, isAvailable = true, onRemove }: BuilderSelection) {
  return (
    <li>
      {isAvailable ? text : <s>{text}</s>}
      {onRemove && (
        <IconButton
          icon="ui/delete"
          size={20}
          class={css.removeSelection}
          label={`${SportsbookLocale.current.removeSelectionLabel} ${text}`}
          onPressed={onRemove}
        />
      )}
    </li>
  );
}

/** The card of one bet. A builder bet has `selections`. */
export function BetDetailCardWidget(props: EventProps & BetLineProps & { selections?: readonly BuilderSelection[] }) {
  const { selections } = props;
  return (
    <SwipeToDelete isLeftOnly onDelete={props.onRemove}>
      <article class={cards.card}>
        <EventHeader title={props.title} startDate={props.startDate} competitors={props.competitors} />
        <div class={css.bets}>
          <BetLine
            {...props}
            odd={selections && selections.length < 2 ? undefined : props.odd}
            isLong={isLong(props, 31)}
          >
            {selections && (
              <ul class={css.selections}>
                {selections.map((selection) => (
                  <BuilderSelectionLine key={selection.text} {...selection} />
                ))}
              </ul>
            )}
          </BetLine>
        </div>
      </article>
    </SwipeToDelete>
  );
}

/** The card of an event whose bets stand together, and are bankers together. */
export function BetListDetailCardWidget({ bets, ...event }: EventProps & { bets: (BetLineProps & { id: number })[] }) {
  return (
    <article class={cards.card}>
      <EventHeader {...event} />
      <div class={css.bets}>
        {bets.map((bet) => (
          <SwipeToDelete key={bet.id} isLeftOnly onDelete={bet.onRemove}>
            <BetLine {...bet} isLong={isLong(bet, 41) || (bet.oddValueChange ?? "none") !== "none"} />
          </SwipeToDelete>
        ))}
      </div>
    </article>
  );
}
