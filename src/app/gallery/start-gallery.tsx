/*
 * Sets the theme and puts the gallery on the navigator's stack before the first render, so that
 * StackView has a page to draw from the start.
 */
import { render } from "preact";
import { NavigatorService, StackView } from "#/navigation";
import { SnackBarHost, ThemeModel } from "#/ui";
import { GalleryScreen } from "./gallery-screen";

/** Starts the gallery in place of the app. */
export default function startGallery() {
  const navigator = NavigatorService.instance;
  ThemeModel.instance.initializeTheme();
  navigator.show({ kind: "page", address: "/gallery", View: GalleryScreen });
  // Whatever the state, the address stays the gallery's.
  navigator.followBrowser(() => "/gallery");
  render(
    <>
      <StackView stack={navigator} />
      <SnackBarHost />
    </>,
    document.getElementById("app")!,
  );
}
