/*
 * Builds the fixed list of tournaments, with their teams, once when the module loads. Each entry
 * in `lines` names a country and a league; `teamNames` combines that country's word lists into
 * clubs or players, and `tournaments` adds ids, category and notes. Nothing is random, so the same
 * lists give the same names and ids on each run. Ids come from places in the lists, so inserting
 * or reordering entries changes the ids of those that follow.
 */
import { type Sport, sports, type Wording, wording } from "./sports";

export interface Team {
  id: number;
  name: string;
}

/**
 * Stands for a country within one sport. Tournaments of the same country and sport get equal but
 * separate objects, so compare them by id.
 */
export interface Category {
  id: number;
  name: Wording;
  isoCode: string;
}

export interface Tournament {
  id: number;
  sport: Sport;
  category: Category;
  name: string;
  position: number;
  /** The first half plays in the calendar, the second in the matches that only the live feed offers. */
  teams: Team[];
  /**
   * Set for the first five football leagues and the first tournament of each other sport, but for
   * no outright.
   */
  isTop: boolean;
  surface: string;
  /** What the bookmaker notes about all its matches. */
  note?: Wording;
}

/** Every club and player is invented. */
const countries = {
  RO: {
    name: wording("România", "Romania"),
    clubs: "Stejarul,Luceafărul,Avântul,Vulturii,Zorile,Cetatea,Șoimii,Plaiul",
    towns:
      "Brădet,Valea Albă,Dealu Frumos,Piatra Roșie,Lunca Veche,Poiana Lină,Râul Verde,Măgura Nouă,Izvoarele,Codrii Mari",
    players: "Brădeanu,Văleanu,Luncaș,Plăieșu,Codrescu,Zorilă,Măgurean,Izvoranu",
  },
  GB: {
    name: wording("Anglia", "England"),
    clubs: "* Rovers,* Town,* Athletic,* United,* Wanderers,* City",
    towns: "Ashmoor,Kingsmere,Redwick,Thornbay,Eastmarch,Highfell,Oakhollow,Stonewold,Wexcombe,Millhaven",
    players: "Ashcombe,Thornwell,Redmayle,Fellowby,Oakhart,Stonebrook,Wexley,Marchbank",
  },
  ES: {
    name: wording("Spania", "Spain"),
    clubs: "Real,Atlético,Deportivo,Unión,Racing",
    towns: "Valdemar,Sierra Alta,Puerto Claro,Montesol,Ríoseco,Las Dunas,Torreluna,Campo Bravo,Marazul,Peñalba",
    players: "Valdemoro,Montesol,Riobravo,Torreluna,Marazul,Peñaclara,Solduna,Altasierra",
  },
  IT: {
    name: wording("Italia", "Italy"),
    clubs: "Virtus,Audace,Pro,Sporting,Libertas",
    towns: "Montechiaro,Portoluce,Valdoro,Roccabella,San Lorino,Campofiore,Lagoverde,Torrealta,Castelmare,Pietrasole",
    players: "Portoluce,Valdoro,Roccabelli,Campofiori,Lagoverdi,Torrealti,Castelmari,Pietrasoli",
  },
  DE: {
    name: wording("Germania", "Germany"),
    clubs: "SV,Eintracht,Fortuna,TSV,Viktoria",
    towns: "Falkenried,Lindenbruck,Rotenfeld,Eichwalden,Sonnenau,Nordhafen,Weidenthal,Steinmark,Silberbach,Hohenlau",
    players: "Falkenried,Lindbruck,Rotenfeld,Eichwald,Sonnauer,Weidenthal,Steinmark,Hohenlau",
  },
  FR: {
    name: wording("Franța", "France"),
    clubs: "Olympique,Stade,AS,Étoile,Racing",
    towns: "Valcreux,Montclair,Rivedor,Beaulac,Port-Lumière,Rochebrise,Clairval,Saint-Aurèle,Boisjoli,Hautecôte",
    players: "Valcreux,Rivedor,Beaulac,Rochebrise,Clairval,Boisjoli,Hautecôte,Montclaire",
  },
  SE: {
    name: wording("Suedia", "Sweden"),
    clubs: "* IF,* BK,* IK,* AIF",
    towns: "Norrhaven,Sundvik,Vintermåla,Björkudde,Granhamn,Ekdala,Solvarp,Lindnäs,Älvtorp,Stenfors",
    players: "Norrhav,Sundvik,Björkudd,Granhamn,Ekdal,Solvarp,Lindnäs,Stenfors",
  },
};

type Line = [country: keyof typeof countries, name: string, surface?: string];

/**
 * The order counts: it sets ids, positions and `isTop`. The outrights repeat the first three
 * football leagues in the same order, because a line's place also decides which clubs it gets.
 */
