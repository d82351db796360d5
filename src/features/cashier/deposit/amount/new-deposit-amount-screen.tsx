import { formatAmount, useLoad } from "#/core";
import { LumoraLocale } from "#/texts";
import { classes, ShimmerLoadingWidget } from "#/ui";
import type { AmountEntry } from "../../amount/amount-entry";
import { AmountField, AmountMessage } from "../../amount/amount-field";
import type { PaymentProviderData } from "../../methods/payment-provider";
import { getDepositQuickSelectionValues, type Presets, voucherPresets } from "./presets";
import css from "./presets.module.css";

interface Props {
  amount: AmountEntry;
  provider: PaymentProviderData;
}

function DepositAmountsList({ amount, provider, presets }: Props & { presets: Presets }) {
  return (
    <div class={classes(css.presets, presets.length === 6 && css.twoRows)} data-testid="depositAmounts">
      {presets.map((lei) => {
        const label = `${lei} ${LumoraLocale.current.currency}`;
        return (
          <button
            key={lei}
            type="button"
            class="tap"
            disabled={lei < provider.minAmount}
            aria-pressed={amount.text.value === formatAmount(label)}
            onClick={() => (amount.text.value = formatAmount(label))}
          >
            {label}
          </button>
        );
      })}
    </div>
  );
}

function SuggestedAmounts(props: Props) {
  const [state] = useLoad(() => getDepositQuickSelectionValues(props.provider.id));
  if (state.status === "failed") return null;
  return (
    <ShimmerLoadingWidget isLoading={state.status === "loading"}>
      <DepositAmountsList {...props} presets={state.status === "ready" ? state.value : [25, 50, 100]} />
    </ShimmerLoadingWidget>
  );
}

export function NewDepositAmountScreen(props: Props) {
  const blocks = voucherPresets[props.provider.id];
  if (!blocks) {
    return (
      <>
        <AmountField amount={props.amount} />
        <SuggestedAmounts {...props} />
      </>
    );
  }
  return (
    <div class={css.vouchers}>
      {blocks.map((presets) => (
        <DepositAmountsList key={presets} {...props} presets={presets} />
      ))}
      <AmountMessage amount={props.amount} />
    </div>
  );
}
