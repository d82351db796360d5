/*
 * Puts the same withdrawal screen into a bottom sheet with dismissal and dragging switched off,
 * handing on the route's close.
 */
import type { ScreenProps } from "#/navigation";
import { BottomSheet } from "#/ui";
import WithdrawalScreenV2 from "./withdrawal-screen";

export default function WithdrawalSheet({ close }: ScreenProps<"withdrawalSheetRoute">) {
  return (
    <BottomSheet maxHeight={75} isExpanded isDismissible={false} enableDrag={false}>
      <WithdrawalScreenV2 close={close} />
    </BottomSheet>
  );
}
