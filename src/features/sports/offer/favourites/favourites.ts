import { signal } from "@preact/signals";
import { instanceOf } from "#/core";
import { openBox } from "#/platform";

/** A set of keys on the device. It reads as empty until its box has opened; whoever read it then follows. */
class FavouriteBox {
  readonly #keys = signal<ReadonlySet<string>>(new Set());
  readonly #earlyToggles = new Map<string, boolean>();
  readonly #box;

  constructor(name: string) {
    this.#box = openBox(name).then((box) => {
      const marks = new Map([...box.entries(), ...this.#earlyToggles]);
      const keys = [...marks.keys()].filter((key) => marks.get(key) === true);
      if (keys.length) this.#keys.value = new Set(keys);
      return box;
    });
  }

  has(key: string | number) {
    return this.#keys.value.has(String(key));
  }

  where(isWanted: (key: string) => boolean) {
    return [...this.#keys.value].filter(isWanted);
  }

  async set(id: string | number, isFavourite: boolean) {
    const key = String(id);
    const others = [...this.#keys.peek()].filter((each) => each !== key);
    this.#keys.value = new Set(isFavourite ? [...others, key] : others);
    this.#earlyToggles.set(key, isFavourite);
    const box = await this.#box;
    await (isFavourite ? box.put(key, true) : box.delete(key));
  }
}

export class FavoriteMarketDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #prematch = new FavouriteBox("favoriteMarkets");
  readonly #live = new FavouriteBox("favoriteLiveMarkets");

  isFavoritePrematchMarket(marketId: number) {
    return this.#prematch.has(marketId);
  }

  toggleFavoritePrematchMarket(marketId: number, isFavourite: boolean) {
    void this.#prematch.set(marketId, isFavourite);
  }

  /** Takes a market's `idMb`, or the key made from it, and its type if that has lines: they differ from match to match. */
  isFavoriteLiveMarket(idMb: string, typeOfLines?: string) {
    return this.#starred(idMb, typeOfLines).length > 0;
  }

  toggleFavoriteLiveMarket(idMb: string, isFavourite: boolean, typeOfLines?: string) {
    const keys = isFavourite ? [liveMarketKey(idMb)] : this.#starred(idMb, typeOfLines);
    for (const key of keys) void this.#live.set(key, isFavourite);
  }

  /** Any line stands for all of its type. */
  #starred(idMb: string, typeOfLines?: string) {
    const own = liveMarketKey(idMb);
    return this.#live.where((key) => key === own || (!!typeOfLines && key.startsWith(`/${typeOfLines}/`)));
  }
}

/** From its first "/" on, the id is the same for this market in every match. */
const liveMarketKey = (idMb: string) => idMb.slice(Math.max(0, idMb.indexOf("/")));

export class FavoriteTournamentDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #prematch = new FavouriteBox("favoriteTournaments");
  readonly #live = new FavouriteBox("favoriteLiveTournaments");

  isFavoritePrematchTournament(tournamentId: number) {
    return this.#prematch.has(tournamentId);
  }

  toggleFavoritePrematchTournament(tournamentId: number, isFavourite: boolean) {
    void this.#prematch.set(tournamentId, isFavourite);
  }

  isFavoriteLiveTournament(tournamentId: string) {
    return this.#live.has(tournamentId);
  }

  toggleFavoriteLiveTournament(tournamentId: string, isFavourite: boolean) {
    void this.#live.set(tournamentId, isFavourite);
  }
}
