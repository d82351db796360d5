import { Brand } from "#/config";
import { AskedAhead } from "#/core";
import { PlexeonRestApiRequestHandler } from "../client/plexeon-rest-api-request-handler";

export const requestNotice = () =>
  AskedAhead.instance.take("notice") ??
  PlexeonRestApiRequestHandler.instance.sendRequest("get", "/api/v1/notifications/device/android", {
    queryParams: { cageCode: Brand.fromEnvironment().cageCode },
  });

export const askAheadForNotice = () => AskedAhead.instance.keep("notice", requestNotice());
