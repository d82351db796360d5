import { KycModel } from "./kyc/kyc-model";

export default function startDocuments() {
  KycModel.instance.followPlayers();
}
