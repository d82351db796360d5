import { Brand } from "#/config";
import { capitalizeFirstLetter } from "#/core";
import { useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { CountdownButton, showCustomDialog } from "#/ui";
import { goHome } from "../lock-account";

function Confirm({ isPause }: { isPause: boolean }) {
  const { close } = useLayer<boolean>();
  return <CountdownButton isPause={isPause} onPressed={() => close(true)} />;
}

/** True when the player has waited for the countdown and confirmed. The main button gives up and goes home. */
export async function warnOfBreak(isPause: boolean) {
  const texts = LumoraLocale.current;
  const kind = isPause ? "Pause" : "Exclusion";
  const site = capitalizeFirstLetter(Brand.fromEnvironment().webDomain);
  const message = texts[`takeABreakScreenDialog${kind}DescriptionText`](site);
  const answer = await showCustomDialog(`submit${kind}DialogButtonKey`, message, "confirmation", {
    title: isPause ? texts.takeABreakScreenDialogPausePopUpTitleText : texts.takeABreakScreenDialogExclusionTitleText,
    richTexts: ["ATENȚIE", "ATTENTION"].filter((word) => message.includes(word)),
    animation: "09_door_exit_warning",
    continueButtonText: texts[`takeABreakScreenDialog${kind}CancelButtonText`],
    popOnContinue: false,
    onContinue: () => goHome(),
    customButton: <Confirm isPause={isPause} />,
    hideCancelButtonSelfExclusion: true,
  });
  return answer === true;
}
