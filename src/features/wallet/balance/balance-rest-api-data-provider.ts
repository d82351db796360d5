import { AskedAhead } from "#/core";
import { bearer, ComtradeDataProvider, UserRestApiRequestHandler } from "#/session";
import { BalanceResponse } from "./balance-response";

const balanceOf = (token: string) => `balance ${token}`;

export class BalanceRestApiDataProvider extends ComtradeDataProvider {
  /** Silent. A failure or a damaged answer gives nothing, which is not the same as having no money. */
  getBalance() {
    return this.handleCall<BalanceResponse | undefined>(
      async () => {
        const askedAhead = AskedAhead.instance.take(balanceOf(UserRestApiRequestHandler.instance.token));
        const answer = await (askedAhead?.catch(() => this.#ask()) ?? this.#ask());
        return BalanceResponse.isDamaged(answer) ? undefined : BalanceResponse.fromJson(answer);
      },
      { ignoreErrors: true },
    );
  }

  /** Beside the automatic login's own request. The answer counts only if the session then begins with this token. */
  askAhead(token: string) {
    AskedAhead.instance.keep(balanceOf(token), this.#ask(bearer(token)));
  }

  #ask(headers?: Record<string, string>) {
    const queryParams = { IncludeBonusProductType: true, IncludeBonusType: true };
    return this.api.send("get", "/balance/after-deposit", { queryParams, headers });
  }
}

export const askAheadForBalance = (token: string) => new BalanceRestApiDataProvider().askAhead(token);
