import { withoutSpaces } from "#/core";
import { prematchTicketCodeExtractor } from "#/features/sports/tickets";

const readingsNeeded = 10;
const longestPlainCode = 19;

function readingOf(scanned: string) {
  const text = withoutSpaces(scanned);
  return text.length > longestPlainCode ? (prematchTicketCodeExtractor.exec(text)?.[0] ?? "") : text;
}

/** Of equally common ones, the first. */
function mostCommonElement(texts: readonly string[]) {
  const count = (text: string) => texts.filter((each) => each === text).length;
  return texts.reduce((best, text) => (count(text) > count(best) ? text : best));
}

/** A single frame can be misread, so the readings vote. Nothing is read until the winner's check has ended. */
export class ScannedCodes {
  #readings: string[] = [];

  constructor(private readonly check: (code: string) => Promise<unknown>) {}

  /** Takes the texts of the barcodes in one frame. */
  async handleDetection(capture: readonly string[]) {
    if (this.#readings.length >= readingsNeeded) return;
    this.#readings.push(...capture.map(readingOf));
    if (this.#readings.length < readingsNeeded) return;
    await this.check(mostCommonElement(this.#readings));
    this.#readings = [];
  }
}
