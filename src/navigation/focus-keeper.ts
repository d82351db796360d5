const fields = "input, textarea";
/** A field that is disabled for a moment keeps the focus in some browsers, and the player goes on typing. */
const shut = `:disabled:not(${fields}), [inert], [inert] *, [hidden], [hidden] *`;

/**
 * A press may take away or lock the very button that was pressed, and browsers then drop the focus to the page. What
 * held the button takes it instead, so that a screen reader and the Tab key go on from there.
 */
export class FocusKeeper {
  /** What had the focus last, and what holds it, from the inside out. */
  #path: HTMLElement[] = [];
  #isByKeys = false;
  readonly #watch = new MutationObserver((changes) => {
    // Whoever has left it himself is not called back.
    const [last] = this.#path;
    if (!last?.isConnected || last.matches(shut)) this.look(changes);
  });

  /** Hears only of the few elements on the way up to the layer, and of nothing that changes within or beside them. */
  follow(target: HTMLElement, layer: HTMLElement) {
    this.#path = [];
    this.#isByKeys = target.matches(`:focus-visible:not(${fields}, [data-quiet])`);
    this.#watch.disconnect();
    for (let each: HTMLElement | null = target; each && layer.contains(each); each = each.parentElement) {
      this.#path.push(each);
      this.#watch.observe(each, { childList: each !== target, attributeFilter: ["disabled", "inert", "hidden"] });
    }
  }

  /** Focuses the innermost that is left; false if nothing has had the focus yet. */
  restore() {
    return this.#path.some((each) => this.#focus(each));
  }

  /** Looks whether anything still has the focus. The changes tell where it was. */
  look(changes: MutationRecord[] = []) {
    const active = document.activeElement;
    if (active && active !== document.body && !active.matches(shut)) return;
    // From the middle of a list the next row takes it: the list itself would lead back to the first.
    const gone = this.#path.findLast((each) => !each.isConnected);
    const place = gone && changes.find(({ removedNodes }) => [...removedNodes].includes(gone));
    const row = [place?.nextSibling, place?.previousSibling].find(
      (each) =>
        each instanceof HTMLElement && each.tabIndex < 0 && each.className && each.className === gone?.className,
    );
    if (!row || !this.#focus(row as HTMLElement)) this.restore();
  }

  #focus(element: HTMLElement) {
    // A field would bring the keyboard up unasked.
    if (!element.isConnected || element.matches(`${fields}, ${shut}`)) return false;
    if (element !== this.#path[0] || element.tabIndex < 0) this.#prepare(element);
    element.focus({ preventScroll: true });
    return document.activeElement === element;
  }

  /** Lets a box take the focus this once, and without a ring for a finger. */
  #prepare(box: HTMLElement) {
    const isLent = !box.hasAttribute("tabindex") && box.tabIndex < 0;
    if (isLent) box.tabIndex = -1;
    box.toggleAttribute("data-quiet", !this.#isByKeys);
    const end = () => {
      // It is still there when the player returns from another app.
      if (document.activeElement === box) return;
      if (isLent) box.removeAttribute("tabindex");
      box.removeAttribute("data-quiet");
      box.removeEventListener("blur", end);
    };
    box.addEventListener("blur", end);
  }
}
