import type { ComponentChildren } from "preact";
import { LumoraLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import { methodIds, type PaymentProviderData } from "./payment-provider";
import css from "./provider-choice.module.css";

const marks: Partial<Record<number, string>> = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 10].map((id) => [id, "card"])),
  [methodIds.paysafecard]: "paysafecard",
  [methodIds.skrill]: "skrill",
  [methodIds.okto]: "okto",
  [methodIds.neteller]: "neteller",
  [methodIds.abon]: "abon",
  [methodIds.aircash]: "aircash",
  [methodIds.googlePay]: "googlepay",
};

interface ButtonProps {
  provider: PaymentProviderData;
  onTap: () => unknown;
  /** Greyed. It still takes a tap, which says why. */
  isDisabled?: boolean;
  /** In place of the method's mark. */
  children?: ComponentChildren;
}

export function ProviderButton({ provider: { id, title }, onTap, isDisabled = false, children }: ButtonProps) {
  const mark = marks[id];
  const label = mark === "card" ? LumoraLocale.current.newDepositFlowCard : title;
  return (
    <button type="button" class={classes(css.provider, isDisabled && css.greyed)} onClick={() => onTap()}>
      {children ?? (mark ? <SvgIcon name={`payment_providers/${mark}`} size={25} label={label} /> : title)}
    </button>
  );
}

export const OrDivider = () => <p class={css.or}>{LumoraLocale.current.welcomeBonusPopUpOrText}</p>;

interface Props {
  title: string;
  /** Each takes the whole width. */
  leading: ComponentChildren;
  /** The other methods, three in a row. */
  children: ComponentChildren;
}

export function ProviderChoice({ title, leading, children }: Props) {
  return (
    <section class={css.choice}>
      <h2>{title}</h2>
      <div class={css.leading}>{leading}</div>
      <OrDivider />
      <div class={css.grid}>{children}</div>
    </section>
  );
}