const lines: Record<keyof typeof sports, Line[]> = {
  football: [
    ["RO", "Liga 1"],
    ["GB", "Crown League"],
    ["ES", "Liga del Sol"],
    ["IT", "Lega Costiera"],
    ["DE", "Meisterliga"],
    ["FR", "Ligue Azur"],
    ["RO", "Liga Carpaților"],
    ["SE", "Norra Serien"],
    ["GB", "Shire Division"],
    ["RO", "Cupa Dunării"],
    ["ES", "Copa Dorada"],
  ],
  tennis: [
    ["RO", "Openul Carpaților", "red_clay"],
    ["FR", "Open du Littoral", "hardcourt_outdoor"],
    ["SE", "Vinter Indoor", "hardcourt_indoor"],
  ],
  basketball: [
    ["RO", "Liga Panourilor"],
    ["ES", "Liga Canasta"],
    ["IT", "Serie Oro"],
  ],
  handball: [
    ["RO", "Liga Semicercului"],
    ["DE", "Hallenliga"],
  ],
  hockey: [
    ["SE", "Isligan"],
    ["DE", "Eispokal"],
  ],
  volleyball: [
    ["RO", "Divizia Fileului"],
    ["IT", "Lega della Rete"],
  ],
  tableTennis: [["DE", "Tischmeister Cup"]],
  futsal: [["ES", "Liga de Sala"]],
  badminton: [["GB", "Shuttle Masters"]],
  outrights: [
    ["RO", "Liga 1"],
    ["GB", "Crown League"],
    ["ES", "Liga del Sol"],
  ],
};

const cupNote = wording("Pariurile se decid după timpul regulamentar.", "Bets are settled on regular time.");

/**
 * Here the teams are single players, named from the players' lists and not from clubs and towns.
 */
const soloSports = [sports.tennis, sports.tableTennis, sports.badminton];

/**
 * Keeps a club's sections apart by name; a sport that is missing here, such as football, adds
 * nothing.
 */
const sections = new Map([
  [sports.basketball, " BC"],
  [sports.handball, " HC"],
  [sports.hockey, " Ice"],
  [sports.volleyball, " VC"],
  [sports.futsal, " Futsal"],
]);

/**
 * `shift` turns the lists, so that two leagues of one country do not pair the same clubs with the
 * same towns.
 */
function teamNames([country]: Line, sport: Sport, shift: number) {
  const { clubs, towns, players } = countries[country];
  if (soloSports.includes(sport)) {
    // The country's own players come first and the others follow; the Set then drops their second
    // mention. With shift 2 the first Romanian is "Brădeanu C.", since the initials start at the
    // third letter.
    const everybody = [players, ...Object.values(countries).map((each) => each.players)].join().split(",");
    return [...new Set(everybody)].map((name, at) => `${name} ${"ABCDEILMNRSTV".charAt((at + shift) % 13)}.`);
  }
  const forms = clubs.split(",");
  const clubsFrom = (first: number) =>
    towns.split(",").map((town, at) => {
      const form = forms[(first + at) % forms.length]!;
      // A star marks where the town goes: "* Rovers" gives "Ashmoor Rovers", while "Real" is put
      // in front as in "Real Valdemar".
      return (form.includes("*") ? form.replace("*", town) : `${form} ${town}`) + (sections.get(sport) ?? "");
    });
  // Two rounds over the ten towns give twenty clubs, the halves that `teams` speaks of. The second
  // starts three forms later, and as no country's number of forms divides 3, each town gets
  // another club: with shift 0, "Stejarul Brădet" and then "Vulturii Brădet".
  return [...clubsFrom(shift), ...clubsFrom(shift + 3)];
}

export const tournaments: Tournament[] = Object.entries(sports).flatMap(([key, sport]) =>
  lines[key as keyof typeof sports].map((line, at) => {
    const [isoCode, name, surface = ""] = line;
    // The second tournament of a sport with id 4 gets 402, and its teams 40200 onwards. There is
    // room for 100 teams, and the longest list, the players', has at most 56.
    const id = sport.id * 100 + at + 1;
    // Leaves ten ids per sport for the seven countries; an eleventh country would run into the
    // next sport's ids.
    const categoryId = sport.id * 10 + Object.keys(countries).indexOf(isoCode);
    // An outright names the clubs of the football league that it is about.
    const shift = at + (sport === sports.outrights ? 0 : sport.position - 1);
    // The note goes by the name: "Cupa Dunării" and "Copa Dorada" get it, "Tischmeister Cup" does
    // not. Team ids belong to the tournament, so a club has another id in an outright than in its
    // league.
    return {
      id,
      sport,
      category: { id: categoryId, name: countries[isoCode].name, isoCode },
      name,
      position: at + 1,
      teams: teamNames(line, sport, shift).map((team, place) => ({ id: id * 100 + place, name: team })),
      isTop: sport !== sports.outrights && at < (sport === sports.football ? 5 : 1),
      surface,
      note: /^(Cupa|Copa) /.test(name) ? cupNote : undefined,
    };
  }),
);
