import type { Brand, CageCode } from "#/config";
import { instanceOf, parseJsonToRecords } from "#/core";
import { ComtradeDataProvider } from "#/session";
import { Agency } from "./agency";

/** How each brand numbers its shops. Cassivo has none. */
const shopIds: Partial<Record<CageCode, RegExp>> = {
  CRB: /^.{4}$/,
  TNL: /^100/,
  MRL: /^200/,
  PLV: /^300/,
  OMBT: /^400/,
};
const neverListed = "9999";

export class AgencyRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** The active agencies of these brands. Throws, and shows nothing. */
  async getAgencies(brands: readonly Brand[]) {
    const json = await this.handleCall(() => this.api.sendRequest("get", "/api/portal/v1/clubs/extended"));
    return parseJsonToRecords(json, "clubList", Agency.fromJson).filter(
      ({ shopId, active }) =>
        active && shopId !== neverListed && brands.some(({ cageCode }) => shopIds[cageCode]?.test(shopId)),
    );
  }
}
