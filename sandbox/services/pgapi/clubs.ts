/*
 * Returns the complete agency list, without looking up a player.
 */
import { service } from "../../core";
import { agencies } from "../../domain/agencies/agencies";

service("pgapi", "/api/portal/v1", { "GET /clubs/extended": () => ({ clubList: agencies }) });
