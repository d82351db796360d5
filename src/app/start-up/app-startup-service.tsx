import { useState } from "preact/hooks";
import { Brand, RemoteConfig, settings } from "#/config";
import { instanceOf } from "#/core";
import { type Content, type Layer, NavigatorService, route } from "#/navigation";
import { connectivitySubject, log, restartWithNewestRelease } from "#/platform";
import { LumoraLocale } from "#/texts";
import { CustomDialog, pictureAddress } from "#/ui";

const blockingDialog = { kind: "dialog", scrim: "black", pinned: "notice" } as const;

const offlinePicture = "10_door_exit";

/** The dialog cannot fetch its picture when it needs it. Fetched well after the first screen, the worker keeps it. */
function fetchOfflinePicture() {
  setTimeout(() => void fetch(pictureAddress(`animations/${offlinePicture}`)).catch(log.warn), 10_000);
}

function ConnectionLostDialog() {
  return (
    <CustomDialog
      testId="updateRequiredDialogButtonKey"
      type="custom"
      message={LumoraLocale.current.connectionSuspendedDialogText}
      animation={offlinePicture}
      showTitle={false}
      showContinueButton={false}
      hideCloseButton
      canPopWithBack={false}
    />
  );
}

function UpdateDialog() {
  const texts = LumoraLocale.current;
  const forced = RemoteConfig.instance.forceUpdate;
  // The whole release is downloaded first.
  const [isBusy, setBusy] = useState(false);
  function update() {
    setBusy(true);
    void restartWithNewestRelease();
  }
  return (
    <CustomDialog
      testId="updateRequiredDialogButtonKey"
      type={forced ? "custom" : "confirmation"}
      title={texts.updateDialogTitle}
      message={texts.dialogMessageAppUpdate(Brand.fromEnvironment().displayName)}
      animation="15_megaphone"
      continueButtonText={texts.updateButtonUpdateNow}
      cancelButtonText={texts.updateAvailableOkButton}
      popOnContinue={false}
      isBusy={isBusy}
      onContinue={update}
      onCancel={(close) => close()}
      hideCloseButton={forced}
      canPopWithBack={!forced}
    />
  );
}

/** Keeps the player out of an app that cannot serve them: no network, maintenance, or a release that is too old. */
export class AppStartupService {
  static get instance() {
    return instanceOf(this);
  }

  start() {
    const { open } = NavigatorService.instance;
    let covered: readonly Layer[] = [];
    const showMaintenance = layerSwitch(() => {
      covered = open.peek();
      return { ...route("maintenanceRoute"), pinned: "notice", closesOnBack: false };
    });
    RemoteConfig.instance.maintenanceSubject.subscribe((isOn) => {
      if (showMaintenance(isOn) && !isOn) leadHome(covered);
    });

    RemoteConfig.instance.answered.subscribe(() => this.#checkUpdate());

    const label = () => LumoraLocale.current.connectionSuspendedDialogText;
    const showConnectionLost = layerSwitch(() => ({ ...blockingDialog, label: label(), View: ConnectionLostDialog }));
    connectivitySubject.subscribe((isOnline) => showConnectionLost(!isOnline));
    fetchOfflinePicture();
  }

  #checkUpdate() {
    const installed = /^\d+$/.test(settings.buildNumber) ? Number(settings.buildNumber) : 10_000;
    if (installed >= RemoteConfig.instance.requiredBuildNumberAndroid) return;
    const label = LumoraLocale.current.updateDialogTitle;
    NavigatorService.instance.show({ ...blockingDialog, label, View: UpdateDialog });
  }
}

/** A sheet or dialog that has opened beneath the notice stays: nobody has read it yet, and it may be a ticket's verdict. */
function leadHome(covered: readonly Layer[]) {
  for (const layer of NavigatorService.instance.open.peek().slice(1).toReversed())
    if (!layer.pinned && (layer.kind === "page" || covered.includes(layer))) layer.close();
}

/** Shows one layer while a condition holds, however often it is told. Answers whether anything changed. */
function layerSwitch(content: () => Content) {
  let shown: { close: () => void } | undefined;
  return (isOn: boolean) => {
    if (isOn === (shown !== undefined)) return false;
    shown?.close();
    shown = isOn ? NavigatorService.instance.show(content()) : undefined;
    return true;
  };
}
