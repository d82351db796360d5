export interface Point {
  readonly lat: number;
  readonly lng: number;
}

export interface Town extends Point {
  readonly name: string;
  readonly county: string;
  /** How far it reaches, in street blocks. */
  readonly blocks: number;
}

const town = (name: string, county: string, lat: number, lng: number, blocks: number): Town => ({
  name,
  county,
  lat,
  lng,
  blocks,
});

export const towns = [
  town("București", "București", 44.4268, 26.1025, 32),
  town("Cluj-Napoca", "Cluj", 46.7712, 23.6236, 17),
  town("Timișoara", "Timiș", 45.7489, 21.2087, 17),
  town("Iași", "Iași", 47.1585, 27.6014, 16),
  town("Constanța", "Constanța", 44.1798, 28.6148, 13),
  town("Brașov", "Brașov", 45.6579, 25.6012, 15),
  town("Craiova", "Dolj", 44.3302, 23.7949, 14),
  town("Galați", "Galați", 45.4353, 28.008, 13),
  town("Oradea", "Bihor", 47.0465, 21.9189, 13),
  town("Ploiești", "Prahova", 44.9367, 26.0129, 12),
  town("Sibiu", "Sibiu", 45.7983, 24.1256, 12),
  town("Bacău", "Bacău", 46.567, 26.9146, 11),
  town("Pitești", "Argeș", 44.8565, 24.8692, 11),
  town("Arad", "Arad", 46.1866, 21.3123, 11),
  town("Suceava", "Suceava", 47.6514, 26.2556, 10),
  town("Târgu Mureș", "Mureș", 46.5386, 24.5514, 10),
  town("Baia Mare", "Maramureș", 47.6567, 23.585, 10),
  town("Turda", "Cluj", 46.5667, 23.7833, 7),
];

export const streets = [
  "Bulevardul Unirii",
  "Strada Mihai Eminescu",
  "Calea Victoriei",
  "Strada Gării",
  "Bulevardul Independenței",
  "Strada Teilor",
  "Calea București",
  "Piața Libertății",
  "Strada Avram Iancu",
  "Bulevardul Republicii",
  "Strada Morii",
];

/** The size of a street block, in degrees: some 300 m each way. */
export const block: Point = { lat: 0.0028, lng: 0.004 };

/** The street corner so many blocks north and east of a town's centre. */
export const cornerOf = ({ lat, lng }: Town, north: number, east: number): Point => ({
  lat: Number((lat + north * block.lat).toFixed(6)),
  lng: Number((lng + east * block.lng).toFixed(6)),
});

/** As the crow flies. Romania is small enough to count as flat. */
export const metresBetween = (a: Point, b: Point) =>
  111_320 * Math.hypot(a.lat - b.lat, (a.lng - b.lng) * Math.cos(((a.lat + b.lat) * Math.PI) / 360));
