import { AskedAhead } from "#/core";
import { AppLanguageModel } from "#/texts";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import { type GameCategoryItem, type GameGroup, type GameGroupType } from "../catalogue/game-group";

interface Lists {
  categories: readonly GameCategoryItem[];
  groups: readonly GameGroup[];
}

const ask: { [Name in keyof Lists]: (lobby: GameGroupType) => Promise<Lists[Name]> } = {
  categories: (lobby) => GameCmsRestApiDataProvider.instance.getGameCategories(lobby),
  groups: (lobby) => GameCmsRestApiDataProvider.instance.getGameGroups(lobby),
};

const keyOf = (name: keyof Lists, lobby: GameGroupType) =>
  `${lobby} ${name} ${AppLanguageModel.instance.appLocale.peek().name}`;

/** While the app is still starting. Settles when the list has come. */
function askAheadFor(name: keyof Lists, lobby: GameGroupType) {
  const answer = ask[name](lobby);
  AskedAhead.instance.keep(keyOf(name, lobby), answer);
  return answer;
}

export const askAheadForLobby = (lobby: GameGroupType) =>
  Promise.all([askAheadFor("groups", lobby), askAheadFor("categories", lobby)]);

/** Loads a list of a lobby, and tells whether it has come at the start. */
export const lobbyList = <Name extends keyof Lists>(name: Name, lobby: GameGroupType) => ({
  load: () => AskedAhead.instance.take<Lists[Name]>(keyOf(name, lobby)) ?? ask[name](lobby),
  atHand: () => AskedAhead.instance.takeIfThere<Lists[Name]>(keyOf(name, lobby)),
});
