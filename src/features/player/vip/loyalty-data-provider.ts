import { isJson } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { LoyaltyResponse } from "./loyalty-response";

export class LoyaltyDataProvider extends ComtradeDataProvider {
  /** Silent; undefined when no record came. */
  getLoyalty() {
    return this.handleCall(
      async () => {
        const { loyalty } = await this.api.send("get", "/loyalty");
        return isJson(loyalty) ? LoyaltyResponse.fromJson(loyalty) : undefined;
      },
      { ignoreErrors: true },
    );
  }
}
