import { ComtradeDataProvider } from "#/session";
import { BalanceResponse } from "./balance-response";

export class BalanceRestApiDataProvider extends ComtradeDataProvider {
  /** Silent. A failure or a damaged answer gives nothing, which is not the same as having no money. */
  getBalance() {
    const queryParams = { IncludeBonusProductType: true, IncludeBonusType: true };
    return this.handleCall<BalanceResponse | undefined>(
      async () => {
        const answer = await this.api.send("get", "/balance/after-deposit", { queryParams });
        return BalanceResponse.isDamaged(answer) ? undefined : BalanceResponse.fromJson(answer);
      },
      { ignoreErrors: true, defaultValue: undefined },
    );
  }
}
