import { RemoteConfig } from "#/config";
import { OriginalVaticorModel } from "./original-vaticor-model";

export default function startVaticor() {
  if (RemoteConfig.instance.isVaticorEnabled) void OriginalVaticorModel.instance.checkActiveRoundForDrawer();
}
