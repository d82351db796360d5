import { decodeJson, parseJsonToMap, parseJsonToString } from "#/core";

/** The sportsbook platform's products speak the protocol of the iframe resizer, and only once they have been greeted. */
const prefix = "[iFrameSizer]dozoz-plugin:";

/** No logging, no automatic resizing, in-page links on. */
export const greeting = `${prefix}8:false:false:32:true:false:null:bodyOffset:null:null:0:true:parent:scroll`;

/** "<prefix>height:width:message:<JSON>" → the message's type, with the address after a "routeChanged". Else "". */
export function readProductMessage(data: unknown) {
  if (typeof data !== "string" || !data.startsWith(prefix)) return "";
  const [, , kind, ...rest] = data.slice(prefix.length).split(":");
  try {
    const message = kind === "message" ? decodeJson(rest.join(":")) : {};
    const type = parseJsonToString(message, "type");
    return type === "routeChanged" ? `${type} ${parseJsonToString(parseJsonToMap(message, "data"), "url")}` : type;
  } catch {
    return "";
  }
}

/** Sets the parameter "lang", if the address has one. */
export function inLanguage(launchUrl: string, languageCode: string) {
  const address = new URL(launchUrl);
  if (!address.searchParams.has("lang")) return launchUrl;
  address.searchParams.set("lang", languageCode);
  return address.href;
}
