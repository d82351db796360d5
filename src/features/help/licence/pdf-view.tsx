import { useLoad } from "#/core";
import { LoadedView } from "#/ui";
import css from "./licence.module.css";

/** Many phones' browsers show no PDF of their own. */
export default function PdfView({ url }: { url: string }) {
  const [state, reload] = useLoad(async () => (await import("./draw-pdf")).drawPdf(url), url);
  return (
    <div class={css.document}>
      <LoadedView state={state} onRetry={reload}>
        {(pages) => <div ref={(box) => box?.replaceChildren(...pages)} class={css.pages} />}
      </LoadedView>
    </div>
  );
}
