import type { Signal } from "@preact/signals";
import { useEffect, useRef } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import {
  buildSnackBar,
  BulletPoint,
  CheckFieldBuilder,
  CustomDropdownWidget,
  CustomElevationButton,
  type DropdownItem,
  OutlinedButton,
  TextButton,
} from "#/ui";
import { Heading, Information, Page } from "../page";
import { AskForPasswordWidget } from "./ask-for-password-widget";
import type { BreakChoices } from "./break-choices";
import css from "./breaks.module.css";
import type { Break } from "./take-break";
import { warnOfBreak } from "./warn-of-break";

interface Props {
  choices: BreakChoices;
}

async function propose(choices: BreakChoices, chosen: Break) {
  if (await warnOfBreak(chosen.isPause)) choices.confirming.value = chosen;
}

function PeriodChoice(props: { items: DropdownItem<number>[]; chosen: Signal<number | undefined>; testId?: string }) {
  const { items, chosen, testId } = props;
  return (
    <CustomDropdownWidget
      items={items}
      hintText={LumoraLocale.current.takeABreakScreenDropdownHintText}
      initialValue={items.find(({ value }) => value === chosen.peek())}
      onChanged={({ value }) => (chosen.value = value)}
      maxHeight={innerHeight / 4}
      testId={testId}
    />
  );
}

function TimeOutPage({ choices }: Props) {
  const texts = LumoraLocale.current;
  const items = [1, 2, 3, 4, 5, 6, 7].map((value) => ({
    value,
    label:
      value === 1
        ? texts.transactionHistoryPeriodDropdownOneDayOption
        : texts.transactionHistoryPeriodDropdownMultipleDaysOption(value),
  }));

  function submit() {
    const value = choices.days.peek();
    if (value === undefined) buildSnackBar(texts.takeABreakScreenSnackbarNoSelectionWarningText, "warning");
    else void propose(choices, { isPause: true, value });
  }

  return (
    <Page>
      <Heading icon="common/icons/break" text={texts.takeABreakScreenTitleText} />
      <Information text={texts.takeABreakScreenHeaderText} />
      <Heading text={texts.takeABreakScreenPauseLabelText} />
      <Information text={texts.takeABreakScreenHeaderInfoTextDescription} />
      <PeriodChoice items={items} chosen={choices.days} testId="pauseTimeDropdown" />
      <CustomElevationButton onPressed={submit}>{texts.takeABreakScreenPauseButtonText}</CustomElevationButton>
      <TextButton onPressed={() => (choices.showsMoreOptions.value = true)}>
        {texts.takeABreakScreenMoreOptionsButtonText}
      </TextButton>
    </Page>
  );
}

function SelfExclusionPage({ choices }: Props) {
  const texts = LumoraLocale.current;
  const [agreed, value] = [choices.agreed.value, choices.exclusionOption.value];
  const items = [
    { label: texts.excludePeriodSelectorSixMonths, value: 0 },
    { label: texts.excludePeriodSelectorPermanently, value: 1 },
  ];
  // Each step appears below the one before, often beyond the screen's edge.
  const steps = useRef<HTMLDivElement>(null);
  useEffect(() => {
    steps.current?.scrollIntoView({ block: "end" });
  }, [agreed, value]);

  return (
    <Page>
      <Heading text={texts.takeABreakScreenExclusionLabelText} />
      <p>{texts.selfExclusionTakeABreakScreen}</p>
      {([1, 2, 3] as const).map((point) => (
        <BulletPoint
          key={point}
          title={texts[`selfExclusionTakeABreakScreenBulletPoint${point}`].trimEnd()}
          text={texts[`selfExclusionTakeABreakScreenBulletPoint${point}descripton`]}
        />
      ))}
      <p>{texts.selfExclusionTakeABreakScreenText}</p>
      <CheckFieldBuilder
        label={texts.selfExclusionTakeABreakScreenAgreeText}
        value={agreed}
        onChanged={(isTicked) => (choices.agreed.value = isTicked)}
      />
      {agreed && (
        <div ref={steps} class={css.steps}>
          <PeriodChoice items={items} chosen={choices.exclusionOption} />
          {value !== undefined && (
            <OutlinedButton onPressed={() => propose(choices, { isPause: false, value })}>
              {texts.takeABreakScreenSelfExclusionButtonText}
            </OutlinedButton>
          )}
        </div>
      )}
    </Page>
  );
}

/** A break takes three steps: the choice, a warning with a countdown, and the password. */
export function TakeABreakScreen({ choices }: Props) {
  const chosen = choices.confirming.value;
  if (chosen) return <AskForPasswordWidget choices={choices} chosen={chosen} />;
  return choices.showsMoreOptions.value ? <SelfExclusionPage choices={choices} /> : <TimeOutPage choices={choices} />;
}
