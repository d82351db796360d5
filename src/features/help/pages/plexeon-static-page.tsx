import { Brand } from "#/config";
import { useLoad } from "#/core";
import { PlexeonStaticPageModel, SliderListWidget } from "#/features/content";
import { AppLanguageModel, LumoraLocale } from "#/texts";
import {
  classes,
  CustomElevationButton,
  EmptyPlaceHolderWidget,
  Html,
  LoadedView,
  LumoraAppBar,
  ResponsiveColumn,
  SvgIcon,
} from "#/ui";
import { showChatDialog } from "../chat/chat-model";
import css from "./pages.module.css";

const titleKeys = {
  contact: "helpScreenContactText",
  depositAndWithdrawal: "depositWithdrawalStaticPageTitle",
  dataProtection: "mainScreenDrawerPrivacyPolicyText",
  aboutUs: "mainScreenDrawerAboutUsText",
  responsibleGaming: "mainScreenDrawerResponsibleGamingText",
} as const;

export type InformationPage = keyof typeof titleKeys;

function LiveSupport() {
  return (
    <div class={css.support}>
      <CustomElevationButton class={css.chat} testId="liveSupportButton" onPressed={showChatDialog}>
        <SvgIcon name="icons/chat" /> Chat
      </CustomElevationButton>
      {Brand.fromEnvironment().is("OMBT") && <p>{LumoraLocale.current.helpScreenFooterText}</p>}
    </div>
  );
}

export function PlexeonStaticPage({ page }: { page: InformationPage }) {
  const [state, reload] = useLoad(
    () => PlexeonStaticPageModel.instance.fetchStaticPageContent(page),
    AppLanguageModel.instance.appLocale.value,
  );
  const [isContact, isAboutUs] = [page === "contact", page === "aboutUs"];

  return (
    <LumoraAppBar screenName="plexeonStaticPage" title={LumoraLocale.current[titleKeys[page]]}>
      {isAboutUs && (
        <div class={css.slider}>
          <SliderListWidget page="casino" />
        </div>
      )}
      <ResponsiveColumn>
        <LoadedView state={state} onRetry={reload}>
          {(html) =>
            html || isContact || isAboutUs ? (
              <Html html={html} class={classes(css.content, isContact && css.contact, isAboutUs && css.aboutUs)} />
            ) : (
              <EmptyPlaceHolderWidget />
            )
          }
        </LoadedView>
        {isContact && state.status !== "loading" && <LiveSupport />}
      </ResponsiveColumn>
    </LumoraAppBar>
  );
}
