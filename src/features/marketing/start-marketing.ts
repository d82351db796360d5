import { StorageService } from "#/platform";
import { AnalyticsService } from "./events/analytics-service";
import { FacebookSDKService } from "./events/facebook-sdk-service";
import { IncomeAccessService } from "./events/income-access-service";

/** Starts the analytics, and reports the first start after an installation. */
export function startMarketing() {
  AnalyticsService.instance.start();
  if (StorageService.instance.getBoolean("firstInstall")) return;
  StorageService.instance.save("firstInstall", true);
  IncomeAccessService.instance.sendFirstInstall();
  FacebookSDKService.instance.logFirstLaunch();
}
