import type { ComponentChildren } from "preact";
import { useRef, useState } from "preact/hooks";
import css from "./gestures.module.css";

export interface Offset {
  x: number;
  y: number;
}

interface Props {
  /** What a screen reader says. */
  label: string;
  buttonSize: { width: number; height: number };
  /** Of the top left corner, inside the safe area. */
  initialOffset: Offset;
  onPressed: () => unknown;
  onPositionChanged: (offset: Offset) => unknown;
  children: ComponentChildren;
  testId?: string;
}

const longPress = 500;
const slop = 18;
const within = (value: number, most: number) => Math.max(Math.min(value, most), 0);

/** Floats over its positioned ancestor. A tap presses it; a long press picks it up. */
export function DraggableFloatingActionButton({ buttonSize: { width, height }, ...props }: Props) {
  const area = useRef<HTMLDivElement>(null!);
  const [offset, setOffset] = useState(props.initialOffset);
  const press = useRef<{ down: PointerEvent; from: Offset; to?: Offset }>(undefined);
  const isTap = useRef(true);

  function pickUp(down: PointerEvent) {
    const button = down.currentTarget as HTMLElement;
    button.setPointerCapture(down.pointerId);
    press.current = { down, from: { x: button.offsetLeft, y: button.offsetTop } };
    isTap.current = true;
  }
  function move(event: PointerEvent) {
    if (!press.current) return;
    const { down, from } = press.current;
    const [across, along] = [event.clientX - down.clientX, event.clientY - down.clientY];
    if (event.timeStamp - down.timeStamp >= longPress) {
      press.current.to = {
        x: within(from.x + across, area.current.clientWidth - width),
        y: within(from.y + along, area.current.clientHeight - height),
      };
      setOffset(press.current.to);
    } else if (Math.hypot(across, along) > slop) {
      press.current = undefined;
      isTap.current = false;
    }
  }
  function release(event: PointerEvent) {
    const held = press.current;
    press.current = undefined;
    if (!held || event.timeStamp - held.down.timeStamp < longPress) return;
    isTap.current = false;
    props.onPositionChanged(held.to ?? held.from);
  }

  return (
    <div ref={area} class={css.floatingArea}>
      <button
        type="button"
        class={css.floating}
        style={{
          width: `${width}px`,
          height: `${height}px`,
          left: `clamp(0px, ${offset.x}px, 100% - ${width}px)`,
          top: `clamp(0px, ${offset.y}px, 100% - ${height}px)`,
        }}
        aria-label={props.label}
        data-testid={props.testId}
        onPointerDown={pickUp}
        onPointerMove={move}
        onPointerUp={release}
        onPointerCancel={release}
        onContextMenu={(event) => event.preventDefault()}
        onClick={(event) => (isTap.current || event.detail === 0) && props.onPressed()}
      >
        {props.children}
      </button>
    </div>
  );
}
