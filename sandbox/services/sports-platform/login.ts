/*
 * Exchanges a launch token for a punter session. The token leads to a player, who must match the
 * id in the body; the new session then goes back in a header and the player's details in the body.
 */
import { field, Reply, service } from "../../core";
import { openPunterSession, playerOfLaunchToken, punterUuidOf, requireCompany } from "../../domain/offer/punters";

service("sports-platform", "", {
  "POST /users/b2b/authenticate.json": ({ world, headers, body }) => {
    const clubUuid = headers["http-x-dozoz-club-uuid"];
    requireCompany(clubUuid);
    const token = field(body, "token", "string");
    const player = playerOfLaunchToken(world, token);
    // The same token has to come twice, in the body and in a header.
    const isWellAsked = token === headers["dozoz-tp-token"] && field(body, "authStrategy", "string") === "token";
    // The body carries the id as a string, so the player's id is compared as text.
    if (!player || !isWellAsked || String(player.id) !== field(body, "id", "string")) {
      throw new Reply({ status: 401, body: { code: 401, message: "Invalid token" } });
    }
    const { userName: username, firstName, lastName, email } = player;
    return new Reply({
      headers: { "access-token": openPunterSession(world, player) },
      body: {
        Uuid: punterUuidOf(world, player),
        clubUuid,
        username,
        firstName,
        lastName,
        email,
        timeZone: "Europe/Bucharest",
      },
    });
  },
});
