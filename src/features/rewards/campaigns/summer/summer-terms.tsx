/*
 * Loads the campaign's terms for the current language and shows them folded, with a button that
 * unfolds them. A failed load offers a retry in their place. The folded state is local and starts
 * over whenever the component is mounted anew.
 */
import { useRef, useState } from "preact/hooks";
import { useLoad } from "#/core";
import { PlexeonStaticPageModel } from "#/features/content";
import { AppLanguageModel, PelvoraSummerPromoLocale } from "#/texts";
import { classes, ErrorState, Html, SvgIcon, TextButton } from "#/ui";
import css from "./summer.module.css";

/** Absent while they load, and where there are none. */
export function SummerTerms() {
  const texts = PelvoraSummerPromoLocale.current;
  const section = useRef<HTMLElement>(null);
  const [isTermsExpanded, setExpanded] = useState(false);
  // The locale is read through value, so a language change renders this again and hands useLoad a
  // different second argument.
  const [terms, reload] = useLoad(
    () => PlexeonStaticPageModel.instance.fetchStaticPageContent("plvSummerPromo"),
    AppLanguageModel.instance.appLocale.value,
  );
  if (terms.status === "failed") return <ErrorState onRetry={reload} />;
  if (terms.status === "loading" || terms.value === "") return null;

  // Folding a long text can leave the view far below the section. The scroll waits for the next
  // frame, when the new height is in place, and "nearest" moves nothing if the section is already
  // in view.
  function toggle() {
    setExpanded(!isTermsExpanded);
    requestAnimationFrame(() => section.current?.scrollIntoView({ behavior: "smooth", block: "nearest" }));
  }
  return (
    <section ref={section} class={css.terms}>
      <h2>{texts.plv35termsAndConditionsTitle}</h2>
      <Html html={terms.value} class={classes(!isTermsExpanded && css.folded)} />
      <TextButton onPressed={toggle}>
        <span class={css.more}>
          {isTermsExpanded ? texts.plv35termsAndConditionsShowLessButton : texts.plv35termsAndConditionsShowMoreButton}
          <SvgIcon name="ui/chevron_right" size={16} />
        </span>
      </TextButton>
    </section>
  );
}
