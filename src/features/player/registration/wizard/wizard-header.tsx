import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { CircularPercentIndicator } from "#/ui";
import type { RegistrationForm } from "./registration-form";
import css from "./wizard.module.css";

/** The ring shows how much of this page is done; a tap on it turns the page. */
export function WizardHeader({ form }: { form: RegistrationForm }) {
  const texts = LumoraLocale.current;
  const page = form.pageIndex.value;
  const isComplete = form.arePageRequirementsSatisfied(0) && form.arePageRequirementsSatisfied(1);
  const turnPage = () => (form.pageIndex.value = page === 0 && form.arePageRequirementsSatisfied(0) ? 1 : 0);
  return (
    <div class={css.header}>
      <button type="button" onClick={turnPage}>
        <CircularPercentIndicator
          radius={30}
          percent={form.progressPercentage(page)}
          animation
          animateFromLastPercent
          progressColor="var(--register-progress)"
          backgroundColor="var(--ring-track)"
          center={
            <b>
              {page + 1}
              <span class={isComplete ? undefined : css.unfinished}>/2</span>
            </b>
          }
        />
      </button>
      <div>
        <h2>{texts.registerScreenAppBarTitleText(Brand.fromEnvironment().cageCode)}</h2>
        <p class={css.note} aria-live="polite">
          {page === 0 ? texts.registerScreenAccountDetailsTitleText : texts.registerScreenPersonalInformations}
        </p>
      </div>
    </div>
  );
}
