import type { ScreenProps } from "#/navigation";
import { DepositScreenV2, useDepositScreenModel } from "./deposit-screen-v2";

export default function DepositScreen({ close }: ScreenProps<"depositRoute">) {
  return <DepositScreenV2 model={useDepositScreenModel(false, () => close())} />;
}
