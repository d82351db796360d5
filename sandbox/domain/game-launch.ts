import type { Call } from "../core";
import { launchSportsbook } from "./offer/punters";
import type { Player } from "./players";

interface Launch {
  location: string;
  parameters?: Record<string, unknown>;
}

/** Answers nothing for a game that is not its own. Without a player it is a demo. */
type Launcher = (call: Call, gameId: string, player: Player | undefined) => Launch | undefined;

const launchers: Launcher[] = [];

/** Adds games to those that the player-account platform can launch. */
export const gameLauncher = (launcher: Launcher) => void launchers.push(launcher);

export const launchGame: Launcher = (call, gameId, player) =>
  launchers.reduce<Launch | undefined>((found, launcher) => found ?? launcher(call, gameId, player), undefined);

gameLauncher(({ world, origins }, gameId, player) =>
  gameId === "NSOFT-sm-prematch"
    ? { location: origins.app, parameters: player && launchSportsbook(world, player) }
    : undefined,
);
