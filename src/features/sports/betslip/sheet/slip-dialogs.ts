import { Brand } from "#/config";
import { showSimpleDialog } from "#/features/sports/kit";
import { SportsbookLocale } from "#/texts";

export function showDeleteAllBetsDialog(onConfirm: () => unknown) {
  const texts = SportsbookLocale.current;
  const title = texts.deleteTicketsDialogHeader(Brand.fromEnvironment().cageCode);
  return showSimpleDialog(texts.deleteTicketsDialogContent, onConfirm, title);
}

/** Asks before the bets of a ticket that may be booked are sent once more. */
export function showSendAnotherDialog(onConfirm: () => unknown) {
  const texts = SportsbookLocale.current;
  return showSimpleDialog(texts.sendAnotherTicketQuestion, onConfirm, texts.ticketCouldNotCheckByUUID);
}

/** Asks before a selection replaces those that it cannot be combined with. */
export function showOverrideBetsDialog(onConfirm: () => unknown, { descriptionMessage = "" } = {}) {
  const texts = SportsbookLocale.current;
  const description = descriptionMessage || texts.betBuilderOpposingSelectionsDescription;
  const answers = { yes: texts.betBuilderAdd, no: texts.cancelText };
  return showSimpleDialog(description, onConfirm, texts.betBuilderOpposingSelections, answers);
}
