import { useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { showPlatformFailure, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { AnimatedPicture, CustomElevationButton, InputField, showCustomDialog } from "#/ui";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { BonusPopupModel } from "../popups/bonus-popup-model";
import css from "./bonus-history-screen.module.css";

/** Goes on to its dialogs also when the player has left the tab. */
async function redeem(code: string) {
  const isSamePlayer = UserModel.instance.watchPlayer();
  try {
    await BonusRestApiDataProvider.instance.bonusOptIn(code);
  } catch (failure) {
    if (isSamePlayer()) await showPlatformFailure(failure);
    return;
  }
  if (!isSamePlayer()) return;
  const message = LumoraLocale.current.bonusScreenBonusCodeActivated;
  await showCustomDialog("optinBonusCodeDialogButtonKey", message, "success", {
    animation: "37_treasure_chest_opened",
  });
  void BonusPopupModel.instance.handlePopups();
}

export function BonusCodeWidget() {
  const [code, isLoading] = [useSignal(""), useSignal(false)];
  const texts = LumoraLocale.current;

  async function submit(event: Event) {
    event.preventDefault();
    const text = code.peek().trim();
    if (text === "") return;
    await runAlone(isLoading, () => redeem(text).finally(() => (code.value = "")));
  }

  return (
    <form class={css.code} onSubmit={(event) => void submit(event)}>
      <AnimatedPicture name="36_treasure_chest_empty" class={css.chest} />
      <InputField
        controller={code}
        labelText={texts.bonusScreenBonusCodeHint}
        enabled={!isLoading.value}
        autocorrect={false}
        textInputAction="send"
        testId="bonusCodeInputField"
      />
      <CustomElevationButton
        type="submit"
        isEnabled={code.value !== ""}
        isBusy={isLoading.value}
        testId="bonusCodeButton"
      >
        {texts.bonusScreenBonusCodeConfirm}
      </CustomElevationButton>
    </form>
  );
}
