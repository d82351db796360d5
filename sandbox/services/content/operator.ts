// What the content platform tells besides offers: the banner, the footer, its clock and a player's deposits.
import { type BrandCode, brands, command, days, hours, Reply, service, worldState } from "../../core";
import { ledgerOf, toLei } from "../../domain/ledger";
import { playersOf } from "../../domain/players";
import { brandNamed, editionOf, requireKey } from "./edition";

/**
 * Each world has its own notice. Until the command has run, the app gets an empty object rather
 * than an error.
 */
const noticeOf = worldState(() => ({ published: {} }));

// The third argument holds the values to start from, under the names that the function takes.
// `hours` becomes `lasts` there, since the imported `hours` function is needed inside.
command(
  "notice",
  "Publishes the banner that the app shows from its next start. With negative hours it has ended.",
  {
    ro: "Depunerile prin transfer bancar pot întârzia în această seară.",
    en: "Deposits by bank transfer may be delayed tonight.",
    pages: "Sport, Casino, Casino Live, Promotii",
    hours: 12,
  },
  (world, { ro, en, pages, hours: lasts }) => {
    // The whole object is replaced, so one notice is out at a time. It starts 24 hours back, so 12
    // hours give a window of 36 that is already open. With -1 the end lies an hour in the past but
    // still after the start. Trimming lets the pages be typed with spaces after the commas.
    noticeOf(world).published = {
      text: { ro, en },
      textColor: "#FFFFFF",
      backgroundColor: "#394150",
      startDate: new Date(world.now - hours(24)).toISOString(),
      endDate: new Date(world.now + hours(lasts)).toISOString(),
      pages: pages.split(",").map((page) => page.trim()),
    };
  },
);

/** Of production, and of the test environments. */
const serverTimeKeys: Record<BrandCode, string[]> = {
  CRB: ["5e2d8f61-7b3a-4c9e-8d05-e4a7c1b29f60", "c3a6f0d9-1e7b-4b28-8d4c-e9f5b2a70c16"],
  TNL: ["3d7e1c52-9a6f-4b0d-a1e8-6c02d97f3b1a", "6d0b4e92-8c3f-4a71-b5e8-0f2c9a7d16e5"],
  MRL: ["9c4f1a83-e6d2-4b57-a0c9-7d3e8f15b2c4", "b9e26c1f-4a8d-4e30-9f7b-3c5d1e0a82f6"],
  PLV: ["e8b35d70-2f9a-4e16-b7c4-5a09d6e3f1b8", "0f8d3b6e-5c2a-4d9b-a61e-7b4f2c8e05d3"],
  KSV: [""],
  OMBT: ["2a7e9c04-d1b6-4f83-9e25-c6f0a4d8b73e", "c3a6f0d9-1e7b-4b28-8d4c-e9f5b2a70c16"],
};

service("content", "/api/v1", {
  "GET /notifications/device/android": (call) => noticeOf(editionOf(call).world).published,

  "GET /footer": (call) => {
    // The result is dropped because the list holds all brands, whichever one asks. The call stays
    // for what it does with the request itself.
    editionOf(call);
    return Object.values(brands).map(({ id, code, name }) => ({
      id: String(id),
      name,
      enable: true,
      websites: [name.toLowerCase(), code.toLowerCase()],
      socialCapital: { online: "12.500.000", agencies: code === "CRB" ? "111.928.860" : "" },
    }));
  },

  "GET /time/server-time": (call) => {
    // The brand has to be found first, as it decides which keys are handed over. The player route
    // below passes no keys of its own.
    requireKey(call, serverTimeKeys[brandNamed(call.query.cageCode).code]);
    return { currentServerTime: new Date(call.world.now).toISOString() };
  },

  "GET /playerdata": (call) => {
    requireKey(call);
    // Query values are text, so the id is turned into text too. A missing `playerId` matches
    // nobody and ends in the 404 below.
    const player = playersOf(call.world).find(({ id }) => String(id) === call.query.playerId);
    if (!player) throw new Reply({ status: 404, body: { message: "Player not found" } });
    // The warehouse is a day behind, and knows nobody who had not deposited by then.
    const known = ledgerOf(call.world, player).filter(({ at }) => at < call.world.now - days(1));
    const deposits = known.filter(({ kind }) => kind === "deposit");
    // Somebody whose first deposit is an hour old gets the same answer as an unknown id, so a
    // successful reply counts at least one deposit.
    if (!deposits.length) throw new Reply({ status: 404, body: { message: "Player not found" } });
    // The sum is taken in bani and converted once: 5000 and 2550 make 7550 before `toLei` sees
    // them.
    const totalDepositAmount = toLei(deposits.reduce((sum, { bani }) => sum + bani, 0));
    return { active: true, warehouseData: { totalDepositAmount, depositCount: deposits.length } };
  },
});
