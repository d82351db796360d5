export {
  addDays,
  formatDate,
  getLastXDaysInterval,
  getSimpleDisplayDateFromString,
  isAtLeastXDaysInPast,
  isDefaultDate,
  isSameDay,
  isYesterday,
  startOfDay,
  toLocalIsoString,
} from "./format/dates";
export {
  CustomAmountInputFormatter,
  DecimalTextInputFormatter,
  doublePrettified,
  extractLargestNumberFromString,
  formatAmount,
  formatDouble,
  formatPlainDouble,
  hasThousandsPoint,
  parseNumberFromInputField,
  toDoubleValue,
} from "./format/numbers";
export {
  capitalizeFirstLetter,
  pathSegments,
  toPascalCase,
  toSearchable,
  transformToUrlParamStyle,
  withoutSpaces,
} from "./format/text";
export { AskedAhead } from "./http/asked-ahead";
export {
  BaseErrorMessage,
  BaseRestApiDataProvider,
  type BaseRestApiExceptionHandler,
  DetailedException,
  type ErrorPolicy,
  isBreakdown,
  isRefusal,
  isTooOften,
} from "./http/data-provider";
export {
  ConnectionException,
  RestApiClientException,
  RestApiException,
  RestApiServerException,
  TimeoutException,
  UnauthorizedException,
  UnknownRestApiException,
} from "./http/exceptions";
export { orNone } from "./http/missing";
export {
  askTwice,
  BaseRestApiRequestHandler,
  encodedPath,
  type HttpRequestMethod,
  type RequestOptions,
} from "./http/request-handler";
export { decodeJson, isJson, type Json } from "./json/decode";
export { boolFields, doubleFields, fieldsOf, intFields, textFields } from "./json/fields";
export {
  parseDateTime,
  parseJsonToBool,
  parseJsonToColor,
  parseJsonToDateTime,
  parseJsonToDouble,
  parseJsonToInt,
  parseJsonToIntList,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
  parseJsonToStringList,
  parseJsonToStringMap,
} from "./json/readers";
export { demandObject, demandRecords, demandText, demandTexts, objectIfPresent } from "./json/strict";
export { type FeedSocket, loadSocketClient, type SocketAddress, type SocketClient } from "./sockets/socket-client";
export { BaseApiSocketHandler, lateReturns, longAbsences } from "./sockets/socket-handler";
export { delay, latestWins, oneInFlight, runAlone, succeeds } from "./state/calls";
export { untilAnswered } from "./state/until-answered";
export { type Loadable, useLoad, useSubscription } from "./state/hooks";
export { BaseModel, instanceOf, resetInstances } from "./state/model";
export { StateHolder } from "./state/state-holder";
export { inPages, type PaginationData, usualPageSize } from "./http/pagination-data";
