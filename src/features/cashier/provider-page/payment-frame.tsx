import { useSignal } from "@preact/signals";
import { useLayoutEffect, useState } from "preact/hooks";
import type { Checkout } from "#/features/wallet";
import { parseAddress, PlatformWebView } from "#/platform";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner, NoDataPlaceholder } from "#/ui";
import { type Direction, OnlinePayments } from "./online-payments";
import css from "./payment-frame.module.css";

interface Props {
  checkout: Checkout;
  title: string;
  direction: Direction;
  /** What the player has entered, in lei. */
  amount: number;
}

/**
 * The provider's pages. An address can be read only when it is on our origin, and there it is judged: in the frame, or in
 * a frame within it. Once the frame itself has returned, it stays covered.
 */
export function PaymentFrame({ checkout, title, direction, amount }: Props) {
  const { redirectURL: url, transactionId } = checkout;
  const payments = OnlinePayments.instance;
  const [payment] = useState(() => payments.begin(direction, amount, transactionId));
  const state = useSignal<"loading" | "shown" | "undecided">("loading");
  const reloads = useSignal(0);
  const hasEnded = () => state.value === "undecided" || payments.isDecided(payment);

  function judge(address: string, isFrameItself: boolean) {
    if (!payments.judge(payment, address) && isFrameItself) state.value = "undecided";
  }

  function hear(data: unknown) {
    if (hasEnded() || typeof data !== "string" || !data.includes("refreshPage")) return;
    state.value = "loading";
    reloads.value++;
  }

  useLayoutEffect(() => {
    payments.hearReturns();
    return () => payments.leave(payment);
  }, [payments, payment]);

  useLayoutEffect(() => {
    if (parseAddress(url)?.protocol.startsWith("http")) return;
    buildSnackBar(LumoraLocale.current.urlLauncherCouldNotOpenText, "error");
    payments.decide({ payment, verdict: { kind: "cancelled" }, address: url });
  }, [payments, payment, url]);

  return (
    <div class={css.frame}>
      <PlatformWebView
        kind="payment"
        key={reloads.value}
        url={url}
        title={title}
        class={css.page}
        testId="paymentFrame"
        onLoad={() => hasEnded() || (state.value = "shown")}
        onMessage={hear}
        onReturn={({ href }, { isInner }) => judge(href, !isInner)}
      />
      {(state.value !== "shown" || hasEnded()) && (
        <div class={css.cover}>
          {state.value === "undecided" ? (
            <NoDataPlaceholder message={LumoraLocale.current.paymentPageEndedText} />
          ) : (
            <CenteredSpinner />
          )}
        </div>
      )}
    </div>
  );
}
