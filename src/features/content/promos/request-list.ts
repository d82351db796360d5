import { Brand } from "#/config";
import { AskedAhead } from "#/core";
import { AppLanguageModel } from "#/texts";
import { PlexeonRestApiRequestHandler } from "../client/plexeon-rest-api-request-handler";

const nameOf = (path: string) => `${path} ${AppLanguageModel.instance.appLocale.peek().name}`;

/** One of the brand's lists, such as "/promos". */
export const requestList = (path: string) =>
  AskedAhead.instance.take(nameOf(path)) ??
  PlexeonRestApiRequestHandler.instance.sendRequest("get", `/api/v1${path}`, {
    queryParams: { cageCode: Brand.fromEnvironment().cageCode },
  });

const askAheadFor = (path: string) => () => AskedAhead.instance.keep(nameOf(path), requestList(path));

export const askAheadForCategories = askAheadFor("/categories");
export const askAheadForPromos = askAheadFor("/promos");
