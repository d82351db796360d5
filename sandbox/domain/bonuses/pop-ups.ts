// The pop-ups by which the platform tells of bonuses and VIP levels.
import type { World } from "../../core";
import { actionHandled } from "../accounts";
import { levelRaised } from "../loyalty";
import { sendMessage } from "../messages";
import { type Player, playerState } from "../players";
import { type Bonus, isOpen, isRunning } from "./bonus";
import { bonusChanged, endBonus } from "./engine";

/** The bonuses that may still be turned down, by the id of the action that does it. */
const refusalsOf = playerState(() => new Map<number, Bonus>());

/**
 * Action types count from 1 in the order of the buttons. The returned message carries the ids of
 * its actions, by which a click is recognised later.
 */
function popUp(world: World, player: Player, subtype: string, title: string, contents: string, buttons = ["OK"]) {
  const actions = buttons.map((name, at) => ({ name, actionType: at + 1 }));
  return sendMessage(world, player, { isPopup: true, subtype, title, contents, actions });
}

/**
 * Undefined means that no pop-up is shown, as for a bonus that was lost, or declined before its
 * award.
 */
function subtypeOf(bonus: Bonus) {
  if (isRunning(bonus)) return bonus.plan.deposit ? "BonusIsActivated" : "BonusIsAwarded";
  if (bonus.status === "Redeemed") return "BonusSuccesfullyRedeemed";
  return bonus.status === "Declined" && bonus.awarded > 0 ? "BonusManuallyDeclined" : undefined;
}

bonusChanged.listen((world, { player, bonus }) => {
  const subtype = subtypeOf(bonus);
  if (!subtype) return;
  const isUnasked = bonus.origin === "gift" && isRunning(bonus);
  const buttons = isUnasked ? ["Accept", "Decline"] : undefined;
  // The second action exists only for a gift, which has "Decline" next to "Accept". With the lone
  // "OK" it is undefined and nothing is remembered.
  const refusal = popUp(world, player, subtype, "Bonus", bonus.plan.name[0], buttons).actions[1];
  if (refusal) refusalsOf(world, player).set(refusal.id, bonus);
});

actionHandled.listen((world, { player, actionId }) => {
  const bonus = refusalsOf(world, player).get(actionId);
  // Actions of other messages find no bonus in the map. A remembered bonus may have ended while
  // its pop-up was open, hence the second check.
  if (bonus && isOpen(bonus)) endBonus(world, player, bonus, "Declined");
});

levelRaised.listen((world, { player }) => {
  popUp(world, player, "AutomaticUpgradeOfPlayerVIPlevel", "Felicitări!", "<p>Ai urcat la un nou nivel VIP.</p>");
});
