import { instanceOf, parseJsonToBool, parseJsonToRecords, parseJsonToString } from "#/core";
import { AppLanguageModel } from "#/texts";
import labels from "./labels.json";

const readSportLabels = (json: unknown) => ({
  statuses: new Map(
    parseJsonToRecords(json, "labels", (it) => [parseJsonToString(it, "MTS Period ID"), parseJsonToString(it, "RO")]),
  ),
  hideNonFirstActualRound: parseJsonToBool(json, "hideNonFirstActualRound"),
  isRoundPointsLabelFirst: parseJsonToBool(json, "isRoundPointsLabelFirst"),
  isRoundPointsColumnNeeded: parseJsonToBool(json, "isRoundPointsColumnNeeded", true),
  pointsRoundColumnName: parseJsonToString(json, "roundPointsColumnLabel"),
  scoreLabelLetter: parseJsonToString(json, "scoreLabelLetter"),
});

const isRomanian = () => AppLanguageModel.instance.appLocale.value.name === "ro";

/** Each sport's Romanian words for the live feed's periods and statuses. Other languages take the feed's own. */
export class LiveLabelUtils {
  static get instance() {
    return instanceOf(this);
  }

  readonly #sports;

  constructor(table: Record<string, unknown> = labels) {
    this.#sports = new Map(Object.entries(table).map(([sportId, json]) => [sportId, readSportLabels(json)]));
  }

  isRoundPointsColumnFirst(sportId: string) {
    return this.#sports.get(sportId)?.isRoundPointsLabelFirst ?? false;
  }

  isRoundPointsColumnNeeded(sportId: string) {
    return this.#sports.get(sportId)?.isRoundPointsColumnNeeded ?? true;
  }

  isRoundColumnNeeded(period: string, sportId: string) {
    return period !== "2R" || !this.#sports.get(sportId)?.hideNonFirstActualRound;
  }

  /** The sport's letter comes first: "10Q" reads "R10". */
  getScoreLabel(periodName: string, sportId: string, { isFinalScoreColumn = false } = {}) {
    if (!isRomanian()) return periodName;
    const sport = this.#sports.get(sportId);
    if (isFinalScoreColumn) return sport?.pointsRoundColumnName ?? periodName;
    const lettered = periodName.replaceAll(/[a-z]/gi, (letter) => sport?.scoreLabelLetter || letter);
    return lettered.replace(/^([^a-z]+)(.*)$/i, "$2$1");
  }

  /** Only a status that has a label takes the suffix. */
  getCurrentStatusTranslation(translation: string, status: string, suffix: string, sportId: string) {
    const label = isRomanian() ? this.#sports.get(sportId)?.statuses.get(status) : undefined;
    return label === undefined ? translation : label + suffix;
  }
}
