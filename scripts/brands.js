/** By their codes. */
export const brandNames = new Map(
  Object.entries({ CRB: "Corbello", TNL: "Tindral", MRL: "Marleth", PLV: "Pelvora", KSV: "Cassivo", OMBT: "Ombrett" }),
);

/** The brand that a variable asks for. An unknown one ends the command: the app would take its first brand for it. */
export function brandCode(given = "MRL") {
  if (brandNames.has(given)) return given;
  console.error(`There is no brand "${given}". Choose one of ${[...brandNames.keys()].join(", ")}.`);
  process.exit(1);
}
