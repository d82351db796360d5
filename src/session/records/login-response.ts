/*
 * Reads the answer to a login into the token, the player's id and two facts drawn from the rest of
 * it. NotificationsResponse reads the messages that come in the same answer.
 */
import { type Json, parseJsonToString } from "#/core";
import { NotificationsResponse } from "./notification-item";

const termsGroup = "15";

export interface LoginResponse {
  readonly jwt: string;
  readonly playerId: string;
  readonly isBonusAbuser: boolean;
  /** The action that accepts new terms, when the first message asks for that. */
  readonly termsActionId: number | undefined;
}

export const LoginResponse = {
  fromJson(json: Json): LoginResponse {
    // With no messages `first` is undefined, and so is the action's id. A message of the terms
    // group without actions ends the same way.
    const [first] = NotificationsResponse.fromJson(json).messages;
    return {
      jwt: parseJsonToString(json, "jwt"),
      playerId: parseJsonToString(json, "playerId"),
      isBonusAbuser: parseJsonToString(json, "bonusSeeker").toLowerCase().includes("yes"),
      termsActionId: first?.messageGroup === termsGroup ? first.actions[0]?.id : undefined,
    };
  },
};
