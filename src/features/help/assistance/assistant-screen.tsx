import { Brand, settings } from "#/config";
import { useLoad } from "#/core";
import { NavigatorService, type ScreenProps } from "#/navigation";
import { openExternally, viaGateway } from "#/platform";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, RemoteImage, SvgIcon, TextButton } from "#/ui";
import css from "./assistant-screen.module.css";

declare global {
  interface RouteArguments {
    /** Whether the support desk has taken the request to call the player. Without one, no call is promised. */
    assistantScreen: { request?: Promise<boolean> };
  }
}

export default function AssistantScreen({ request }: ScreenProps<"assistantScreen">) {
  const texts = LumoraLocale.current;
  const [answer] = useLoad(async () => request);
  const isTaken = answer.status === "ready" ? answer.value : undefined;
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
        <p>
          <output>
            {isTaken === false && `${texts.assistanceRequestUnconfirmed} `}
            {isTaken ? texts.assistanceScreenHelperText : texts.assistanceCallText}
          </output>
        </p>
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
