import { Brand } from "#/config";
import { pathSegments } from "#/core";

/** A link into the app, taken apart. Every path exists in Romanian and in English. */
export class DeepLink {
  /** Without empty segments and without the language markers: "en" anywhere, "ro" in front. */
  readonly segments: string[];
  readonly isEnglish: boolean;

  constructor(readonly url: URL) {
    const all = pathSegments(url);
    this.segments = all.filter((segment, at) => segment !== "en" && (at > 0 || segment !== "ro"));
    this.isEnglish = all.includes("en");
  }

  get last() {
    return this.segments.at(-1) ?? "";
  }

  startsWith(...names: string[]) {
    return names.includes(this.segments[0] ?? "");
  }

  endsWith(...names: string[]) {
    return names.includes(this.last);
  }

  query(key: string) {
    return this.url.searchParams.get(key) ?? undefined;
  }

  get isForeign() {
    return !Brand.fromEnvironment().owns(this.url);
  }
}
