import { settings } from "#/config";
import { BaseRestApiRequestHandler, encodedPath, parseJsonToBool } from "#/core";

class EmployeeCheckRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.employeeCheckHost;
  }

  override get headers() {
    return { ...this.baseHeaders, "X-API-Key": settings.employeeCheckApiKey };
  }
}

/** Employees may not play. A failed check counts as no employee. */
export const isUserLumoraEmployee = (cnp: string) =>
  new EmployeeCheckRequestHandler().sendRequest("get", encodedPath`/api/v1/cnp/${cnp}`).then(
    (answer) => parseJsonToBool(answer, "exists"),
    () => false,
  );
