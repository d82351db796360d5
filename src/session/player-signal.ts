import { signal } from "@preact/signals";
import { UserModel } from "./user-model";

/**
 * What belongs to the player: it is as it was at first again once he has gone, so the next one finds nothing of his.
 * For models that live as long as the app.
 */
export function playerSignal<T>(initial: T) {
  const state = signal(initial);
  UserModel.instance.sessionEnded.subscribe(() => (state.value = initial));
  return state;
}
