/*
 * Shows logos, icons, flags, pictures, a carousel, stories and the document picker. Some names and
 * sources are there for the fallback, such as the unknown sport icon and the empty image source.
 * The carousel and the stories draw the same backgrounds through one slide function. The picker
 * lives in a bottom sheet that opens on request.
 */
import { lazyView } from "#/navigation";
import * as ui from "#/ui";
import css from "./gallery.module.css";

/**
 * Created once for the module: a lazyView call inside the component would give a new type on every
 * render and mount the stories again.
 */
const CustomStoryView = lazyView(ui.loadCustomStoryView);
const icons = [
  "menu",
  "icons/gdpr",
  "icons/chat_new_message",
  "icons/hotRTP",
  "sport_icons/tennis",
  "sport_icons/unknown",
];
const grounds = ["var(--promo-gradient)", "var(--slate)", "var(--jackpot-ground)"];
/**
 * The carousel calls this for its items, while the stories get finished elements from grounds.map.
 */
const slide = (background: string) => <div style={{ background, margin: "0 4px", borderRadius: "8px" }} />;

/**
 * The size limit works out as 15 × 1,048,576 = 15,728,640 bytes.
 */
const pickDocument = () =>
  ui.showBottomSheet("Document", ({ close }) => (
    <ui.ImagePickerWidget
      allowedExtensions={["png", "jpg", "pdf"]}
      maxFileSizeInBytes={15 * 2 ** 20}
      onDocumentPicked={({ file, size }) => {
        // The sheet goes first, so that the message about the file doesn't have to compete with
        // it.
        close();
        ui.buildSnackBar(`${file.name}: ${size.width} × ${size.height}`, "success");
      }}
    />
  ));

export function PictureSamples() {
  return (
    <>
      <h2>Logos and icons</h2>
      <div class={css.line}>
        <ui.BrandLogo />
        <ui.BrandLogo variant="sign" />
        <ui.SvgIcon name="payment_providers/card" />
      </div>
      <div class={css.line}>
        {icons.map((name) => (
          <ui.SvgIcon key={name} name={name} />
        ))}
        <ui.Flag code="ROU" />
        <ui.Flag code="INT" />
      </div>
      <h2>Pictures</h2>
      <div class={css.line}>
        <ui.AnimatedPicture name="success" size={64} />
        <ui.AnimatedPicture name="08_documents_warning" size={64} />
        <ui.RemoteImage src="/icon-192.png" width={64} height={64} />
        <ui.RemoteImage src="" width={64} height={64} />
      </div>
      <h2>Carousel and stories</h2>
      <ui.CarouselSliderWidget items={grounds} itemBuilder={slide} />
      <div style={{ flex: "none", height: "240px" }}>
        <CustomStoryView stories={grounds.map(slide)} />
      </div>
      <h2>Theme and camera</h2>
      <ui.DarkLightModeSwitch />
      <ui.OutlinedButton onPressed={pickDocument}>Pick a document</ui.OutlinedButton>
    </>
  );
}
