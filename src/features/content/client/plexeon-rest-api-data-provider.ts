import { Brand, settings } from "#/config";
import { BaseRestApiDataProvider, demandRecords, instanceOf, type Json, orNone, type RequestOptions } from "#/core";
import { PlexeonAgencyPageResponse } from "../agency-page/plexeon-agency-page";
import { PlexeonFooter } from "../footer/plexeon-footer";
import { PlexeonNotificationsResponse } from "../notices/plexeon-notifications-response";
import { requestNotice } from "../notices/request-notice";
import { PlexeonPlayerDataResponse } from "../player-data/plexeon-player-data-response";
import { PlexeonBonus } from "../promos/plexeon-bonus";
import { PlexeonCategory } from "../promos/plexeon-category";
import { PlexeonFreebie } from "../promos/plexeon-freebie";
import { PlexeonPromo } from "../promos/plexeon-promo";
import { requestList } from "../promos/request-list";
import type { PlexeonSliderFilterData } from "../sliders/plexeon-slider-filter-data";
import { requestSliders } from "../sliders/request-sliders";
import { PlexeonSliderResponse } from "../sliders/plexeon-slider";
import { PlexeonStaticPage } from "../static-pages/plexeon-static-page";
import { PlexeonRestApiRequestHandler } from "./plexeon-rest-api-request-handler";
import { ServerClock } from "./server-clock";

const ofBrand = () => ({ queryParams: { cageCode: Brand.fromEnvironment().cageCode } });

/** Reads from the content platform. After a failure a call gives `undefined`, silently. */
export class PlexeonRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  getCategories() {
    return this.#getList("/categories", PlexeonCategory.fromJson);
  }

  getPromos() {
    return this.#getList("/promos", PlexeonPromo.fromJson);
  }

  getBonuses() {
    return this.#getList("/bonuses", PlexeonBonus.fromJson);
  }

  getFreebies() {
    return this.#getList("/freebies", PlexeonFreebie.fromJson);
  }

  getFooters() {
    const read = (json: Json) => ({ footerList: demandRecords(json, "items", PlexeonFooter.fromJson) });
    return this.#get("/footer", ofBrand(), read);
  }

  getNotifications() {
    const call = async () => PlexeonNotificationsResponse.fromJson(await orNone(requestNotice(), {}));
    return this.handleCall(call, { ignoreErrors: true });
  }

  getPromosAgencyScreen() {
    return this.#get("/agencies/android", {}, PlexeonAgencyPageResponse.fromJson);
  }

  /** Those whose schedule is open now, by priority. */
  getSliders(filter: PlexeonSliderFilterData = {}) {
    const call = async () => PlexeonSliderResponse.fromJson(await requestSliders(filter));
    return this.handleCall(call, { ignoreErrors: true });
  }

  getStaticPage(page: string) {
    const { cageCode } = Brand.fromEnvironment();
    const queryParams = { page, brand: cageCode, cagecode: cageCode };
    return this.#get("/static-pages/single", { queryParams }, PlexeonStaticPage.fromJson, {});
  }

  getPlexeonPlayerData(playerId: string) {
    const none = { warehouseData: { totalDepositAmount: 0, depositCount: 0 } };
    return this.#get("/playerdata", { queryParams: { playerId } }, PlexeonPlayerDataResponse.fromJson, none);
  }

  /** The device's time when the platform does not tell its own. */
  async getCurrentServerTime(patience?: number) {
    return (await this.getServerClock(patience)).now;
  }

  /**
   * The server time with the weekday and time of day that the platform wrote. The device's stands in for it, also when
   * the answer takes long: a player is waiting for more than the time.
   */
  async getServerClock(patience = 10_000) {
    const options = { ...ofBrand(), headers: { "X-API-Key": settings.serverTimeApiKey }, timeout: patience };
    const clock = await this.#get("/time/server-time", options, ServerClock.fromJson);
    return clock ?? ServerClock.fromJson({});
  }

  #getList<T>(path: string, fromJson: (item: Json) => T) {
    const call = async () => ({ list: demandRecords(await requestList(path), "list", fromJson) });
    return this.handleCall(call, { ignoreErrors: true });
  }

  /** With `none`, the platform may have nothing of the kind, and says that it has not found it. */
  #get<T>(path: string, options: RequestOptions, read: (json: Json) => T, none?: Json) {
    const call = async () => {
      const answer = PlexeonRestApiRequestHandler.instance.sendRequest("get", `/api/v1${path}`, options);
      return read(await (none ? orNone(answer, none) : answer));
    };
    return this.handleCall(call, { ignoreErrors: true });
  }
}
