import { useState } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, Html, ListViewWithSeparator, LumoraAppBar, ResponsiveColumn, TabPage, Tabs } from "#/ui";
import { FoldButton, TopicHeader } from "../topics";
import { faqCategories, type FaqEntry, faqTabOf } from "./faq-categories";
import css from "./faq-screen.module.css";

declare global {
  interface RouteArguments {
    faqRoute: { section?: string };
  }
}

function FaqDataElementWidget({ entry: [question, answer] }: { entry: FaqEntry }) {
  const [expanded, setExpanded] = useState(false);
  return (
    <div>
      <FoldButton title={question} isOpen={expanded} onTap={() => setExpanded(!expanded)} />
      <div class={classes(css.fold, expanded && css.open)} role="presentation" onClick={() => setExpanded(false)}>
        <div class={css.clip}>
          <Html html={answer} class={css.answer} />
        </div>
      </div>
    </div>
  );
}

export default function FaqScreen({ section = "" }: ScreenProps<"faqRoute">) {
  const [selectedIndex, onSelected] = useState(() => faqTabOf(section));
  const categories = faqCategories();
  const tabs = { labels: categories.map(({ tabBarTitle }) => tabBarTitle), selectedIndex, onSelected };
  const { icon, headerText, questionList } = categories[selectedIndex]!;
  return (
    <LumoraAppBar screenName="faqScreen" title={LumoraLocale.current.mainDrawerFAQText} header={<Tabs {...tabs} />}>
      <TabPage {...tabs}>
        <ResponsiveColumn class={css.page}>
          <TopicHeader icon={icon} header={headerText} />
          <ListViewWithSeparator>
            {questionList.map((entry, at) => (
              <FaqDataElementWidget key={at} entry={entry} />
            ))}
          </ListViewWithSeparator>
        </ResponsiveColumn>
      </TabPage>
    </LumoraAppBar>
  );
}
