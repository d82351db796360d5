import { useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { KycModel } from "#/features/player/documents";
import { NavigatorService, openRoute, openRouteNamed } from "#/navigation";
import { appLifecycleSubject } from "#/platform";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { ListViewWithSeparator, Spinner } from "#/ui";
import { phoneVerifyNumber } from "../phone/phone-verification";
import css from "./hub.module.css";
import { SettingsItemWidget } from "./settings-item-widget";

/** What the player has still to prove. */
export function VerificationTasks() {
  const { playerId, properties } = UserModel.instance.profile.value;
  const needsDocument = KycModel.instance.needsValidation.value;
  const needsPhone = playerId !== "" && !properties.mobilePhoneVerified;
  // The verdict on a card may have come since it was sent.
  useSubscription(appLifecycleSubject, (state) => {
    if (state === "resumed" && KycModel.instance.needsValidation.peek()) void KycModel.instance.getKycDocuments();
  });
  if (!needsDocument && !needsPhone) return null;
  return (
    <ListViewWithSeparator class={css.tasks}>
      {needsDocument && <IdentityTask />}
      {needsPhone && (
        <SettingsItemWidget
          icon="icons/phone_validation"
          title={LumoraLocale.current.myAccountValidatePhone}
          onTap={phoneVerifyNumber}
        />
      )}
    </ListViewWithSeparator>
  );
}

function IdentityTask() {
  const [isLoading, setLoading] = useState(false);

  async function open() {
    if (isLoading) return;
    const [kyc, isStillWanted] = [KycModel.instance, NavigatorService.instance.watchTap()];
    setLoading(true);
    await kyc.getKycDocuments().finally(() => setLoading(false));
    if (!isStillWanted()) return;
    if (!kyc.needsValidation.peek()) return void openRoute("myDocumentsRoute");
    await openRouteNamed(kyc.routePathForIdentityValidation, { document: kyc.documentToValidate.peek() });
  }

  return (
    <SettingsItemWidget
      icon="icons/account_validation"
      title={LumoraLocale.current.myAccountValidateIdentity}
      trailing={isLoading && <Spinner />}
      onTap={open}
    />
  );
}
