import { batch, signal } from "@preact/signals";
import { instanceOf, latestWins, succeeds, untilAnswered } from "#/core";
import { type Box, openBox } from "#/platform";
import { UserModel } from "#/session";
import type { Event, LeaderboardData, Question, ResultResponse, Round } from "./records";
import { VaticorRestApiDataProvider } from "./vaticor-rest-api-data-provider";

const isOpen = ({ userChoices }: Question) => userChoices.length === 0;

/** Players who share a device share its box, so each pick is filed under its owner. */
const ownerPrefix = () => `${UserModel.instance.playerId.peek()}:`;
const ownPicks = (box: Box) => box.entries().filter(([key]) => key.startsWith(ownerPrefix()));

/** The prediction game. What is undefined has not loaded yet, or does not exist. */
export class OriginalVaticorModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Whether a contest is running: the drawer offers the game only then. */
  readonly hasActiveRound = signal(false);
  readonly isLoading = signal(true);
  /** The contest, its round or the player's answers could not be loaded. */
  readonly hasFailed = signal(false);
  /** The same of the results or the ranking. */
  readonly haveStandingsFailed = signal(false);
  readonly hasOpenQuestions = signal(false);
  readonly event = signal<Event>();
  readonly activeRound = signal<Round>();
  /** From a question's id to the id of the choice that was picked on this device. */
  readonly chosenChoices = signal<Readonly<Record<number, number>>>({});
  readonly results = signal<ResultResponse>();
  readonly leaderboard = signal<readonly LeaderboardData[]>();

  readonly #provider = new VaticorRestApiDataProvider();
  readonly #newestCheck = latestWins();
  #choices?: Promise<Box>;
  #visit = 0;

  get #box() {
    return (this.#choices ??= openBox("choices"));
  }

  checkActiveRoundForDrawer() {
    const events = untilAnswered(() => this.#provider.getEvents());
    return this.#newestCheck(events, (events = []) => {
      const now = new Date();
      this.hasActiveRound.value = events.some(({ startDate, activeUntil }) => startDate < now && now < activeUntil);
    });
  }

  async initModel() {
    const user = UserModel.instance;
    this.clearModel();
    const visit = this.#visit;
    const isCurrent = () => visit === this.#visit;
    // A screen that follows a login at once is there before the profile is.
    const isKnown = user.playerId.peek() !== "" || (await user.getPlayerData(false));
    if (!isCurrent()) return;
    const hasLoaded = isKnown && (await succeeds(this.#getActiveRound(isCurrent)));
    if (!isCurrent()) return;
    this.hasFailed.value = !hasLoaded;
    this.isLoading.value = false;
    if (!hasLoaded) return;
    const standings = Promise.all([this.#getLeaderboardData(isCurrent), this.#getResultsData(isCurrent)]);
    if (!(await succeeds(standings)) && isCurrent()) this.haveStandingsFailed.value = true;
  }

  async choose(questionId: number, choiceId: number) {
    this.chosenChoices.value = { ...this.chosenChoices.peek(), [questionId]: choiceId };
    const key = ownerPrefix() + questionId;
    await (await this.#box).put(key, choiceId);
  }

  /** Ends a visit: answers that are still on their way are dropped. */
  clearModel() {
    this.#visit++;
    batch(() => {
      this.isLoading.value = true;
      this.hasFailed.value = this.haveStandingsFailed.value = this.hasOpenQuestions.value = false;
      this.event.value = this.activeRound.value = this.results.value = this.leaderboard.value = undefined;
      this.chosenChoices.value = {};
    });
  }

  async #getActiveRound(isCurrent: () => boolean) {
    const [event] = await this.#provider.getEvents();
    if (!event || event.id === -1 || !isCurrent()) return;
    this.event.value = event;
    const [round] = await this.#provider.getActiveRounds(event.id);
    if (!round || round.id === -1) return;

    const answers = await this.#provider.getResultsData(UserModel.instance.playerId.peek(), round.id);
    const box = await this.#box;
    if (!isCurrent()) return;
    const [answered] = answers.list;
    if (answered?.list.some(isOpen)) {
      const list = await this.#getQuestions(round.id, answered);
      if (isCurrent()) this.#open({ ...round, list }, box);
    } else {
      this.activeRound.value = answered ?? round;
      for (const [key] of ownPicks(box)) void box.delete(key);
    }
  }

  async #getQuestions(roundId: number, answered: Round) {
    const completed = async (question: Question) => ({
      ...question,
      choices: await this.#provider.getChoices(question.id),
      userChoices: answered.list.find(({ id }) => id === question.id)?.userChoices ?? [],
    });
    return Promise.all((await this.#provider.getQuestions(roundId)).map(completed));
  }

  #open(round: Round, box: Box) {
    const saved = new Set(ownPicks(box).map(([, choiceId]) => choiceId));
    const picks = round.list.flatMap((question) =>
      question.choices.filter(({ id }) => saved.has(id)).map(({ id }) => [question.id, id] as const),
    );
    this.chosenChoices.value = Object.fromEntries(picks);
    this.hasOpenQuestions.value = true;
    this.activeRound.value = round;
  }

  async #getLeaderboardData(isCurrent: () => boolean) {
    const event = this.event.peek();
    const rows = event ? await this.#provider.getLeaderboardData(event.id, UserModel.instance.userName.peek()) : [];
    if (isCurrent()) this.leaderboard.value = rows;
  }

  async #getResultsData(isCurrent: () => boolean) {
    const results = await this.#provider.getResultsData(UserModel.instance.playerId.peek());
    if (isCurrent()) this.results.value = results;
  }
}
