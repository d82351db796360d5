// Place search and road distances. In production the gateway adds the key; here none is needed.
import { field, service } from "../core";
import { agencies } from "../domain/agencies/agencies";
import { metresBetween, type Point, towns } from "../domain/agencies/towns";
import { plain } from "../domain/casino/games";

/**
 * Street numbers are cut off, so "Strada Lungă nr. 5" in Brașov becomes "Strada Lungă, Brașov".
 * Agencies in one street then share a name, and only the first keeps its place and coordinates.
 * Ids are given after that filter, so they shift when the lists change.
 */
const places = [
  ...towns.map(({ name, lat, lng }) => ({ name, lat, lng })),
  ...agencies.map(({ address, city, latitude, longitude }) => ({
    name: `${address.replace(/ nr\..*/, "")}, ${city}`,
    lat: latitude,
    lng: longitude,
  })),
]
  .filter(({ name }, at, all) => all.findIndex((other) => other.name === name) === at)
  .map(({ name, ...location }, at) => ({ id: `place-${at + 1}`, description: `${name}, România`, location }));

/**
 * A missing or unreadable half becomes NaN, which the directions handler looks for in the
 * distance.
 */
function pointOf(pair: string): Point {
  const [lat = Number.NaN, lng = Number.NaN] = pair.split(",").map(Number);
  return { lat, lng };
}

service("maps", "/maps/api", {
  "GET /place/autocomplete/json": ({ query }) => {
    // Each word must occur somewhere in the description, in any order and also as part of a word.
    // A trailing space adds an empty word, which matches everything.
    const words = plain(field(query, "input", "string")).split(/[\s,]+/);
    const predictions = places
      .filter(({ description }) => words.every((word) => plain(description).includes(word)))
      .slice(0, 5)
      .map(({ id, description }) => ({ place_id: id, description }));
    return { predictions, status: predictions.length ? "OK" : "ZERO_RESULTS" };
  },

  "GET /place/details/json": ({ query }) => {
    const place = places.find(({ id }) => id === query.place_id);
    return place ? { result: { geometry: { location: place.location } }, status: "OK" } : { status: "NOT_FOUND" };
  },

  "GET /directions/json": ({ query }) => {
    const straight = metresBetween(
      pointOf(field(query, "origin", "string")),
      pointOf(field(query, "destination", "string")),
    );
    if (Number.isNaN(straight)) return { routes: [], status: "INVALID_REQUEST" };
    // Road distance is estimated as the straight line plus 30 percent: 1000 metres give 1300.
    return { routes: [{ legs: [{ distance: { value: Math.round(straight * 1.3) } }] }], status: "OK" };
  },
});
