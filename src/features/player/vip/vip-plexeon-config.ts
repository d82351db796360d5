import { demandTexts, isJson, type Json, parseJsonToMap, parseJsonToString } from "#/core";
import { htmlToText, type PlexeonStaticPage } from "#/features/content";
import type { VipLevel } from "./vip-level";

/** The editors' texts for one level. */
export interface VipCategory {
  readonly levelDisplayName: string;
  /** Under the gauge of a player at this level, with `triggerText` highlighted. */
  readonly headerText: string;
  readonly triggerText: string;
  /** The heading of the benefits, and what stands under it once the level is reached. */
  readonly title: string;
  readonly footer: string;
  readonly benefits: readonly { readonly name: string; readonly description: string }[];
}

export interface VipFaqItem {
  readonly question: string;
  readonly answer: string;
  readonly additionalText: string;
}

export interface VipPlexeonConfig {
  readonly categories: Readonly<Record<VipLevel, VipCategory>>;
  readonly faqItems: readonly VipFaqItem[];
}

/** Lists that belong together by position; the shorter is filled up with empty texts. */
const paired = (left: readonly string[], right: readonly string[]) =>
  Array.from({ length: Math.max(left.length, right.length) }, (_, at) => [left[at] ?? "", right[at] ?? ""] as const);

const readCategory = (json: Json): VipCategory => ({
  levelDisplayName: parseJsonToString(json, "levelDisplayName"),
  headerText: parseJsonToString(json, "headerText"),
  triggerText: parseJsonToString(json, "triggerText"),
  title: parseJsonToString(json, "title"),
  footer: parseJsonToString(json, "footer"),
  benefits: paired(demandTexts(json, "benefits"), demandTexts(json, "descriptions")).map(([name, description]) => ({
    name,
    description,
  })),
});

function fromJson(json: Json): VipPlexeonConfig {
  const of = (level: VipLevel) => readCategory(parseJsonToMap(json.categories, level));
  const answers = demandTexts(json, "answers");
  const notes = demandTexts(json, "additionalTextForAnswer");
  return {
    categories: { none: of("none"), vip1: of("vip1"), vip2: of("vip2"), vip3: of("vip3"), vip4: of("vip4") },
    faqItems: demandTexts(json, "questions").map((question, at) => ({
      question,
      answer: answers[at] ?? "",
      additionalText: notes[at] ?? "",
    })),
  };
}

export const VipPlexeonConfig = {
  initial: fromJson({}),
  fromJson,

  /** Editors type the JSON into a rich-text field; the first language serves all. Throws when it cannot be read. */
  fromPage({ content }: PlexeonStaticPage) {
    const json: unknown = JSON.parse(htmlToText(Object.values(content)[0] ?? ""));
    if (!isJson(json)) throw new TypeError("The VIP page holds no object");
    return fromJson(json);
  },
};
