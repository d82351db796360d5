import { playerState } from "../players";
import { pastOf } from "./past";
import type { Ticket } from "./ticket";

/** The tickets for a shop that a player keeps in the app, newest first. An entry goes by its ticket's id. */
export const savedTicketsOf = playerState((world, { userName }): Record<"prepared" | "retail", Ticket[]> => {
  const { prepared, retail } = userName === "demo" ? pastOf(world) : { prepared: [], retail: [] };
  return { prepared: [...prepared], retail: [...retail] };
});
