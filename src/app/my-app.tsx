import { useSignalEffect } from "@preact/signals";
import { Brand, RemoteConfig } from "#/config";
import { loadWheelOfFortuneButton } from "#/features/rewards/wheel";
import { FirstScreen, lazyView, NavigatorService, StackView, useLayer, viewStates } from "#/navigation";
import { AppLanguageModel, UtilsLocale } from "#/texts";
import { AnnouncementHost, CenteredSpinner, ErrorState, SnackBarHost, TextButton } from "#/ui";
import css from "./my-app.module.css";

function FailedView({ retry }: { retry: () => void }) {
  const layer = useLayer();
  return (
    <div class={css.failed}>
      <ErrorState onRetry={retry} />
      {layer !== NavigatorService.instance.open.value[0] && (
        <TextButton onPressed={() => layer.close()}>{UtilsLocale.current.back}</TextButton>
      )}
    </div>
  );
}

Object.assign(viewStates, { Loading: CenteredSpinner, Failed: FailedView });

const WheelOfFortuneButton = lazyView(loadWheelOfFortuneButton, { quiet: true });

/** Downloaded after the first screen, and only where it is switched on. */
function FloatingWheel() {
  const isOn = RemoteConfig.instance.isFortuneWheelButtonWidgetEnabled && Brand.fromEnvironment().isLuckyWheelEnabled;
  return isOn && FirstScreen.instance.isShown.value ? <WheelOfFortuneButton /> : null;
}

/** The root view: the stack of screens, and what floats over all of them. */
export function MyApp() {
  useSignalEffect(() => {
    document.documentElement.lang = AppLanguageModel.instance.appLocale.value.name;
  });
  return (
    <>
      <StackView stack={NavigatorService.instance} />
      <FloatingWheel />
      <SnackBarHost />
      <AnnouncementHost />
    </>
  );
}
