import { Brand } from "#/config";
import { useBack } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { AnimatedPicture, usePageName } from "#/ui";
import css from "./maintenance.module.css";

export default function MaintenanceScreen() {
  useBack(() => true);
  const texts = LumoraLocale.current;
  usePageName(texts.maintenanceScreenInfoTitle);
  return (
    <div class={css.screen} data-testid="maintenanceScreen">
      <AnimatedPicture name="28_coffee_cup" size={160} />
      <h1>{texts.maintenanceScreenInfoTitle}</h1>
      <p>{texts.maintenanceScreenInfoDescription(Brand.fromEnvironment().displayName)}</p>
    </div>
  );
}
