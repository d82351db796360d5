import { type Call, field, gate, refuse, brands } from "../../core";

const apiKeys: unknown[] = ["D83B0E57-C1A4-4F62-9E07-5B2CA8F1D496", "6F2C84D1-3B7E-4C09-A5D8-91E0B4F7C263", "1234"];

gate("pgapi", ({ headers }) => {
  if (!apiKeys.includes(headers["x-api-key"])) throw refuse("InvalidApiKey", 403);
});

/** The brand that a body or a query names by its portal id. */
export function portalOf(given: Call["body"], key = "portalId") {
  const portalId = field(given, key, "string");
  const brand = Object.values(brands).find((each) => each.portalId === portalId);
  if (!brand) throw refuse("UnableToResolveBrand");
  return brand;
}
