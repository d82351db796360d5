/*
 * Turns the JSON of the prediction service into nested records: a response holds rounds, a round
 * holds questions, a question holds choices. The types are inferred from the parsers, so a field
 * added to a fromJson is at once part of its type. The model and the tabs take an id of -1 or a
 * negative score as no value, which a changed fallback in the parsers would break.
 */
import {
  type Json,
  parseJsonToBool,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { AppLanguageModel } from "#/texts";

/**
 * The text is picked by the app's language at parsing time, and peek makes no subscription, so
 * records already parsed keep their language until they are loaded again.
 */
const localText = (json: Json) => parseJsonToString(json.text, AppLanguageModel.instance.appLocale.peek().name);

/** A contest: a period with rounds and one ranking. */
export type Event = Readonly<ReturnType<typeof Event.fromJson>>;
/**
 * The drawer's offer depends on startDate and activeUntil; endDate plays no part in it.
 */
export const Event = {
  fromJson: (json: unknown) => ({
    id: parseJsonToInt(json, "id"),
    name: parseJsonToString(json, "name"),
    startDate: parseJsonToDateTime(json, "startDate"),
    endDate: parseJsonToDateTime(json, "endDate"),
    activeUntil: parseJsonToDateTime(json, "activeUntil"),
  }),
};

export type Choice = Readonly<ReturnType<typeof Choice.fromJson>>;
/**
 * The same shape serves for offered, picked and correct choices. A null or absent isCorrect must
 * stay undefined and not become false, because false counts as a verdict and stops the comparison
 * with correctChoices.
 */
export const Choice = {
  fromJson: (json: Json) => ({
    id: parseJsonToInt(json, "id"),
    text: localText(json),
    externalId: parseJsonToString(json, "externalId"),
    /** Undefined until the service has judged it. */
    isCorrect: (json.isCorrect ?? null) === null ? undefined : parseJsonToBool(json, "isCorrect"),
    visible: parseJsonToBool(json, "visible"),
  }),
};

export type Question = Readonly<ReturnType<typeof Question.fromJson>>;
/**
 * An empty userChoices is what marks a question as open. The model fills choices for a round with
 * open questions; in other records the list stays empty.
 */
export const Question = {
  fromJson: (json: Json) => ({
    id: parseJsonToInt(json, "id"),
    externalId: parseJsonToString(json, "externalId"),
    text: localText(json),
    pointsValue: parseJsonToDouble(json, "pointsValue"),
    visible: parseJsonToBool(json, "visible"),
    /** The answers that the service has recorded. */
    userChoices: parseJsonToRecords(json, "userChoices", Choice.fromJson),
    correctChoices: parseJsonToRecords(json, "correctChoices", Choice.fromJson),
    /** They come by a request of their own. */
    choices: [] as readonly Choice[],
  }),
};

export type Round = Readonly<ReturnType<typeof Round.fromJson>>;
/**
 * The service's "questions" are called list here. For an open round the model puts questions with
 * their choices in its place, so this list may hold less than the player sees.
 */
export const Round = {
  fromJson(json: Json) {
    const [result, sides] = [parseJsonToMap(json, "result"), parseJsonToMap(json, "participants")];
    return {
      id: parseJsonToInt(json, "id"),
      gameName: parseJsonToString(json, "gameName"),
      result: { away: parseJsonToInt(result, "away"), home: parseJsonToInt(result, "home") },
      participants: { home: parseJsonToString(sides, "home"), away: parseJsonToString(sides, "away") },
      roundPoints: parseJsonToInt(json, "roundPoints"),
      roundCorrectAnswers: parseJsonToInt(json, "roundCorrectAnswers"),
      name: parseJsonToString(json, "name"),
      openDate: parseJsonToDateTime(json, "openDate"),
      closeDate: parseJsonToDateTime(json, "closeDate"),
      gameStartDate: parseJsonToDateTime(json, "gameStartDate"),
      externalId: parseJsonToString(json, "externalId"),
      visible: parseJsonToBool(json, "visible"),
      list: parseJsonToRecords(json, "questions", Question.fromJson),
    };
  },
};

/** The rounds that the player has answered. */
export type ResultResponse = Readonly<ReturnType<typeof ResultResponse.fromJson>>;
/**
 * Asked for a single round, the model takes the first entry of list as the player's answers to it.
 */
export const ResultResponse = {
  fromJson: (json: Json) => ({
    total: parseJsonToInt(json, "total"),
    totalPoints: parseJsonToInt(json, "totalPoints"),
    totalCorrectAnswers: parseJsonToInt(json, "totalCorrectAnswers"),
    list: parseJsonToRecords(json, "list", Round.fromJson),
  }),
};

export type LeaderboardData = Readonly<ReturnType<typeof LeaderboardData.fromJson>>;
/**
 * The ranking finds the player's own row by userName and uses that name as the row's key.
 */
export const LeaderboardData = {
  fromJson: (json: Json) => ({
    userName: parseJsonToString(json, "userName"),
    points: parseJsonToDouble(json, "points"),
    position: parseJsonToInt(json, "position"),
  }),
};
