import { settings } from "#/config";
import { BaseRestApiDataProvider, encodedPath, instanceOf, isRefusal, untilAnswered } from "#/core";
import { uuid } from "#/platform";
import { UserModel } from "#/session";
import type { TicketHistoryItem } from "../history/ticket-history-item";
import { TicketApiDataProvider } from "../ticket-api-data-provider";
import { one } from "../wire/record-of";
import { LiveCashoutApiRequestHandler, LiveTicketApiHandler } from "../wire/request-handlers";
import { BaseExecuteCashoutResponse, type CashOutPreMatchRequestParams } from "./cashout-records";

const unsuccessful = BaseExecuteCashoutResponse.fromJson({});
const everyLiveStatus = ["open", "closed", "afterClosed", "rejected", "lost", "payedout", "won"] as const;

/** Undefined when nobody can tell. */
async function prematchTicket(hash: string) {
  const ticket = await TicketApiDataProvider.instance.verifyTicket(hash);
  return ticket?.ticketId === -1 ? undefined : ticket;
}

async function liveTicket(hash: string) {
  const tickets = await TicketApiDataProvider.instance.getLiveTicketHistory(
    { offset: 0, count: 1000 },
    everyLiveStatus,
  );
  return tickets.find((ticket) => ticket.normalTicketHash === hash);
}

/**
 * The answer to a cash-out, or what its ticket tells if that was lost: it may have been paid all the same. Until the
 * ticket can be read there is no answer, so that nobody is invited to a second cash-out.
 */
async function whatBecameOf(
  cashout: Promise<BaseExecuteCashoutResponse>,
  readTicket: () => Promise<TicketHistoryItem | undefined>,
): Promise<BaseExecuteCashoutResponse> {
  try {
    return await cashout;
  } catch (failure) {
    if (isRefusal(failure)) return unsuccessful;
  }
  let isStillOpen = false;
  const ticket = await untilAnswered(async () => {
    const read = await readTicket();
    // The request may still be on its way, so an open ticket is read twice.
    if (read?.status !== "open" || isStillOpen) return read;
    isStillOpen = true;
    return undefined;
  }, UserModel.instance.watchPlayer());
  const successful = ticket?.status === "cashouted";
  return { ...unsuccessful, successful, cashoutAmountAfterTax: successful ? ticket.winnings : 0 };
}

export class LiveCashoutApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Never fails. */
  executeLiveCashout(ticketHash: string, amount: number) {
    const post = this.handleCall(async () => {
      const path = encodedPath`v1/cashout/${ticketHash}/${amount.toFixed(2)}`;
      const queryParams = { companyUuid: settings.companyUuid, channel: "mobile" };
      const answer = await new LiveCashoutApiRequestHandler().sendRequest("post", path, { queryParams });
      return BaseExecuteCashoutResponse.fromJson(answer);
    });
    return whatBecameOf(post, () => liveTicket(ticketHash));
  }
}

export class CashoutPreMatchApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Takes `CashOutPreMatchRequestParams.fromOffer(offer)`. Never fails. */
  executePreMatchCashout(body: CashOutPreMatchRequestParams) {
    const put = this.handleCall(async () => {
      const queryParams = { requestUuid: uuid(), channel: "mobile" };
      const answer = await new LiveTicketApiHandler().sendRequest("put", "web/tickets/cashout.json", {
        body,
        queryParams,
      });
      return one(BaseExecuteCashoutResponse)(answer, "data");
    });
    return whatBecameOf(put, () => prematchTicket(body.ticket.id));
  }
}
