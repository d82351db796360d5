import { useSignal } from "@preact/signals";
import { useLayoutEffect } from "preact/hooks";
import { CustomAmountInputFormatter, formatDouble, parseNumberFromInputField } from "#/core";
import { Button, CustomInputField, NavigationCubit } from "#/features/sports/kit";
import { BalanceCubit } from "#/features/sports/tickets";
import { UserModel } from "#/session";
import { SportsbookLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import { type DefaultBetValue, DefaultBetValues } from "../slip/slip-values";
import cards from "./cards.module.css";
import css from "./controls.module.css";
import { withCurrency } from "./slip-card";

function TicketAuthenticationHeader() {
  const [texts, navigation] = [SportsbookLocale.current, NavigationCubit.instance];
  const isGuest = UserModel.instance.visitor.value === "guest";
  const { balance } = BalanceCubit.instance.state.value;
  return (
    <p class={cards.heading}>
      {!isGuest && <SvgIcon name="wallet" size={20} />}
      {isGuest ? texts.visitorAccountText : texts.balanceText}
      <button
        type="button"
        class={classes("tap", css.link)}
        data-testid="slipAccount"
        onClick={() => (isGuest ? navigation.goToLogin() : navigation.goToDeposit())}
      >
        {isGuest ? texts.logIntoAccountText : withCurrency(balance ? formatDouble(Number(balance)) : "-")}
        <SvgIcon name="forward" size={16} />
      </button>
    </p>
  );
}

interface Props {
  /** The slip's stake, with two decimals. */
  realMoney: string;
  isCorrect: boolean;
  /** Further quick stakes add to the stake. */
  isAccumulating: boolean;
  onQuickStake: (value: DefaultBetValue) => unknown;
  onTyped: (stake: number, how: { isOnTap: boolean }) => unknown;
}

export function BetValueSelectorWidget({ realMoney, isCorrect, isAccumulating, onQuickStake, onTyped }: Props) {
  const texts = SportsbookLocale.current;
  const stakeText = CustomAmountInputFormatter.formatFromString(realMoney);
  const controller = useSignal(stakeText);
  // Only another stake rewrites the field: a moving odd must not erase what is being typed.
  useLayoutEffect(() => void (controller.value = stakeText), [controller, stakeText]);
  const report = (text: string) => onTyped(parseNumberFromInputField(text), { isOnTap: false });

  return (
    <section class={cards.card}>
      <TicketAuthenticationHeader />
      <div class={css.stakes}>
        {(Object.keys(DefaultBetValues) as DefaultBetValue[]).map((value) => (
          <Button key={value} class={css.choice} onTap={() => onQuickStake(value)}>
            {isAccumulating && "+ "}
            {DefaultBetValues[value]}
            <small>{texts.currencySportsBook}</small>
          </Button>
        ))}
      </div>
      <CustomInputField
        controller={controller}
        labelText={texts.betTextCapitalLetters}
        suffixText={texts.currencySportsBook}
        keyboardType="numeric"
        inputFormatters={[CustomAmountInputFormatter]}
        validator={() => (isCorrect ? undefined : "")}
        warning="prefix"
        onAmountReset={() => onTyped(0, { isOnTap: true })}
        onChanged={report}
        onSubmitted={report}
      />
    </section>
  );
}
