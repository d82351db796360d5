import { brands, type BrandCode, Random, stateReport } from "../../core";
import { cornerOf, streets, towns } from "./towns";

const random = new Random("agencies");
const hours = [
  ["09:00", "21:00"],
  ["NON-STOP", "NON-STOP"],
  ["08:00", "23:00"],
  ["10 : 00", "02 : 00"],
  ["NON-STOP", "NON-STOP"],
  ["22:00", "06:00"],
] as const;

/** Every chain has three shops in the capital, and then goes from town to town. */
function chain(brand: BrandCode, firstId: number, count: number) {
  return Array.from({ length: count }, (_, at) => {
    const town = towns[Math.max(0, at - 2) % towns.length]!;
    const reach = Math.floor(town.blocks / 2);
    const { lat, lng } = cornerOf(town, random.int(-reach, reach), random.int(-reach, reach));
    const [openingHour, closingHour] = hours[at % hours.length]!;
    return {
      shopId: String(firstId + at),
      active: true,
      shopName: `${brands[brand].name} ${town.name} ${at + 1}`,
      address: `${random.pick(streets)} nr. ${random.int(1, 140)}`,
      sector: town === towns[0] ? `Sector ${random.int(1, 6)}` : "",
      city: town.name,
      state: town.county,
      latitude: lat,
      longitude: lng,
      openingHour,
      closingHour,
      /** What a cash withdrawal sends as "clubId". */
      marketingSourceId: brands[brand].id * 1000 + at + 1,
    };
  });
}

/** The shops of all brands, as the player-account platform lists them: with its own till, and one that has shut. */
export const agencies = [
  ...chain("CRB", 1001, 20),
  ...chain("TNL", 100_777, 12),
  ...chain("MRL", 200_123, 26),
  ...chain("PLV", 300_101, 12),
  ...chain("OMBT", 400_101, 10),
  { ...chain("CRB", 9999, 1)[0]!, shopName: "Casierie centrală", marketingSourceId: 9999 },
  { ...chain("MRL", 200_999, 1)[0]!, shopName: "Marleth Obor", active: false, marketingSourceId: 4999 },
];

stateReport("agencies", () => agencies);
