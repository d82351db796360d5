import { type FunctionComponent, h } from "preact";
import { OnceSeen, type Stack } from "#/navigation";

/** Empties a stack at once, without the pages' leaving, and gives it its first page. */
export function startStack(stack: Stack, name: string, View: FunctionComponent) {
  for (const layer of stack.open.peek().toReversed()) layer.close();
  stack.mounted.value = [];
  stack.show({ kind: "page", name, View: () => h(OnceSeen, { children: h(View, {}) }) });
}
