import { classes } from "#/ui";
import { Agency } from "./agency";
import css from "./agency-opening-hours.module.css";

export function AgencyOpeningHours({ agency }: { agency: Agency }) {
  return (
    <span class={css.hours}>
      <span class={classes(css.badge, Agency.isOpen(agency) && css.open)}>{Agency.agencyOpeningHours(agency)}</span>
      {!Agency.isNonStop(agency) && <span>{Agency.casinoProgram(agency)}</span>}
    </span>
  );
}
