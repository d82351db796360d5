import { settings } from "#/config";
import { instanceOf } from "#/core";
import { callService, getDeviceID, reportError } from "#/platform";

async function publicAddress() {
  const response = await callService(settings.publicIpUrl);
  if (!response.ok) throw new Error(`The address lookup answered ${response.status}`);
  return (await response.text()).trim();
}

async function send(EventID: string, player: Record<string, string> = {}) {
  if (!settings.incomeAccessHost) return;
  const today = new Date();
  const query = new URLSearchParams({
    EndUserKey: settings.incomeAccessEndUserKey,
    clientdb: settings.incomeAccessClientDb,
    MerchantID: settings.incomeAccessMerchantId,
    EventID,
    AppID: settings.incomeAccessAppId,
    ActionDate: `${today.getMonth() + 1}/${today.getDate()}/${today.getFullYear()}`,
    ApplicationName: settings.incomeAccessApplicationName,
    // The tracker knows this form, bracket left open and all.
    UserAgent: `${globalThis.navigator?.userAgent ?? ""} [VUDAvo/Android;VUDAvoVersion/${settings.version}`,
    IPAddress: await publicAddress(),
    test: "false",
    DeviceID: getDeviceID(),
    ...player,
  });
  await callService(`https://${settings.incomeAccessHost}/sdk/eventtracking.ashx?${query.toString()}`, {
    method: "POST",
    headers: { "Content-Type": "text/xml; charset=utf-8" },
  });
}

/** The affiliate tracker. A failure goes to the crash reporter and no further. */
export class IncomeAccessService {
  static get instance() {
    return instanceOf(this);
  }

  sendFirstInstall() {
    send("5").catch(reportError);
  }

  sendRegistration(playerid: string, Playername: string) {
    send("3", { playerid, Playername }).catch(reportError);
  }
}
