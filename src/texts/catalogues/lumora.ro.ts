/*
 * Merges the Romanian text groups into one flat object. Its inferred type is the shape that the
 * English catalogue is checked against.
 */
import { casino } from "./lumora/ro/casino";
import { deposits } from "./lumora/ro/deposits";
import { documents } from "./lumora/ro/documents";
import { frame } from "./lumora/ro/frame";
import { gameHistory } from "./lumora/ro/game-history";
import { information } from "./lumora/ro/information";
import { playerAccount } from "./lumora/ro/player-account";
import { promotions } from "./lumora/ro/promotions";
import { responsibleGaming } from "./lumora/ro/responsible-gaming";
import { selfService } from "./lumora/ro/self-service";
import { withdrawals } from "./lumora/ro/withdrawals";

/**
 * Carries no annotation, so its type follows the groups exactly; on a repeated key the later
 * spread wins.
 */
const ro = {
  ...frame,
  ...playerAccount,
  ...deposits,
  ...withdrawals,
  ...responsibleGaming,
  ...information,
  ...casino,
  ...promotions,
  ...documents,
  ...gameHistory,
  ...selfService,
};

/**
 * Adding, renaming or removing a key in any group changes this type, and the English side has to
 * follow.
 */
export default ro;
