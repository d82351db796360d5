export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const toPascalCase = (text: string) => text.split(/ +/).map(capitalizeFirstLetter).join(" ");

export const withoutSpaces = (text: string) => text.replaceAll(" ", "");

/** "Brașov " → "brasov", to search by: few players type the marks, and a phone's keyboard ends each word with a space. */
export const toSearchable = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase().trim();

/** Letters that decomposition does not reduce, each followed by what stands for it. */
const irregular = new Map(
  "ÆAE,æae,ŒOE,œoe,ĲIJ,ĳij,ÐD,ĐD,ðd,đd,ÞTH,þth,ßSS,ØO,øo,ĦH,ħh,ıi,ĸk,ĿL,ŁL,ŀl,łl,ŉn,ŋn,ŊN,ŦT,ŧt,×x,÷ "
    .split(",")
    .map((pair) => [pair.charAt(0), pair.slice(1)]),
);

/** "ș" and "ț" with a comma below stay: the web site's links are made by the same rule. */
export const replaceAllDiacritics = (text: string) =>
  text.replace(/[À-ž]/g, (letter) => irregular.get(letter) ?? letter.normalize("NFD").replace(/\p{M}/gu, ""));

/** "Liga Campionilor 2" → "liga-campionilor-2" */
export const transformToUrlParamStyle = (name: string) =>
  replaceAllDiacritics(name)
    .replaceAll(" ", "-")
    .replace(/[^A-Za-z0-9-]/g, "")
    .replace(/-+/g, "-")
    .toLowerCase();

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

export const pathSegments = ({ pathname }: URL) => pathname.split("/").filter(Boolean).map(decoded);
