import type { ScreenProps } from "#/navigation";
import { BottomSheet } from "#/ui";
import { DepositScreenV2, useDepositScreenModel } from "./deposit-screen-v2";

/** The deposit over another screen, such as a running game. */
export default function QuickDepositSheet({ close }: ScreenProps<"quickDepositRoute">) {
  const model = useDepositScreenModel(true, close);
  return (
    <BottomSheet maxHeight={75} isExpanded={model.page.value === "webview"} isDismissible={false} enableDrag={false}>
      <DepositScreenV2 model={model} />
    </BottomSheet>
  );
}
