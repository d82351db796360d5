import { useState } from "preact/hooks";
import { succeeds, useLoad } from "#/core";
import { useReturn } from "#/navigation";
import { platformReason, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner, ErrorState } from "#/ui";
import { Information, Page } from "../page";
import { LimitItem } from "./limit-item";
import type { LimitPeriod } from "./limit-texts";
import { LimitsModel } from "./limits-model";

const periods: LimitPeriod[] = ["day", "week", "month"];

export function LimitsTab() {
  const model = LimitsModel.instance;
  const load = async () => {
    if (await UserModel.instance.whenKnown()) await model.getLimits();
  };
  const [state, reload] = useLoad(load, UserModel.instance.visitor.value);
  const [isChanging, setChanging] = useState(false);
  const texts = LumoraLocale.current;
  // Another day brings new room, and a pending limit its turn.
  useReturn(() => state.status === "ready" && !isChanging && succeeds(model.getLimits({ isSilent: true })));

  async function change(call: Promise<boolean>, success: string, failure: string) {
    setChanging(true);
    const isSamePlayer = UserModel.instance.watchPlayer();
    try {
      if (await call) buildSnackBar(success, "success");
    } catch (error) {
      if (isSamePlayer()) buildSnackBar(platformReason(error) ?? failure, "error");
    }
    await reload();
    setChanging(false);
  }

  function createLimitItem(period: LimitPeriod) {
    const [active, pending] = [model.getLimitData(period, "active"), model.getLimitData(period, "pending")];
    const save = (amount: number) =>
      change(model.saveUserLimits(period, amount), texts.limitsPopupSuccessText, texts.limitsScreenLimitNotSaved);
    const deletePending = () =>
      pending.id !== active.id &&
      change(model.deleteUserLimit(pending.id), texts.limitsScreenLimitDeleted, texts.limitsPopupErrorText);
    // The field starts afresh from another limit.
    const key = `${period} ${active.amountValue}`;
    return <LimitItem key={key} {...{ period, active, pending }} onSave={save} onDeletePending={deletePending} />;
  }

  // The spinner also starts each field afresh from the reloaded limit.
  if (isChanging || state.status === "loading" || model.isBusy.value) return <CenteredSpinner />;
  if (state.status === "failed") return <ErrorState onRetry={reload} />;
  return (
    <Page>
      <Information text={texts.limitsScreenInformationText} />
      {periods.map(createLimitItem)}
    </Page>
  );
}
