import { startWith } from "rxjs";
import { LiveCubit } from "#/features/sports/offer";
import { ConfiguredClientRules } from "./rules/configured-client-rules";

/** Loads the ticket limits, and again whenever the live feed says that they have changed. */
export default function startTickets() {
  LiveCubit.instance.configChanges
    .pipe(startWith(undefined))
    .subscribe(() => void ConfiguredClientRules.instance.getClientConfiguration());
}
