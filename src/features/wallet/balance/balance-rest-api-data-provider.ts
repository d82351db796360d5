import { ComtradeDataProvider } from "#/session";
import { BalanceResponse } from "./balance-response";

export class BalanceRestApiDataProvider extends ComtradeDataProvider {
  /** Silent. A failure answers nothing, which is not the same as having no accounts. */
  getBalance() {
    const queryParams = { IncludeBonusProductType: true, IncludeBonusType: true };
    return this.handleCall<BalanceResponse | undefined>(
      async () => BalanceResponse.fromJson(await this.api.send("get", "/balance/after-deposit", { queryParams })),
      { ignoreErrors: true, defaultValue: undefined },
    );
  }
}
