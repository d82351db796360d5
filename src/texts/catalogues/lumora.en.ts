/*
 * Merges the English text groups into one flat catalogue, so a text is looked up by a single key.
 * The Romanian catalogue is imported as a type only: it fixes the expected shape and adds no
 * runtime dependency.
 */
import type { Catalogue } from "./catalogue";
import type ro from "./lumora.ro";
import { casino } from "./lumora/en/casino";
import { deposits } from "./lumora/en/deposits";
import { documents } from "./lumora/en/documents";
import { frame } from "./lumora/en/frame";
import { gameHistory } from "./lumora/en/game-history";
import { information } from "./lumora/en/information";
import { playerAccount } from "./lumora/en/player-account";
import { promotions } from "./lumora/en/promotions";
import { responsibleGaming } from "./lumora/en/responsible-gaming";
import { selfService } from "./lumora/en/self-service";
import { withdrawals } from "./lumora/en/withdrawals";

/**
 * Later spreads win, so a key repeated in two groups silently takes the value from the lower one.
 */
const en: Catalogue<typeof ro> = {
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

export default en;
