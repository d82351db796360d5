import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

/** Nobody could tell whether the new password holds. */
export function tellPasswordInDoubt() {
  const texts = LumoraLocale.current;
  return showCustomDialog("passwordInDoubtButtonKey", texts.changePasswordInDoubt, "custom", {
    title: texts.changePasswordInDoubtTitle,
    animation: "29_cactus_warning",
  });
}
