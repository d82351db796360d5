/*
 * Keeps a player's favourites as two layers: the set the platform has confirmed, and the changes
 * still unanswered, replayed over it in order to give what is shown. `setFavourite` moves a change
 * from the second layer to the first once it is saved. `getFavorites` replaces the first layer,
 * and runs on authentication events and after a failure that was no refusal.
 */
import { computed } from "@preact/signals";
import { Brand } from "#/config";
import { encodedPath, instanceOf, isRefusal, parseJsonToRecords, parseJsonToString, untilAnswered } from "#/core";
import { log } from "#/platform";
import { ComtradeDataProvider, playerSignal, UserModel } from "#/session";

class FavouriteRestApiDataProvider extends ComtradeDataProvider {
  getFavourites() {
    const path = `/api/portal/v1/prod-game/favorites/${Brand.fromEnvironment().portalId}`;
    // A failed read ends as no answer, which `getFavorites` tests for. An empty list is still an
    // answer.
    return this.handleCall(
      async () =>
        parseJsonToRecords(await this.api.sendRequest("get", path), "games", (game) =>
          parseJsonToString(game, "gameExternalId"),
        ),
      { ignoreErrors: true },
    );
  }

  setFavorite(gameId: string, isFavourite: boolean) {
    const path = encodedPath`/api/portal/v1/prod-game/favorite/${gameId}`;
    // Setting or clearing a star twice ends the same as once, so the request may be repeated.
    return this.handleCall(() => this.api.sendRequest(isFavourite ? "put" : "delete", path, { isRepeatable: true }));
  }
}

interface Toggle {
  gameId: string;
  isFavourite: boolean;
}

/**
 * Returns a new set each time, since a signal notices a new object but not a change within the old
 * one.
 */
function applied(ids: ReadonlySet<string>, { gameId, isFavourite }: Toggle): ReadonlySet<string> {
  return new Set(isFavourite ? [...ids, gameId] : [...ids].filter((id) => id !== gameId));
}

/** The player's favourite games, by external id. A change shows at once and is gone again if the platform refuses it. */
export class FavouriteModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #provider = new FavouriteRestApiDataProvider();
  readonly #confirmed = playerSignal<ReadonlySet<string>>(new Set());
  readonly #unanswered = playerSignal<readonly Toggle[]>([]);
  #savedSinceAsking: Toggle[] = [];

  readonly isKnown = playerSignal(false);
  /** The favourites could not be had yet. They are still being asked for. */
  readonly isMissing = playerSignal(false);
  /**
   * Later changes win: a star followed by an unstar of the same game leaves it out.
   */
  readonly favouriteGameIds = computed(() => this.#unanswered.value.reduce(applied, this.#confirmed.value));

  constructor() {
    UserModel.instance.authenticationSubject.subscribe(() => void this.getFavorites());
  }

  isGameFavorite(gameId: string) {
    return this.favouriteGameIds.value.has(gameId);
  }

  async getFavorites() {
    if (UserModel.instance.visitor.peek() !== "player") return;
    // The answer may be older than a change that travels beside it, as one does after a renewal.
    const saved: Toggle[] = (this.#savedSinceAsking = []);
    const isSamePlayer = UserModel.instance.watchPlayer();
    // A newer call replaces the array, so an older one stops asking and leaves the state alone.
    const isWanted = () => saved === this.#savedSinceAsking && isSamePlayer();
    const ids = await untilAnswered(async () => {
      const answer = await this.#provider.getFavourites();
      if (isWanted()) this.isMissing.value = !answer && !this.isKnown.peek();
      return answer;
    }, isWanted);
    if (!ids) return;
    this.isKnown.value = true;
    // If the answer lists a and b, but b was unstarred meanwhile, the result is a alone.
    this.#confirmed.value = saved.reduce(applied, new Set(ids));
  }

  async setFavourite(gameId: string, isFavourite: boolean) {
    const toggle = { gameId, isFavourite };
    this.#unanswered.value = [...this.#unanswered.peek(), toggle];
    try {
      await this.#provider.setFavorite(gameId, isFavourite);
      // A change no longer listed, as after a logout, must not reach the confirmed set.
      if (!this.#unanswered.peek().includes(toggle)) return;
      this.#confirmed.value = applied(this.#confirmed.peek(), toggle);
      this.#savedSinceAsking.push(toggle);
    } catch (error) {
      log.warn("A favourite game was not saved", error);
      // Without a clear refusal the platform may have saved the change, so the list is read again
      // before the change is dropped.
      if (!isRefusal(error)) await this.getFavorites();
    }
    this.#unanswered.value = this.#unanswered.peek().filter((each) => each !== toggle);
  }
}
