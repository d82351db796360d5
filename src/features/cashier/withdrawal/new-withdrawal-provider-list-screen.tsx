import type { ComponentChildren } from "preact";
import { Brand } from "#/config";
import { NewWithdrawalNavigateToPendingWithdrawalButton } from "#/features/wallet";
import { LumoraLocale } from "#/texts";
import { ErrorState, SvgIcon } from "#/ui";
import { PaymentModel } from "../methods/payment-model";
import { methodIds, type WithdrawalPaymentProviderData } from "../methods/payment-provider";
import { ProviderButton, ProviderChoice } from "../methods/provider-choice";
import type { WithdrawalScreenModel } from "./withdrawal-screen-model";
import css from "./withdrawal.module.css";

interface Props {
  model: WithdrawalScreenModel;
  onRetry: () => unknown;
}

export function NewWithdrawalProviderListScreen({ model, onRetry }: Props) {
  const lists = PaymentModel.instance.providers.value;
  const online = [...lists.onlineWithdrawalProviders, lists.aircashWithdrawalProvider ?? []].flat();
  const [cash] = lists.cashWithdrawalProviders;
  const texts = LumoraLocale.current;
  if (!cash && online.length === 0) return <ErrorState onRetry={onRetry} />;

  const button = (provider?: WithdrawalPaymentProviderData, face?: ComponentChildren) =>
    provider && (
      <ProviderButton
        key={provider.id}
        provider={provider}
        isDisabled={model.gate.disabledReason(provider) !== ""}
        onTap={() => model.chooseProvider(provider)}
      >
        {face}
      </ProviderButton>
    );
  const cashFace = (
    <>
      <SvgIcon name="common/icons/agency" size={25} />
      {texts.newWithdrawalCashProvider(Brand.fromEnvironment().cageCode)}
    </>
  );

  return (
    <>
      <ProviderChoice
        title={texts.newWithdrawalScreenChooseProvider}
        leading={[button(cash, cashFace), button(online.find(({ id }) => id === methodIds.card))]}
      >
        {online.filter(({ id }) => id !== methodIds.card).map((provider) => button(provider))}
      </ProviderChoice>
      <div class={css.pending}>
        <NewWithdrawalNavigateToPendingWithdrawalButton />
      </div>
    </>
  );
}
