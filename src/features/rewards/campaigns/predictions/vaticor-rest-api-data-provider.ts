import { settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  encodedPath,
  type Json,
  orNone,
  parseJsonToList,
  parseJsonToRecords,
  type RequestOptions,
} from "#/core";
import { Choice, Event, LeaderboardData, Question, ResultResponse, Round } from "./records";

class VaticorRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.predictionsHost;
  }

  override get headers() {
    return { ...this.baseHeaders, "x-api-key": settings.predictionsApiKey };
  }
}

const platform = "ONLINE";

export class VaticorRestApiDataProvider extends BaseRestApiDataProvider {
  readonly #api = new VaticorRestApiRequestHandler();

  async getEvents() {
    return parseJsonToList(await this.#get("/events"), "list").map(Event.fromJson);
  }

  async getActiveRounds(eventId: number) {
    return parseJsonToRecords(await this.#get("/rounds/active", { eventId }), "list", Round.fromJson);
  }

  async getQuestions(roundId: number) {
    return parseJsonToRecords(await this.#get("/questions", { roundId }), "list", Question.fromJson);
  }

  async getChoices(questionId: number) {
    return parseJsonToRecords(await this.#get("/choices", { questionId }), "list", Choice.fromJson);
  }

  /** Of one round, or else of the last fifty. */
  async getResultsData(playerId: string, roundId?: number) {
    const query = { platform, clientExternalIdentifier: playerId, take: 50, order: "DESC", roundId };
    // The service may not have met a player who has answered nothing yet. A round's questions come with its answer.
    const none = roundId === undefined ? { total: 0, totalPoints: 0, totalCorrectAnswers: 0 } : undefined;
    return ResultResponse.fromJson(await this.#get("/answers/client", query, none));
  }

  /** The top rows, and the player's own if it is not among them. */
  async getLeaderboardData(eventId: number, userName: string) {
    const json = await this.#get(encodedPath`/leaderboard/${eventId}`, { platform, userName });
    const top = parseJsonToRecords(json, "list", LeaderboardData.fromJson);
    const own = parseJsonToRecords(json, "userPosition", LeaderboardData.fromJson);
    const further = own.filter(({ position }) => top.every((row) => row.position !== position));
    return [...top, ...further].sort((a, b) => a.position - b.position);
  }

  #get(path: string, queryParams?: RequestOptions["queryParams"], none?: Json): Promise<Json> {
    const send = () => this.#api.sendRequest("get", `/api/v1${path}`, { queryParams });
    return this.handleCall(() => (none ? orNone(send(), none) : send()));
  }
}
