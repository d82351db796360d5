/*
 * Serves the prediction contest: its rounds, questions and choices, a player's answers and the
 * ranking. The gate checks the API key, and players are named in the query instead of by a
 * session. The wire functions build on one another, from choices and questions up to a round with
 * its answers, and the routes wrap the results in lists. The routes here only read.
 */
import { type Call, days, field, gate, Reply, service, type World } from "../core";
import {
  activeRoundOf,
  answersOf,
  closeOf,
  contestOf,
  isPlayed,
  pointsFor,
  predictionRanking,
  type Question,
  rightAnswers,
  type Round,
  rounds,
} from "../domain/campaigns/predictions";
import { type Player, playersOf } from "../domain/players";

const apiKeys = ["public_e86b2d41-3f9c-4a75-b6d0-92c4e1a8f357", "public_7c1d3e95-b2a4-4f60-8e3b-d15a96c07e28"];

gate("predictions", ({ headers }) => {
  // A missing header becomes the text "undefined", which is not among the keys, so it is refused
  // like a wrong one.
  if (!apiKeys.includes(String(headers["x-api-key"])))
    throw new Reply({ status: 401, body: { message: "Unauthorized" } });
});

/**
 * Finds the item whose id the request gives under key, or answers 404. Ids are compared as text,
 * so "07" does not find 7. Some routes call it on a list of one and ignore the result, just to
 * turn away an unknown event.
 */
function withId<Item extends { id: number }>(items: Item[], given: Call["query"], key: string) {
  const item = items.find(({ id }) => String(id) === field(given, key, "string"));
  if (!item) throw new Reply({ status: 404, body: { message: `Nothing has this ${key}` } });
  return item;
}

const iso = (at: number) => new Date(at).toISOString();
const wireText = ([ro, en]: Question["text"]) => ({ ro, en });
const wireQuestion = ({ id, text, points }: Question) => ({
  id,
  text: wireText(text),
  pointsValue: points,
  visible: true,
});
/**
 * A choice has no id of its own, so one is made from the question's id and its position: the third
 * choice of question 7 is 72. Ids stay unique as long as a question has at most ten choices, and
 * reordering the choices changes their ids.
 */
const wireChoices = ({ id, choices }: Question) =>
  choices.map((text, at) => ({ id: id * 10 + at, text: wireText(text), visible: true }));

/**
 * The result stays null until the match is played. A round opens seven days before it closes, and
 * its closing time also serves as the start of the match.
 */
const wireRound = (world: World, round: Round) => ({
  id: round.id,
  name: `Etapa ${round.id}`,
  gameName: `${round.home} - ${round.away}`,
  participants: { home: round.home, away: round.away },
  result: isPlayed(world, round) ? { home: round.score[0], away: round.score[1] } : null,
  openDate: iso(closeOf(world, round) - days(7)),
  closeDate: iso(closeOf(world, round)),
  gameStartDate: iso(closeOf(world, round)),
  visible: true,
});

function wireAnswers(world: World, player: Player, round: Round) {
  const right = rightAnswers(world, player, round);
  const questions = round.questions.map((question) => {
    // Gives a list of one choice or, when the player has not answered and index is undefined, an
    // empty one. The strict comparison keeps index 0 a proper answer.
    const choiceAt = (index?: number) => wireChoices(question).filter((_, at) => at === index);
    return {
      ...wireQuestion(question),
      userChoices: choiceAt(answersOf(world, player).get(question.id)),
      correctChoices: isPlayed(world, round) ? choiceAt(question.judge(round.score)) : [],
    };
  });
  return { ...wireRound(world, round), roundPoints: pointsFor(right), roundCorrectAnswers: right.length, questions };
}

service("predictions", "/api/v1", {
  "GET /events": ({ world }) => {
    const { id, start, end, activeUntil } = contestOf(world);
    return {
      list: [{ id, name: "Cupa Vaticor", startDate: iso(start), endDate: iso(end), activeUntil: iso(activeUntil) }],
    };
  },

  "GET /rounds/active": ({ world, query }) => {
    withId([contestOf(world)], query, "eventId");
    const round = activeRoundOf(world);
    // Between rounds there may be no active one, and the client then gets an empty list instead of
    // an error.
    return { list: round ? [wireRound(world, round)] : [] };
  },

  "GET /questions": ({ query }) => ({ list: withId(rounds, query, "roundId").questions.map(wireQuestion) }),

  "GET /choices": ({ query }) => {
    // Questions of all rounds are searched together, so their ids must be unique across rounds and
    // not just within one.
    const questions = rounds.flatMap((round) => round.questions);
    return { list: wireChoices(withId(questions, query, "questionId")) };
  },

  /** The round that is asked for, answered or not; or else those that the player has answered. */
  "GET /answers/client": ({ world, query }) => {
    const player = withId(playersOf(world), query, "clientExternalIdentifier");
    // Asks whether an answer exists, not what it is, because the first choice is stored as 0. One
    // answered question is enough for the round to count.
    const isAnswered = ({ questions }: Round) => questions.some(({ id }) => answersOf(world, player).has(id));
    // An unknown roundId gives a 404. Without one the answered rounds come in reverse order;
    // filter has made a new array, so reverse does not disturb the shared rounds.
    const asked = query.roundId ? [withId(rounds, query, "roundId")] : rounds.filter(isAnswered).reverse();
    // The totals cover just the rounds in this answer, so asking for one round gives that round's
    // points, not the player's overall score.
    const right = asked.flatMap((round) => rightAnswers(world, player, round));
    return {
      total: asked.length,
      totalPoints: pointsFor(right),
      totalCorrectAnswers: right.length,
      list: asked.map((round) => wireAnswers(world, player, round)),
    };
  },

  "GET /leaderboard/:eventId": ({ world, query, params }) => {
    withId([contestOf(world)], params, "eventId");
    const rows = predictionRanking(world);
    // The player's row is sought in the full ranking, so someone in place 40 still gets a position
    // beside the top ten. Without a matching user name, compared exactly, the list is empty.
    return { list: rows.slice(0, 10), userPosition: rows.filter(({ userName }) => userName === query.userName) };
  },
});
