/*
 * Gives content requests their host, key and language.
 */
import { settings } from "#/config";
import { BaseRestApiRequestHandler, instanceOf } from "#/core";
import { AppLanguageModel } from "#/texts";

export class PlexeonRestApiRequestHandler extends BaseRestApiRequestHandler {
  static get instance() {
    return instanceOf(this);
  }

  get host() {
    return settings.plexeonHost;
  }

  /**
   * Built on access, so the next request follows a changed language; peek reads it without
   * subscribing the caller.
   */
  override get headers() {
    return {
      ...this.baseHeaders,
      "Accept-Language": AppLanguageModel.instance.appLocale.peek().name,
      "X-API-Key": settings.plexeonApiKey,
    };
  }
}
