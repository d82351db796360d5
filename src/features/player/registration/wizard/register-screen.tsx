import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { NavigatorService, openRoute, type ScreenProps } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { CenteredSpinner, CustomElevationButton, IconButton, LumoraAppBar, SnackBars } from "#/ui";
import { registrationFinishedDialog, registrationInDoubtDialog } from "../activation/registration-finished-dialog";
import { AccountDetailsPage } from "./account-details-page";
import { PersonalDataPage } from "./personal-data-page";
import { showPromoDialog } from "./promo-dialog";
import { RegistrationForm } from "./registration-form";
import { WizardHeader } from "./wizard-header";
import css from "./wizard.module.css";

export default function RegisterScreen({ close }: ScreenProps<"registerRoute">) {
  const [form] = useState(() => new RegistrationForm());
  const body = useRef<HTMLDivElement>(null);
  const [texts, page, isLoading] = [LumoraLocale.current, form.pageIndex.value, form.isLoading.value];
  useLayoutEffect(() => body.current?.scrollTo(0, 0), [page]);

  function leave() {
    form.isClosing = true;
    close();
  }
  function goBack() {
    if (page === 0) leave();
    else if (!isLoading) form.pageIndex.value = 0;
  }
  async function advance() {
    if (form.acceptPromos.peek() || (await showPromoDialog(form))) form.pageIndex.value = 1;
  }
  async function submit() {
    const isOpen = await form.submit();
    if (isOpen === undefined && (await registrationInDoubtDialog()) === false) {
      leave();
      void openRoute("loginRoute");
    }
    if (!isOpen) return;
    form.isClosing = true;
    SnackBars.instance.dismiss();
    NavigatorService.instance.showHome({ selectedPage: NavigatorService.instance.currentPage.peek() });
    await registrationFinishedDialog();
  }

  const closeButton = (
    <IconButton
      icon="ui/close"
      label={UtilsLocale.current.close}
      testId="registerScreenAppBarCloseButton"
      onPressed={leave}
    />
  );
  const footer = (
    <div class={css.footer}>
      <CustomElevationButton
        key={page}
        isEnabled={form.arePageRequirementsSatisfied(page)}
        testId="registerScreenContinueButton"
        onPressed={page === 0 ? advance : submit}
      >
        <span data-testid="registerScreenContinueButtonText">{texts.registerScreenContinueButtonText}</span>
      </CustomElevationButton>
    </div>
  );

  return (
    <LumoraAppBar
      screenName="registerScreen"
      title={texts.loginScreenRegisterButtonText(Brand.fromEnvironment().cageCode)}
      actions={closeButton}
      footer={!isLoading && footer}
      bodyRef={body}
      bodyClass={css.body}
      onWillPop={goBack}
    >
      {isLoading && <CenteredSpinner />}
      {/* Both pages stay mounted, for their running checks and for password managers. */}
      <form class={css.wizard} hidden={isLoading} data-testid="registerScreenBodyGestureDetector">
        <WizardHeader form={form} />
        <div class={css.pages} data-testid="registerScreenPageTransitionAnimatedSwitcher">
          {[AccountDetailsPage, PersonalDataPage].map((Page, at) => (
            <div key={at} class={css.page} inert={at !== page} data-testid={`registerScreenPage${at}`}>
              <Page form={form} />
            </div>
          ))}
        </div>
      </form>
    </LumoraAppBar>
  );
}
