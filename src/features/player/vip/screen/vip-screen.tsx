import { Brand } from "#/config";
import { useLoad } from "#/core";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { classes, ErrorState, LoadedView, LumoraAppBar, RichTextSpanBuilder, SvgIcon } from "#/ui";
import { metals } from "../pictures/metals";
import { VipMedal } from "../pictures/vip-medal";
import { VipModel } from "../vip-model";
import { type VipFaqItem, VipPlexeonConfig } from "../vip-plexeon-config";
import { VipLevels } from "./vip-levels";
import { VipMedalTextWidget } from "./vip-medal-text-widget";
import { VipProgressBar } from "./vip-progress-bar";
import css from "./vip-screen.module.css";

export default function VipScreen() {
  const [state, reload] = useLoad(() => VipModel.instance.init(), UserModel.instance.visitor.value);
  return (
    <LumoraAppBar
      screenName="vipScreen"
      title={LumoraLocale.current.vipDrawerText}
      bodyClass={classes(css.page, Brand.fromEnvironment().is("TNL") && css.darkCards)}
    >
      <LoadedView state={state} onRetry={reload}>
        {() => <VipScreenContent onRetry={reload} />}
      </LoadedView>
    </LumoraAppBar>
  );
}

function VipScreenContent({ onRetry }: { onRetry: () => unknown }) {
  const { vipConfig, currentLevel, loyaltyResponse } = VipModel.instance;
  const { headerText, triggerText } = vipConfig.value.categories[currentLevel.value];
  const { vipLevelsText, vipAbout } = LumoraLocale.current;
  const isStandingUnknown = UserModel.instance.visitor.value !== "guest" && !loyaltyResponse.value;

  return (
    <div class={css.content}>
      {isStandingUnknown ? <ErrorState onRetry={onRetry} /> : <Standing />}
      {vipConfig.value === VipPlexeonConfig.initial ? (
        !isStandingUnknown && <ErrorState onRetry={onRetry} />
      ) : (
        <>
          {!isStandingUnknown && (
            <RichTextSpanBuilder
              class={css.sentence}
              text={headerText}
              items={[{ text: triggerText, class: css.trigger }]}
            />
          )}
          <h2 class={css.heading}>{vipLevelsText}</h2>
          <VipLevels key={currentLevel.value} current={currentLevel.value} />
          <h2 class={css.heading}>
            <RichTextSpanBuilder class="strong" text={vipAbout} items={[{ text: "VIP", class: css.accent }]} />
          </h2>
          {vipConfig.value.faqItems.map((item, at) => (
            <Question key={at} {...item} />
          ))}
        </>
      )}
    </div>
  );
}

function Standing() {
  const { currentLevel, currentLevelName, nextLevel, progress, pointProgressString } = VipModel.instance;
  const level = currentLevel.value;
  const name = currentLevelName.value.toUpperCase();
  return (
    <section class={css.standing} style={{ "--metal": metals[level].body }}>
      {level !== "none" && <h2>{level === "vip4" ? name : `VIP ${name}`}</h2>}
      {level === "vip4" ? (
        <VipMedal level={level} size={250} />
      ) : (
        <>
          <VipProgressBar progress={progress.value} />
          <div class={css.progress}>
            <VipMedalTextWidget level={level} />
            <span>{pointProgressString.value}</span>
            <VipMedalTextWidget level={nextLevel.value} />
          </div>
        </>
      )}
    </section>
  );
}

function Question({ question, answer, additionalText }: VipFaqItem) {
  return (
    <details class={classes(css.card, css.question)}>
      <summary>
        {question}
        <SvgIcon name="ui/arrow_drop_down" size={16} />
      </summary>
      <p>{answer}</p>
      {additionalText !== "" && <small>*{additionalText}</small>}
    </details>
  );
}
