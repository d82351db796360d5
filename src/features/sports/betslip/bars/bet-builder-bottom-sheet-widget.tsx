/*
 * Shows the prematch bet builder as a bar that slides in with the chosen outcomes, their total odd
 * and a button that moves them to the slip as one custom bet. The rows, the price and whether the
 * list is expanded live in the builder's cubit; the widget itself holds just the wish to be seen,
 * which it derives from the kinds of state that pass by. On a tap the custom bet goes to the
 * ticket cubit first, the builder is then told that its result was taken, and the new count is
 * announced last.
 */
import { useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { SimpleButton } from "#/features/sports/kit";
import { LanguageCubit } from "#/features/sports/offer";
import { BetBuilderRowData } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { IconButton, SvgIcon } from "#/ui";
import { PrematchBetBuilderCubit } from "../builder/prematch-bet-builder-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import { showOverrideBetsDialog } from "../sheet/slip-dialogs";
import { TicketErrorWidget } from "../sheet/slip-frame";
import { announceCount } from "./announce-count";
import css from "./bars.module.css";
import { Slide } from "./slide";

const rowsWhenCollapsed = 2;

function SelectionList() {
  const [texts, builder] = [SportsbookLocale.current, PrematchBetBuilderCubit.instance];
  const [rows, isExpanded] = [builder.selectedOutcomes, builder.isBottomSheetListExpanded];
  // Zero or negative for up to two rows, and then no line for more is drawn. With five rows, two
  // are shown and the line reads +3.
  const hidden = rows.length - rowsWhenCollapsed;
  // The text of a row and the last line share this button, so a tap on either folds or unfolds the
  // list. Removing a row has its own button beside it.
  const line = (text: string, icon?: string) => (
    <button type="button" class={css.row} onClick={() => builder.toggleBetBuilderBottomSheetListExpanded()}>
      <span class="cut">{text}</span>
      {icon && <SvgIcon name={icon} size={20} />}
    </button>
  );
  return (
    <ul class={css.rows}>
      {(isExpanded ? rows : rows.slice(0, rowsWhenCollapsed)).map((row) => (
        <li key={row.outcomeId}>
          {line(BetBuilderRowData.toStringUI(row))}
          <IconButton
            icon="ui/delete"
            size={20}
            class={css.remove}
            label={texts.removeSelectionLabel}
            onPressed={() => builder.removeUserSelectedOutcome(row)}
          />
        </li>
      ))}
      {isExpanded && <li>{line(texts.betBuilderHideMoreSelections, "up")}</li>}
      {!isExpanded && hidden > 0 && <li>{line(`• +${hidden} ${texts.moreSelections}`, "down")}</li>}
    </ul>
  );
}

function addToSlip() {
  const [builder, slip] = [PrematchBetBuilderCubit.instance, TicketCubit.instance];
  // Read once at the tap: add() may run later, from the dialog, and must still add the bet that
  // the player saw when tapping.
  const { customBet } = builder;
  function add() {
    slip.addCustomBet(customBet);
    builder.addResultToTicketCubit();
    // The count is taken after the bet went in, so the new number is the one announced.
    void announceCount(slip.numberOfBets);
  }
  // The slip's groups are keyed by the event id as a string, hence the conversion. When the event
  // already has bets there, add() is handed to the dialog instead of running at once.
  if (slip.betsGroupedByEventId.has(String(customBet.event.id))) void showOverrideBetsDialog(add);
  else add();
}

export function BetBuilderBottomSheetWidget() {
  const [texts, builder] = [SportsbookLocale.current, PrematchBetBuilderCubit.instance];
  const [isWanted, setWanted] = useState(false);
  // Kinds other than these three leave the wish as it is. Being wanted is not enough to be seen:
  // the builder must also report its widget as visible.
  useSubscription(builder.states$, ({ kind }) => {
    if (kind === "PrematchBetBuilderHide") setWanted(false);
    if (kind === "PrematchBetBuilderShow" || kind === "PrematchBetBuilderUpdated") setWanted(true);
  });
  // Once a language starts to load, the bar stays down until the builder shows or updates itself
  // again.
  useSubscription(LanguageCubit.instance.states$, ({ kind }) => kind === "LanguageLoadingState" && setWanted(false));

  return (
    <Slide isIn={isWanted && builder.isBetBuilderWidgetVisible}>
      <section class={css.builder} data-testid="betBuilderSheet">
        <header>
          {texts.betBuilderSummary}
          <IconButton icon="trash" size={18} label={texts.emptySlipLabel} onPressed={() => builder.clearOutcomes()} />
        </header>
        {builder.selectedOutcomes.length === 1 && <TicketErrorWidget text={texts.betBuilderAtLeast2Selections} />}
        <SelectionList />
        <SimpleButton class={css.add} isEnabled={builder.isBetBuilderPlaceable} onPressed={addToSlip}>
          <span>
            {texts.addToTicketLabel} <small>{`${texts.ticketScannerTotalOdd}: ${builder.totalOdd}`}</small>
          </span>
        </SimpleButton>
      </section>
    </Slide>
  );
}
