// The studios' launchers: a game's own page lies on another origin than its launch address.
import { type Call, pages, Reply } from "../../core";

pages("/launch", {
  "GET /*": ({ params, search, origins }) =>
    new Reply({ status: 302, headers: { location: `${origins.otherForeign}/${params.rest}?${search}` } }),
});

/** Where a game's exit leads, as its launch address says. */
export const lobbyOf = ({ query }: Call) =>
  [...new URLSearchParams(query.key)].find(([name]) => name.toLowerCase() === "lobbyurl")?.[1] ?? "about:blank";
