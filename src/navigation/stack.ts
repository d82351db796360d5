import { batch, computed, signal } from "@preact/signals";
import { type ComponentChild, type FunctionComponent, h } from "preact";
import { Subject } from "rxjs";

export type Closable<Result = never> = { close: (result?: Result) => void };

/** From the lowest to the highest. */
const pins = ["question", "gate", "notice"] as const;

interface Traits {
  kind: "page" | "sheet" | "dialog";
  /** The route's name, or any name by which the layer is to be recognised. */
  name?: string;
  /** What the address bar shows while this is the top layer that has one. */
  address?: string;
  /** The accessible name of a sheet or dialog. */
  label?: string;
  /** The colour behind a sheet or dialog, if not the usual one. */
  scrim?: string;
  /** False: the back button and Escape do nothing here. */
  closesOnBack?: boolean;
  /**
   * Stays on top until its own `close` is called: later layers open beneath it, and going home spares it. Of two, a
   * notice (nobody can play now) lies over a gate (this player may not), and a gate over a question.
   */
  pinned?: (typeof pins)[number];
  leavesAtOnce?: boolean;
}

export interface Content<Result = never> extends Traits {
  View: FunctionComponent<Closable<Result>>;
}

export interface Layer extends Traits, Closable {
  readonly view: ComponentChild;
  readonly backSteps: (() => boolean)[];
}

export interface StackChange {
  action: "push" | "pop" | "remove";
  layer: Layer;
  /** The layer directly beneath it. */
  below: Layer | undefined;
}

const rankOf = ({ pinned }: Traits) => (pinned ? pins.indexOf(pinned) : -1);

/** Pages, sheets and dialogs, one over the other. */
export class Stack {
  readonly open = signal<Layer[]>([]);
  /** Also those still leaving. */
  readonly mounted = signal<Layer[]>([]);
  readonly top = computed(() => this.open.value.at(-1));
  readonly address = computed(() => this.open.value.findLast((layer) => layer.address)?.address);
  readonly changes$ = new Subject<StackChange>();

  /** Opens a layer and gives its handle. `result` settles when it closes, however that happens. */
  show<Result = never>(content: Content<Result>) {
    let settle: (result?: Result) => void;
    const result = new Promise<Result | undefined>((resolve) => (settle = resolve));
    const close = (answer?: Result) => {
      const open = this.open.peek();
      const at = open.indexOf(layer);
      if (at < 0) return;
      settle(answer);
      this.open.value = open.toSpliced(at, 1);
      this.changes$.next({ action: at === open.length - 1 ? "pop" : "remove", layer, below: open[at - 1] });
    };
    const layer: Layer = { ...content, close, view: h(content.View, { close }), backSteps: [] };
    const lowestAbove = this.open.peek().find((each) => rankOf(each) > rankOf(layer));
    batch(() => {
      for (const list of [this.mounted, this.open]) {
        const layers = list.peek();
        list.value = layers.toSpliced(lowestAbove ? layers.indexOf(lowestAbove) : layers.length, 0, layer);
      }
    });
    const open = this.open.peek();
    this.changes$.next({ action: "push", layer, below: open[open.indexOf(layer) - 1] });
    return { result, close };
  }

  push<Result = never>(content: Content<Result>) {
    return this.show(content).result;
  }

  /** Closes the top layer; false when only the first is left. A view closes itself with its own `close` instead. */
  pop() {
    const top = this.#closable.at(-1);
    top?.close();
    return top !== undefined;
  }

  /** Closes layers from the top down to one that `stays`, or to the first. */
  popUntil(stays?: (layer: Layer) => boolean) {
    batch(() => {
      for (const layer of this.#closable.toReversed()) {
        if (stays?.(layer)) return;
        layer.close();
      }
    });
  }

  /** A press of the back button; false when this stack had no use for it. */
  back() {
    const top = this.top.peek();
    if (top?.backSteps.some((step) => step()) || top?.closesOnBack === false) return true;
    if (!top?.pinned) return this.pop();
    top.close();
    return true;
  }

  get #closable() {
    return this.open.peek().filter((layer, at) => at > 0 && !layer.pinned);
  }
}
