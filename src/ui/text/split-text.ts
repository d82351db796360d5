/** Cuts a sentence at the items' texts, each looked for after the one before; one that is not found is skipped. */
export function splitText<Item extends { text: string }>(text: string, items: readonly Item[]): (string | Item)[] {
  const pieces: (string | Item)[] = [];
  let remaining = text;
  for (const item of items) {
    const at = item.text === "" ? -1 : remaining.indexOf(item.text);
    if (at < 0) continue;
    pieces.push(remaining.slice(0, at), item);
    remaining = remaining.slice(at + item.text.length);
  }
  return [...pieces, remaining].filter((piece) => piece !== "");
}
