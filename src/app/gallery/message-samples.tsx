/*
 * Lists dialogs, sheets and snack bars as rows, each of which opens its message when tapped. The
 * record of samples drives everything: MessageSamples turns its entries into rows and passes the
 * functions on as tap handlers. Nothing is shown until then, and no sample depends on another
 * having run before.
 */
import { showSimpleDialog, SnackBarBuilder } from "#/features/sports/kit";
import * as ui from "#/ui";

/**
 * Must contain "contul tău" word for word, since the first sample names that part of it in
 * richTexts.
 */
const question = "Ești sigur că vrei să ieși din contul tău?";
const done = () => ui.buildSnackBar("Setările au fost salvate.", "success");

/**
 * The key is both the row's title and its list key, and the order here is the order on the page.
 * The functions may return anything, because no result is used.
 */
const samples: Record<string, () => unknown> = {
  Confirmation: () => ui.showCustomDialog("sample", question, "confirmation", { richTexts: ["contul tău"] }),
  Success: () => ui.showCustomDialog("sample", "Parola a fost schimbată.", "success"),
  "Error without a way back": () =>
    ui.showCustomDialog("sample", "Încearcă mai târziu.", "error", { canPopWithBack: false, hideCloseButton: true }),
  "Countdown button": () =>
    ui.showCustomDialog("sample", question, "confirmation", {
      customButton: <ui.CountdownButton isPause onPressed={done} />,
      hideCancelButtonSelfExclusion: true,
    }),
  "Countdown home": () =>
    ui.showCustomDialog("sample", "Cererea a fost trimisă.", "success", {
      customAnimation: <ui.CustomCountdownAnimation seconds={5} />,
    }),
  "Missing permission": () =>
    ui.DialogManager.show("Localizare", () => (
      <ui.DialogBuilder>
        <ui.NoPermissionWidget message="Avem nevoie de locația ta." onPermissionGranted={done} popOnGranted />
      </ui.DialogBuilder>
    )),
  "Yes or no": () => showSimpleDialog("Vrei să ștergi biletul?", done, "Șterge biletul"),
  // The content is passed as a function, so its elements are created when it is called, not when
  // the module loads.
  Sheet: () =>
    ui.showBottomSheet("Depunere", () => (
      <ui.BottomSheet maxHeight={75}>
        <ui.LumoraAppBar screenName="sheet" title="Depunere" hideBackButton>
          <ui.EmptyPlaceHolderWidget />
        </ui.LumoraAppBar>
      </ui.BottomSheet>
    )),
  "Snack: success": done,
  "Snack: warning": () => ui.buildSnackBar("Codul bonus este invalid sau a expirat.", "warning"),
  "Snack: error": () => ui.openURL("nowhere"),
  "Snack: sport": () => SnackBarBuilder.showSnackBar("Cash out reușit!"),
};

export function MessageSamples() {
  return (
    <ui.ListViewWithSeparator>
      {Object.entries(samples).map(([title, show]) => (
        <ui.ListRow key={title} title={title} onTap={show} />
      ))}
    </ui.ListViewWithSeparator>
  );
}
