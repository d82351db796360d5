import { appLifecycleSubject } from "#/platform";
import { KycModel } from "./kyc/kyc-model";

export default function startDocuments() {
  KycModel.instance.followPlayers();
  // The verdict that the player waits for may have come meanwhile, and opens withdrawals, deposits and campaigns.
  appLifecycleSubject.subscribe((state) => {
    const kyc = KycModel.instance;
    if (state === "resumed" && kyc.isKnownUnverified) void kyc.getKycStatus();
  });
}
