import { settings } from "#/config";
import {
  BaseRestApiRequestHandler,
  formatDate,
  type Json,
  parseDateTime,
  parseJsonToInt,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { ParticipantDataProvider } from "../participation/participant-data-provider";

export interface DrawDate {
  readonly at: Date;
  /** The day as the service wrote it, whatever the phone's time zone makes of `at`. */
  readonly day: Date;
}

export interface Winner {
  readonly username: string;
  readonly prizeType: string;
  readonly prizeAmount: string;
}

/** Nothing for a draw of another colour, or one whose date cannot be read. */
function readBlueDrawDate(json: Json): DrawDate[] {
  const text = parseJsonToString(json, "date");
  const [at, day] = [parseDateTime(text), parseDateTime(text.replace(/[T ].*/i, ""))];
  return json.drawType === "BLUE_DRAW" && at && day ? [{ at, day }] : [];
}

const readWinner = (json: Json): Winner => ({
  username: parseJsonToString(json, "username"),
  prizeType: parseJsonToString(json, "prizeType"),
  prizeAmount: parseJsonToString(json, "prizeAmount"),
});

class TombolaHttpHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.gamificationHost;
  }
}

export class TombolaDataProvider extends ParticipantDataProvider {
  protected readonly api = new TombolaHttpHandler();
  protected readonly brand = "3";
  protected readonly groupId = "3";
  readonly #firstPage = { pageSize: 100, brand: this.brand, pageOffSet: 0 };

  /** "print1" is the blue ticket, "print2" the magenta one. */
  getUserPoints(username: string, printType: "print1" | "print2") {
    const query = { username, type: "monthly", brand: this.brand, printType };
    return this.read("/points/user", query, (json) => parseJsonToInt(json, "points"), { points: 0 });
  }

  /** The dates of the blue draws, oldest first. The magenta ones are held on the same days. */
  async getWinnersOnlineList() {
    const read = (json: Json) => parseJsonToRecords(json, "data", readBlueDrawDate).flat();
    const dates = await this.read("/winners/draws", this.#firstPage, read);
    return dates?.sort((a, b) => a.at.getTime() - b.at.getTime());
  }

  fetchOnlineWinners(drawType: "BLUE_DRAW" | "MAGENTA_DRAW", { day }: DrawDate) {
    const query = { drawType, date: formatDate(day, "yyyy-M-d"), ...this.#firstPage };
    return this.read("/winners", query, (json) => parseJsonToRecords(json, "data", readWinner));
  }
}
