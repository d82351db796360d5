import { useState } from "preact/hooks";
import { useLoad } from "#/core";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner } from "#/ui";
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
  const [state] = useLoad(load, UserModel.instance.visitor.value);
  const [isChanging, setChanging] = useState(false);
  const texts = LumoraLocale.current;

  async function change(call: Promise<void>, success: string, failure: string) {
    setChanging(true);
    await call.then(
      () => buildSnackBar(success, "success"),
      () => buildSnackBar(failure, "error"),
    );
    await load();
    setChanging(false);
  }

  function createLimitItem(period: LimitPeriod) {
    const [active, pending] = [model.getLimitData(period, "active"), model.getLimitData(period, "pending")];
    const save = (amount: number) =>
      change(model.saveUserLimits(period, amount), texts.limitsPopupSuccessText, texts.limitsScreenLimitNotSaved);
    const deletePending = () =>
      pending.id !== active.id &&
      change(model.deleteUserLimit(pending.id), texts.limitsScreenLimitDeleted, texts.limitsPopupErrorText);
    return <LimitItem key={period} {...{ period, active, pending }} onSave={save} onDeletePending={deletePending} />;
  }

  // The spinner also starts each field afresh from the reloaded limit.
  if (isChanging || state.status === "loading" || model.isBusy.value) return <CenteredSpinner />;
  return (
    <Page>
      <Information text={texts.limitsScreenInformationText} />
      {periods.map(createLimitItem)}
    </Page>
  );
}
