import back from "./drawings/line/back.svg?raw";
import casino from "./drawings/line/casino.svg?raw";
import close from "./drawings/line/close.svg?raw";
import forward from "./drawings/line/forward.svg?raw";
import jackpot from "./drawings/line/jackpot.svg?raw";
import liveCasino from "./drawings/line/live-casino.svg?raw";
import live from "./drawings/line/live.svg?raw";
import menu from "./drawings/line/menu.svg?raw";
import numbers from "./drawings/line/numbers.svg?raw";
import promotions from "./drawings/line/promotions.svg?raw";
import search from "./drawings/line/search.svg?raw";
import sport from "./drawings/line/sport.svg?raw";
import star from "./drawings/line/star.svg?raw";
import ticket from "./drawings/line/ticket.svg?raw";

/** These travel with the script: the way around the app never waits for the network. */
export const barIcons = new Map(
  Object.entries({
    back,
    casino,
    close,
    forward,
    jackpot,
    live,
    menu,
    numbers,
    promotions,
    search,
    sport,
    star,
    ticket,
    "live-casino": liveCasino,
    livecasino: liveCasino,
    livesport: live,
    lottery: numbers,
    tickets: ticket,
    "icons/favorites_star": star,
    "icons/search": search,
    "ui/back": back,
    "ui/chevron_right": forward,
    "ui/close": close,
    "ui/menu": menu,
  }),
);
