/*
 * Shows the components that display something: waiting indicators, text, rows, placeholders and,
 * on a page of their own, long lists. DisplaySamples is static apart from the snack bar that its
 * callbacks share. ListSamples imitates a server: the list asks fetchPage for a stretch of rows,
 * which are added to a signal that the list reads.
 */
import { useSignal } from "@preact/signals";
import { delay } from "#/core";
import * as ui from "#/ui";
import css from "./gallery.module.css";

/**
 * The table leaves out the closing th, td and tr tags, as HTML permits: a parser still finds two
 * rows of two cells.
 */
const markup = `<h2>Regulament</h2><p>Un <b>text</b> cu <a href="https://onjn.example">legătură</a>.</p>
<ul><li>Prima regulă</li><li>A doua regulă</li></ul><table><tr><th>Joc<th>Rulaj<tr><td>Sloturi<td>100 %</table>`;
const say = () => ui.buildSnackBar("Gata.", "success");

export function DisplaySamples() {
  return (
    <>
      <h2>Waiting</h2>
      <div class={css.line}>
        <ui.Spinner />
        <ui.CircularPercentIndicator percent={0.6} radius={28} center="60 %" animation />
        <ui.CircularPercentIndicator percent={0.5} radius={28} arcType="half" arcBackgroundColor="var(--disabled)" />
        <ui.Skeleton width="50%" height={36} />
      </div>
      <h2>Text</h2>
      <ui.Card>
        <ui.Html html={markup} />
      </ui.Card>
      <ui.BulletPoint title="Pauză" text="Contul se redeschide singur." />
      <ui.TextWithCustomSegments text="Ai câștigat 50 de rotiri." segments={["50"]} />
      <div style={{ flex: "none", height: "48px" }}>
        <ui.GradientWidget topColor="var(--main)" bottomColor="transparent" />
      </div>
      <h2>Rows</h2>
      <ui.ConfigurableExpansionTile title="Bonusuri" iconName="icons/bonus" initiallyExpanded>
        <ui.ListRow title="Istoric" subtitle="Ultimele 30 de zile" leading="icons/history" onTap={say} />
      </ui.ConfigurableExpansionTile>
      <ui.SwipeToDelete onDelete={say}>
        <ui.Card>
          <ui.ListRow title="Swipe to delete" />
        </ui.Card>
      </ui.SwipeToDelete>
      <h2>Nothing to show</h2>
      <ui.EmptyPlaceHolderWidget title="Niciun rezultat" />
      <ui.NoDataPlaceholder message="Momentan nu sunt jocuri." />
      <ui.ErrorState onRetry={say} />
    </>
  );
}

export function ListSamples() {
  // The list receives the signal itself, not its value, so this component needn't render again
  // when rows arrive.
  const rows = useSignal<readonly number[]>([]);
  async function fetchPage({ offset, count }: { offset: number; count: number }) {
    // The pause leaves time to see the list in its loading state.
    await delay(600);
    // Fifty rows exist in all. With offset 40 and count 20 the length is min(20, 10) = 10, which
    // gives the rows 41 to 50; at offset 50 the page is empty.
    const page = Array.from({ length: Math.min(count, 50 - offset) }, (_, at) => offset + at + 1);
    // A signal notices a new array, not a push into the old one.
    rows.value = [...rows.value, ...page];
    return page.length;
  }
  return (
    <>
      <ui.PinnedHeader height={44}>
        {(overlaps) => <ui.Card>{overlaps ? "Pinned" : "At rest"}</ui.Card>}
      </ui.PinnedHeader>
      <ui.PaginatedList
        items={rows}
        fetchPage={fetchPage}
        pageSize={20}
        canPullToRefresh
        itemBuilder={(row) => <ui.ListRow key={row} title={`Row ${row}`} />}
      />
    </>
  );
}
