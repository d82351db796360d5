import { isLandscape, isPhone, StorageService, viewport } from "#/platform";
import type { Offset } from "#/ui";

export const buttonSize = () => (isPhone() ? 120 : 240);

const keyOf = (axis: keyof Offset) => `floating_button_offset_${axis}${isLandscape() ? "landscape" : "portrait"}`;

export function saveButtonPosition({ x, y }: Offset) {
  StorageService.instance.save(keyOf("x"), x);
  StorageService.instance.save(keyOf("y"), y);
}

/** Where the player left the button in this orientation, if that is still on the screen. */
export function buttonPosition(): Offset {
  const { width, height } = viewport.value;
  const usual = isPhone() ? { x: width - 160, y: height - 300 } : { x: width - 280, y: height - 450 };
  const x = StorageService.instance.getNumber(keyOf("x")) ?? 0;
  const y = StorageService.instance.getNumber(keyOf("y")) ?? 0;
  if (x === 0 && y === 0) return usual;
  return {
    x: x > width - buttonSize() ? usual.x : Math.max(x, 0),
    y: y > height - buttonSize() ? usual.y : Math.max(y, 0),
  };
}
