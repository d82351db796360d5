import { computed } from "@preact/signals";
import { instanceOf, untilAnswered } from "#/core";
import { playerSignal, UserModel } from "#/session";
import { PlexeonRestApiDataProvider } from "../client/plexeon-rest-api-data-provider";
import type { PlexeonPlayerDataResponse } from "./plexeon-player-data-response";

/** What the content platform knows of the logged-in player's deposits. */
export class PlayerDataModel {
  static get instance() {
    return instanceOf(this);
  }

  #turn = 0;
  readonly #loaded = playerSignal<{ playerId: string; data: PlexeonPlayerDataResponse } | undefined>(undefined);

  /** Undefined until it is known, which is not the same as having never deposited. */
  readonly plexeonPlayerData = computed(() => {
    const loaded = this.#loaded.value;
    return loaded?.playerId === UserModel.instance.playerId.value ? loaded.data : undefined;
  });

  async load(playerId: string) {
    const [turn, isSamePlayer] = [++this.#turn, UserModel.instance.watchPlayer()];
    const ask = () => PlexeonRestApiDataProvider.instance.getPlexeonPlayerData(playerId);
    const data = await untilAnswered(ask, () => turn === this.#turn && isSamePlayer());
    if (data) this.#loaded.value = { playerId, data };
  }
}
