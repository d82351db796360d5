export { OriginalVaticorModel } from "./predictions/original-vaticor-model";

/**
 * The import waits for the call; once it has succeeded, later calls get the same module without
 * running it again.
 */
export const loadVaticorStart = () => import("./predictions/start-vaticor");
export const loadVaticorMainScreen = () => import("./predictions/vaticor-main-screen");
export const loadTombolaFestivoraScreen = () => import("./raffle/tombola-festivora-screen");
export const loadPelvoraSummerPromoScreen = () => import("./summer/pelvora-summer-promo-screen");
