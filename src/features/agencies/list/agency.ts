import { type Json, parseJsonToBool, parseJsonToDouble, parseJsonToInt, parseJsonToString } from "#/core";
import { LumoraLocale } from "#/texts";

/** A retail shop. A distance makes a copy, so two records are the same agency when their `shopId` is. */
export interface Agency {
  readonly shopId: string;
  readonly active: boolean;
  readonly shopName: string;
  readonly address: string;
  readonly sector: string;
  readonly city: string;
  /** The county. */
  readonly state: string;
  readonly latitude: number;
  readonly longitude: number;
  /** "HH:mm" or "NON-STOP". */
  readonly openingHour: string;
  readonly closingHour: string;
  /** What a cash withdrawal names as its club. */
  readonly marketingSourceId: number;
  /** In metres; -1 when there is none to show. */
  readonly distance: number;
}

const fromJson = (json: Json): Agency => ({
  shopId: parseJsonToString(json, "shopId"),
  active: parseJsonToBool(json, "active"),
  shopName: parseJsonToString(json, "shopName"),
  address: parseJsonToString(json, "address"),
  sector: parseJsonToString(json, "sector"),
  city: parseJsonToString(json, "city"),
  state: parseJsonToString(json, "state"),
  latitude: parseJsonToDouble(json, "latitude", 0),
  longitude: parseJsonToDouble(json, "longitude", 0),
  openingHour: parseJsonToString(json, "openingHour").replaceAll(" ", ""),
  closingHour: parseJsonToString(json, "closingHour").replaceAll(" ", ""),
  marketingSourceId: parseJsonToInt(json, "marketingSourceId"),
  distance: -1,
});

/** NaN for what is no time of day, and so the agency counts as closed. */
function minutesOf(time: string) {
  const [, hour, minute] = /^(\d{1,2}):(\d{2})/.exec(time) ?? [];
  return Number(hour) * 60 + Number(minute);
}

const isNonStop = ({ openingHour, closingHour }: Agency) => openingHour === "NON-STOP" && closingHour === "NON-STOP";

function isOpen(agency: Agency, at = new Date()) {
  if (isNonStop(agency)) return true;
  const [opens, closes] = [minutesOf(agency.openingHour), minutesOf(agency.closingHour)];
  const now = at.getHours() * 60 + at.getMinutes();
  return opens > closes ? now >= opens || now < closes : now >= opens && now < closes;
}

/** "850 m" or "1.2 km". */
export const formatMetres = (metres: number) =>
  metres < 1000 ? `${Math.trunc(metres)} m` : `${(metres / 1000).toFixed(1)} km`;

export const Agency = {
  fromJson,
  initial: fromJson({}),
  isNonStop,
  isOpen,
  isInitialized: ({ shopId }: Agency) => shopId !== "",
  formattedDistance: ({ distance }: Agency) => `~ ${formatMetres(distance)}`,
  casinoProgram: ({ openingHour, closingHour }: Agency) => `${openingHour} - ${closingHour}`,
  cityName: ({ city, sector }: Agency) => (sector ? `${city}, ${sector}` : city),

  agencyOpeningHours(agency: Agency) {
    const texts = LumoraLocale.current;
    if (isNonStop(agency)) return `${texts.withdrawalScreenOpenText} ${agency.openingHour}`;
    return isOpen(agency) ? texts.withdrawalScreenOpenText : texts.withdrawalScreenClosedText;
  },
};
