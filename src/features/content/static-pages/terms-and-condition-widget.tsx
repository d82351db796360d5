import { useState } from "preact/hooks";
import { log } from "#/platform";
import { CenteredSpinner, EmptyPlaceHolderWidget, ErrorState, Html, SvgIcon } from "#/ui";
import type { StaticPageEnum } from "./plexeon-static-page";
import { PlexeonStaticPageModel } from "./plexeon-static-page-model";
import css from "./terms-and-condition-widget.module.css";

interface Props {
  title: string;
  languageCode: string;
  page: StaticPageEnum;
  textColor?: string;
}

/** A panel that fetches its terms when it is opened. Once they have arrived it does not ask again. */
export default function TermsAndConditionWidget({ title, languageCode, page, textColor }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [terms, setTerms] = useState<{ html: string } | "loading" | "failed">();

  async function load() {
    setTerms("loading");
    const html = await PlexeonStaticPageModel.instance.fetchStaticPageContent(page, { languageCode }).catch(log.warn);
    setTerms(html === undefined ? "failed" : { html });
  }
  function toggle() {
    setOpen(!isOpen);
    if (!isOpen && (!terms || terms === "failed")) void load();
  }

  return (
    <section class={css.panel} style={{ color: textColor }}>
      <button type="button" class={css.title} aria-expanded={isOpen} onClick={toggle}>
        {title}
        <SvgIcon name={isOpen ? "ui/chevron_up" : "ui/chevron_down"} />
      </button>
      {isOpen && terms === "loading" && <CenteredSpinner />}
      {isOpen && terms === "failed" && <ErrorState onRetry={load} />}
      {isOpen &&
        typeof terms === "object" &&
        (terms.html ? <Html html={terms.html} class={css.terms} /> : <EmptyPlaceHolderWidget />)}
    </section>
  );
}
