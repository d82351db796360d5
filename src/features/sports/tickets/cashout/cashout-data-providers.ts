import { settings } from "#/config";
import { BaseRestApiDataProvider, encodedPath, instanceOf } from "#/core";
import { uuid } from "#/platform";
import { one } from "../wire/record-of";
import { LiveCashoutApiRequestHandler, LiveTicketApiHandler } from "../wire/request-handlers";
import { BaseExecuteCashoutResponse } from "./cashout-records";

const unsuccessful = BaseExecuteCashoutResponse.fromJson({});

export class LiveCashoutApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Never fails: any failure is an answer that is not `successful`. */
  async executeLiveCashout(ticketHash: string, amount: number) {
    const post = async () => {
      const path = encodedPath`v1/cashout/${ticketHash}/${amount.toFixed(2)}`;
      const queryParams = { companyUuid: settings.companyUuid, channel: "mobile" };
      const answer = await new LiveCashoutApiRequestHandler().sendRequest("post", path, { queryParams });
      return BaseExecuteCashoutResponse.fromJson(answer);
    };
    return (await this.handleCall(post, { ignoreErrors: true })) ?? unsuccessful;
  }
}

export class CashoutPreMatchApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Takes `CashOutPreMatchRequestParams.fromOffer(offer)`. Any failure is an answer that is not `successful`. */
  async executePreMatchCashout(body: object) {
    const put = async () => {
      const queryParams = { requestUuid: uuid(), channel: "mobile" };
      const answer = await new LiveTicketApiHandler().sendRequest("put", "web/tickets/cashout.json", {
        body,
        queryParams,
      });
      return one(BaseExecuteCashoutResponse)(answer, "data");
    };
    return (await this.handleCall(put, { ignoreErrors: true })) ?? unsuccessful;
  }
}
