import { useEffect, useLayoutEffect, useState } from "preact/hooks";
import { KycModel } from "#/features/player/documents";
import { UserModel } from "#/session";
import { AppLanguageModel, VaticorLocale } from "#/texts";
import { CenteredSpinner, ErrorState, LumoraAppBar, ResponsiveColumn, TabPage, Tabs } from "#/ui";
import { missingVerification, showVerificationDialog } from "../participation/eligibility";
import { OriginalVaticorModel } from "./original-vaticor-model";
import { PredictorTab } from "./predictor-tab";
import { RankingTab, ResultsTab } from "./standings-tabs";
import css from "./vaticor.module.css";

async function checkEligibility(isOpen: () => boolean) {
  const user = UserModel.instance;
  if (!(await user.whenKnown()) || user.isBonusAbuser.peek()) return;
  await KycModel.instance.getKycStatus();
  if (!user.playerId.peek() || !isOpen() || !missingVerification()) return;
  const texts = VaticorLocale.current;
  void showVerificationDialog("vaticorNotEligibleDialogKey", texts.notEligibleTitle, {
    kyc: { message: texts.notEligibleKyc, button: texts.verifyAccount },
    phone: { message: texts.notEligiblePhone, button: texts.verifyPhone },
  });
}

export default function VaticorMainScreen() {
  const model = OriginalVaticorModel.instance;
  const texts = VaticorLocale.current;
  const [selectedIndex, onSelected] = useState(0);
  const [isChecked, setChecked] = useState(false);
  const [locale, visitor] = [AppLanguageModel.instance.appLocale.value, UserModel.instance.visitor.value];

  useEffect(() => {
    let isOpen = true;
    void checkEligibility(() => isOpen).then(() => isOpen && setChecked(true));
    return () => (isOpen = false);
  }, []);
  // The questions are read in one language.
  useLayoutEffect(() => {
    if (isChecked) void model.initModel();
    return () => model.clearModel();
  }, [model, isChecked, locale, visitor]);

  const tabs = { labels: [texts.predictorTab, texts.resultsTab, texts.rankingTab], selectedIndex, onSelected };
  const Tab = [PredictorTab, ResultsTab, RankingTab][selectedIndex]!;
  return (
    <LumoraAppBar screenName="VaticorMainScreen" title="Vaticor" header={<Tabs {...tabs} />}>
      <TabPage {...tabs}>
        <ResponsiveColumn class={css.page}>
          {model.isLoading.value ? (
            <CenteredSpinner />
          ) : model.hasFailed.value ? (
            <ErrorState onRetry={() => model.initModel()} />
          ) : (
            <Tab />
          )}
        </ResponsiveColumn>
      </TabPage>
    </LumoraAppBar>
  );
}
