import { Reply } from "./reply";

/** Text that is HTML already. */
export class Markup {
  constructor(readonly text: string) {}
}

type Part = Markup | string | number | false | undefined | readonly Part[];

function written(part: Part): string {
  if (part instanceof Markup) return part.text;
  if (typeof part === "object") return part.map(written).join("");
  return part === false ? "" : String(part ?? "").replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** HTML whose values are escaped. A script gets its values through `data-` attributes. */
export const html = (fixed: TemplateStringsArray, ...parts: Part[]) =>
  new Markup(String.raw({ raw: fixed }, ...parts.map(written)));

const plainStyle = `*{box-sizing:border-box}body{margin:0;padding:16px;font:15px/1.4 system-ui,sans-serif;background:#f4f5f7;color:#1c2330}
input,select,button{font:inherit;min-height:44px;padding:0 12px;border:1px solid #b9c0cc;border-radius:8px}
button{background:#24406f;border:0;color:#fff;cursor:pointer}`;

/** A whole page for a phone, with plain controls; `style` adds to them. */
export function htmlPage(title: string, body: Markup, style = "") {
  const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><link rel="icon" href="data:,">`;
  const text = `<!doctype html><html lang="ro">${head}<title>${written(title)}</title><style>${plainStyle}${style}</style><body>${body.text}</body></html>`;
  return new Reply({ body: text, headers: { "content-type": "text/html; charset=utf-8" } });
}

export const svg = (picture: string) =>
  new Reply({ body: picture, headers: { "content-type": "image/svg+xml", "cache-control": "max-age=3600" } });
