/*
 * Serves two campaigns, a summer ranking and a raffle: who takes part, the points or tickets of a
 * player, and the draws with their winners. The participant calls find campaign and player through
 * participation, which reads the query or the body alike. The other calls belong to one brand each
 * and check it first with demandBrand. Rankings, tickets and winners come from the domain modules;
 * only subscribing changes the world.
 */
import { type Call, field, Reply, service, type World } from "../../core";
import { accountOf } from "../../domain/accounts";
import { type Campaign, participantsOf, subscribe } from "../../domain/campaigns/participants";
import { drawDates, drawTypes, ticketsOfMonth, winnersOf } from "../../domain/campaigns/raffle";
import { summerRanking } from "../../domain/campaigns/summer";
import { isVerified } from "../../domain/identity";
import { playersOf } from "../../domain/players";

const refusal = (status: number, message: string) => new Reply({ status, body: { message } });

/**
 * The keys join brand and groupId, so brand 5 with group 1 is the summer campaign. The undefined
 * in the type makes callers deal with unknown pairs.
 */
const campaigns: Record<string, Campaign | undefined> = { "5/1": "summer", "3/3": "raffle" };

/**
 * Ids arrive as text and are compared as text. An unknown group and an unknown player get the same
 * 404.
 */
function participation(world: World, given: unknown) {
  const campaign = campaigns[`${field(given, "brand", "string")}/${field(given, "groupId", "string")}`];
  const player = playersOf(world).find(({ id }) => String(id) === field(given, "playerId", "string"));
  if (!campaign || !player) throw refusal(404, "No such group or player");
  return { campaign, player };
}

function demandBrand({ query }: Call, brand: string) {
  if (query.brand !== brand) throw refusal(404, "This brand has no such campaign");
}

/**
 * The tests run from the best rank down, so each needs only an upper bound: ranks 1 to 3, 4 to 6,
 * 7 to 20, 21 to 35, and an empty text from 36 on.
 */
function summerPrize(rank: number, isEnglish: boolean) {
  if (rank <= 3) return isEnglish ? "Cruise" : "Croazieră";
  if (rank <= 20) return rank <= 6 ? "1.000 LEI" : "500 LEI";
  return rank <= 35 ? `200 ${isEnglish ? "spins" : "rotiri"}` : "";
}

/**
 * Months count from 0 in Date, hence the 1 added. Nothing is padded: the fifth of July ends in
 * "-7-5", and the date asked of the winners call must be spelled the same way.
 */
const dayOf = (date: Date) => `${date.getUTCFullYear()}-${date.getUTCMonth() + 1}-${date.getUTCDate()}`;

service("gamification", "/api/v1/client", {
  "GET /participant": ({ world, query }) => {
    const { campaign, player } = participation(world, query);
    return { isSubscribed: participantsOf(world)[campaign].has(player) };
  },

  "POST /participant/subscribe": ({ world, body }) => {
    const { campaign, player } = participation(world, body);
    const { isBonusSeeker, isPhoneVerified } = accountOf(world, player);
    // All three conditions are tested before subscribe, so a refused player leaves the campaign as
    // it was.
    if (isBonusSeeker || !isPhoneVerified || !isVerified(world, player)) throw refusal(403, "Not eligible");
    subscribe(world, campaign, player);
  },

  "GET /points/sport-promo": (call) => {
    demandBrand(call, "5");
    const [skip, take] = [Number(field(call.query, "skip", "string")), Number(field(call.query, "take", "string"))];
    const isEnglish = call.headers["accept-language"] === "en";
    // Prizes are added before the page is cut, so the user's own row has one even when it lies
    // outside the page. With skip 20 and take 10 the page holds rows 20 to 29.
    const rows = summerRanking(call.world).map((row) => ({ ...row, prize: summerPrize(row.rank, isEnglish) }));
    return {
      ranking: { data: rows.slice(skip, skip + take), total: rows.length },
      user: rows.find(({ username }) => username === call.query.username),
    };
  },

  "GET /points/user": (call) => {
    demandBrand(call, "3");
    const { world, query } = call;
    const player = playersOf(world).find(({ userName }) => userName === query.username);
    if (!player) throw refusal(404, "No such player");
    // Only "print1" asks for blue tickets; any other value counts the magenta ones.
    return {
      points: ticketsOfMonth(world, player, field(query, "printType", "string") === "print1" ? "blue" : "magenta"),
    };
  },

  "GET /winners/draws": (call) => {
    demandBrand(call, "3");
    // Gives one row for each pair of date and draw type, with the number of winners as text. The
    // reversal at the end turns round the dates and also the types within a date.
    const draws = drawDates(call.world).flatMap((date) =>
      drawTypes.map((drawType) => ({
        drawType,
        brand: 3,
        winners: String(winnersOf(call.world, drawType, date).length),
        date,
      })),
    );
    return { data: draws.reverse() };
  },

  "GET /winners": (call) => {
    demandBrand(call, "3");
    // Looking the text up among the known types and dates leaves undefined for a strange one,
    // which ends in an empty list with total 0 instead of an error.
    const drawType = drawTypes.find((each) => each === call.query.drawType);
    const date = drawDates(call.world).find((each) => dayOf(each) === call.query.date);
    const winners = drawType && date ? winnersOf(call.world, drawType, date) : [];
    const data = winners.map((winner, at) => ({ ...winner, drawType, brand: 3, date, position: at + 1 }));
    return { data, total: data.length };
  },
});
