/*
 * Lets the player pick one of three chests and then shows what lies in them. A pick marks the
 * chest, claims the reward in the background, waits for the fade and opens all three, with the won
 * card in the chosen one and the other cards beside it. The button that then appears leads to the
 * place where the prize is used.
 */
import { useSignal } from "@preact/signals";
import { useState } from "preact/hooks";
import { delay } from "#/core";
import type { Closable } from "#/navigation";
import { classes } from "#/ui";
import { CustomButton } from "../look/custom-button";
import { wheelPicture } from "../look/wheel-pictures";
import { nameOf, wheelTexts } from "../look/wheel-texts";
import { PrizeCard } from "../service/prizes";
import { WheelOfFortuneModel } from "../spin/wheel-of-fortune-model";
import { navigateTo } from "./leave-wheel";
import { placeOfUse, splitRewardText } from "./prize-rules";
import css from "./results.module.css";
import { WheelDialog } from "./wheel-dialog";

/**
 * Also given to the style sheet as `--fade`, so the wait in `open` and the fading share one
 * length.
 */
const fadeTime = 800;
const chests = [0, 1, 2];

function OpenedChest({ card, isChosen }: { card: PrizeCard | undefined; isChosen: boolean }) {
  // "50 lei bonus cash" gives "50 lei" in bold and the rest after it. A name without an amount is
  // bold as a whole, and a missing card leaves the text empty.
  const [head, rest] = splitRewardText(card ? nameOf(card) : "");
  return (
    <div class={classes(css.opened, isChosen && css.chosen)} data-testid="openedChest">
      <img src={wheelPicture(isChosen ? "opened_chest" : "empty_chest")} alt="" />
      <p>
        <b>{head || rest}</b> {head && rest}
      </p>
    </div>
  );
}

/** The prize is fixed before the dialog opens: it lies in whichever chest the player picks. */
export function TreasureChestSelect({ close }: Closable) {
  const [model, texts] = [WheelOfFortuneModel.instance, wheelTexts()];
  // State keeps the cards of the first render, so a later change of `rewardData` cannot swap the
  // prizes while the dialog is open.
  const [{ winningPrizeCard: won, nonWinningPrizeCards: others }] = useState(model.rewardData.peek());
  // Is -1 until a pick. With chest 1 picked, chest 0 takes `others[0]` and chest 2 takes
  // `others[1]`, as places after the pick move down by one.
  const selectedChest = useSignal(-1);
  const isOpened = useSignal(false);
  const selected = selectedChest.value;

  async function open(chest: number) {
    // The pick is stored before the first await, so a second tap during the fade returns here and
    // does not claim again.
    if (selectedChest.peek() >= 0) return;
    selectedChest.value = chest;
    void model.claimReward();
    // Without other cards there is nothing to fill the remaining chests, so the dialog closes with
    // the claim already under way.
    if (!others.length) return close();
    await delay(fadeTime);
    isOpened.value = true;
  }

  const isForDeposit = PrizeCard.navigateTo(won) === "deposit";
  return (
    <WheelDialog testId="luckyWheelTreasureChestDialog">
      <header class={css.header} aria-live="polite">
        {isOpened.value ? (
          <>
            <p class={css.praise}>{texts.luckyWheelCongratulationsText}</p>
            <h2 class={css.title}>{nameOf(won)}</h2>
            <p>{won.gameName ? `${texts.luckyWheelAtGame} ${won.gameName}` : " "}</p>
          </>
        ) : (
          <>
            <h2 class={css.title}>{texts.luckyWheelTreasureChestDialogText1}</h2>
            <p>{texts.luckyWheelTreasureChestDialogText2}</p>
          </>
        )}
      </header>
      <div class={css.chests} style={{ "--fade": `${fadeTime}ms` }}>
        {chests.map((at) =>
          isOpened.value ? (
            <OpenedChest
              key={at}
              card={at === selected ? won : others[at > selected ? at - 1 : at]}
              isChosen={at === selected}
            />
          ) : (
            <button
              key={at}
              type="button"
              class={classes(css.closed, selected >= 0 && css.fading, at === selected && css.chosen)}
              aria-label={`${texts.luckyWheelTreasureChestDialogText1} ${at + 1}`}
              onClick={() => void open(at)}
            >
              <img src={wheelPicture("closed_chest")} alt="" />
            </button>
          ),
        )}
      </div>
      {isOpened.value && (
        <CustomButton
          label={(isForDeposit
            ? texts.luckyWheelDepositNowButtonText
            : texts.luckyWheelPlayNowButtonText
          ).toUpperCase()}
          onPressed={() => navigateTo(...placeOfUse(won, model.winningSlice.peek()?.prizeType))}
        />
      )}
    </WheelDialog>
  );
}
