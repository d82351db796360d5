/*
 * Implements `WheelDialogs` by matching each result or notice with the component that shows it.
 * Callers name only the outcome and need not know the views.
 */
import type { FunctionComponent } from "preact";
import type { Closable } from "#/navigation";
import { DialogManager, showCustomDialog } from "#/ui";
import { wheelTexts } from "../look/wheel-texts";
import type { WheelDialogs } from "../spin/wheel-config";
import { openDeposit } from "./leave-wheel";
import {
  JackpotDialog,
  NoMoreSpinChanceDialog,
  RegisterInProgressDialog,
  UnluckyDialog,
  WinnerDialog,
} from "./result-dialogs";
import { TreasureChestSelect } from "./treasure-chest-select";

/**
 * The keys are the results that `showResult` looks up, so a new result needs its view here.
 */
const views = { chests: TreasureChestSelect, specialBonus: WinnerDialog, jackpot: JackpotDialog, loss: UnluckyDialog };

/**
 * The title is read at each call, so it follows the wheel's language at that moment.
 */
const show = (View: FunctionComponent<Closable>) => DialogManager.show(wheelTexts().luckyWheelTitleText, View);

export const wheelDialogs: WheelDialogs = {
  showResult: (result) => show(views[result]),
  showNoMoreSpinChance: () => show(NoMoreSpinChanceDialog),
  showRegisterInProgress: () => show(RegisterInProgressDialog),
  showServerError: () => showCustomDialog("LuckyWheelError", wheelTexts().luckyWheelServerErrorMessage, "error"),
  openDeposit,
};
