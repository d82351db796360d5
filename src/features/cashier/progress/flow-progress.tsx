import { Fragment } from "preact";
import { BrandLogo, classes, SvgIcon } from "#/ui";
import css from "./flow-progress.module.css";

const icons = {
  depositProvider: "card",
  depositValue: "money",
  depositBonus: "common/icons/deposit_bonus_icon",
  withdrawalCash: "common/icons/withdrawal_cash",
  withdrawalOnline: "common/icons/withdrawal_card",
};

/** "withdrawalProvider" is the brand's sign. */
export type FlowStage = keyof typeof icons | "withdrawalProvider";

export interface FlowStep {
  readonly stage: FlowStage;
  readonly isActive: boolean;
  readonly label?: string;
}

function FlowProgressStageWidget({ stage, isActive, label }: FlowStep) {
  if (stage === "withdrawalProvider") return <BrandLogo variant="sign" height={36} />;
  return (
    <span class={classes(css.stage, isActive && css.reached)}>
      <SvgIcon name={icons[stage]} size={16} />
      {label && <b>{label}</b>}
    </span>
  );
}

/** How far a deposit or withdrawal has come. It stays on top while its page scrolls. */
export function FlowProgress({ steps }: { steps: readonly FlowStep[] }) {
  return (
    <div class={classes(css.progress, steps.some(({ label }) => label) && css.named)} data-testid="flowProgress">
      {steps.map((step, at) => (
        <Fragment key={step.stage}>
          {at > 0 && <i class={classes(css.line, step.isActive && css.reached)} />}
          <FlowProgressStageWidget {...step} />
        </Fragment>
      ))}
    </div>
  );
}
