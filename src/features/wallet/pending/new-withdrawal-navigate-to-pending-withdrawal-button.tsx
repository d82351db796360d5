import { openRoute, useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import css from "./pending.module.css";

/** Leaves the withdrawal screen that it stands on for the list of pending withdrawals. */
export function NewWithdrawalNavigateToPendingWithdrawalButton() {
  const { close } = useLayer();
  const texts = LumoraLocale.current;
  function open() {
    close();
    void openRoute("pendingWithdrawalsRoute");
  }
  return (
    <button type="button" class={css.link} onClick={open}>
      <span>
        {texts.newWithdrawalCheckPendingButtonText}
        <u>{texts.newWithdrawalHereText}</u>.
      </span>
      <SvgIcon name="ui/chevron_right" />
    </button>
  );
}
