import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import css from "./result.module.css";

export function LocateAgencyButton() {
  return (
    <button type="button" class={css.locate} onClick={() => void openRoute("agenciesMapRoute")}>
      <SvgIcon name="ui/location" />
      {SportsbookLocale.current.locateNearestAgency(Brand.fromEnvironment().cageCode)}
      <SvgIcon name="forward" size={20} />
    </button>
  );
}
