import { Brand, settings } from "#/config";
import { NavigatorService } from "#/navigation";
import { openExternally, viaGateway } from "#/platform";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, RemoteImage, SvgIcon, TextButton } from "#/ui";
import css from "./assistant-screen.module.css";

export default function AssistantScreen() {
  const texts = LumoraLocale.current;
  const { helpPhoneNumber } = settings;
  return (
    <LumoraAppBar screenName="assistanceScreen" title={texts.assistanceScreen}>
      <div class={css.message}>
        <RemoteImage
          src={viaGateway(`${Brand.fromEnvironment().cdnHost}/images/support.svg`)}
          width={160}
          height={160}
          fit="contain"
          fallback={<SvgIcon name="images/support" size={160} />}
        />
        <h2>{texts.assistanceScreen}</h2>
        <p>{texts.assistanceScreenHelperText}</p>
        <p>{texts.assistanceTelephoneText}</p>
        <div class={css.phone}>
          <SvgIcon name="ui/phone" color="var(--accent)" />
          <TextButton onPressed={() => openExternally(`tel:${helpPhoneNumber}`)}>{helpPhoneNumber}</TextButton>
        </div>
      </div>
      <TextButton class={css.home} onPressed={() => NavigatorService.instance.showHome()}>
        <b>{texts.assistanceBackToHomeScreen}</b>
      </TextButton>
    </LumoraAppBar>
  );
}
