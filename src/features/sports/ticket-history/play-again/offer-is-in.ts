import { firstValueFrom, timeout } from "rxjs";
import { becomesTrue } from "#/features/sports/offer";

/** A ticket can be open before the offer has come. Throws when that takes too long. */
export const offerIsIn = (isLoaded: () => boolean) => firstValueFrom(becomesTrue(isLoaded).pipe(timeout(10_000)));
