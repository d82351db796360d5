import {
  BaseRestApiDataProvider,
  encodedPath,
  type HttpRequestMethod,
  instanceOf,
  isRefusal,
  type Json,
  orNone,
  type PaginationData,
  parseJsonToInt,
  parseJsonToMap,
  untilAnswered,
} from "#/core";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { UserModel } from "#/session";
import { flags, many, recordOf, texts } from "../wire/record-of";
import { VexaroSportsbookRestApiRequestHandler } from "../wire/request-handlers";
import { TicketHistoryItem } from "./ticket-history-item";

const TicketBonusItem = recordOf({ ...flags("hasBonusMoney"), ...texts("ticketCode") });

/** The service files the prepared tickets of every brand under this one. */
const brand = "CRB";
const playerId = () => AuthenticationDataProvider.instance.playerId;

/** A player's prepared tickets (agency codes), retail tickets (bought in a shop) and bonus-money flags. */
export class VexaroSportsbookRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #handler = new VexaroSportsbookRestApiRequestHandler();

  /** Throws. */
  getPreparedTickets(page: PaginationData) {
    return this.#list("api/v1/betslip", page, { externalUserId: playerId(), brand }, (entry) =>
      TicketHistoryItem.fromPreparedJson(parseJsonToMap(entry, "ticket"), parseJsonToInt(entry, "id")),
    );
  }

  /** Never fails: it tries until the service has kept or refused the code, while the same player is here. */
  async savePreparedTicket(code: string) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const body = { code, externalUserId: playerId(), brand };
    const save = () =>
      this.#change("post", "api/v1/betslip", body).then(
        () => true,
        (failure: unknown) => isRefusal(failure) || undefined,
      );
    if (await save()) return;
    // It may have been only the answer that was lost.
    const isKept = async () =>
      (await this.getPreparedTickets({ offset: 0, count: 20 })).some((ticket) => ticket.normalTicketHash === code);
    await untilAnswered(async () => (await isKept()) || save(), isSamePlayer);
  }

  /** Throws. */
  deletePreparedTicket(id: number) {
    return this.#change("delete", encodedPath`api/v1/betslip/delete/${id}`);
  }

  /** Throws. */
  getRetailTickets(page: PaginationData) {
    return this.#list("api/v1/ticket-history", page, { username: playerId() }, TicketHistoryItem.fromRetailJson);
  }

  /** Throws. */
  saveRetailTicket(ticketCode: string) {
    return this.#change("post", "api/v1/ticket-history", { ticketCode, username: playerId() });
  }

  /** Throws. */
  deleteRetailTicket(id: number) {
    return this.#change("delete", encodedPath`api/v1/ticket-history/${id}`);
  }

  /** Whether each ticket holds bonus money; the first flag of a code holds. Undefined when nobody can tell. */
  async getBonusMoney(ticketCodes: readonly string[]): Promise<ReadonlyMap<string, boolean> | undefined> {
    const queryParams = { ticketCodes: ticketCodes.join(","), playerId: playerId() };
    const ask = async () =>
      many(TicketBonusItem)(await this.#handler.sendRequest("get", "api/v1/ticket", { queryParams }), "tickets");
    const items = await this.handleCall(ask, { ignoreErrors: true });
    const flagOf = (code: string) => items?.find(({ ticketCode }) => ticketCode === code)?.hasBonusMoney ?? false;
    return items && new Map(ticketCodes.map((code) => [code, flagOf(code)]));
  }

  #list(
    path: string,
    page: PaginationData,
    owner: Record<string, string>,
    fromJson: (entry: Json) => TicketHistoryItem,
  ) {
    const queryParams = { take: page.count, skip: page.offset, ...owner };
    return this.handleCall(async () =>
      many({ fromJson })(await this.#handler.sendRequest("get", path, { queryParams }), "data"),
    );
  }

  async #change(method: HttpRequestMethod, path: string, body?: object) {
    const send = () => this.#handler.sendRequest(method, path, { body });
    // What is gone already counts as deleted: the answer to the first try may have been lost.
    await this.handleCall(() => (method === "delete" ? orNone(send(), {}) : send()));
  }
}
