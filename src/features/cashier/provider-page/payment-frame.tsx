import { useSignal } from "@preact/signals";
import { useLayoutEffect } from "preact/hooks";
import { BalanceModel } from "#/features/wallet";
import { parseAddress, PlatformWebView } from "#/platform";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner, NoDataPlaceholder } from "#/ui";
import type { Verdict } from "./address-rules";
import css from "./payment-frame.module.css";

interface Props {
  url: string;
  title: string;
  decide: (url: string) => Verdict;
  /** Called once at most. */
  onVerdict: (verdict: Verdict, url: string) => unknown;
  onMessage?: (data: unknown) => void;
}

/**
 * The provider's pages. Their address can be read only when they have returned to our origin, and by then they are
 * gone: from there on the frame stays covered.
 */
export function PaymentFrame({ url, title, decide, onVerdict, onMessage }: Props) {
  const state = useSignal<"loading" | "shown" | "decided" | "undecided">("loading");
  const reloads = useSignal(0);
  const hasEnded = () => state.peek() === "decided" || state.peek() === "undecided";

  function end(verdict: Verdict, address: string) {
    if (hasEnded()) return;
    state.value = verdict.kind === "open" ? "undecided" : "decided";
    if (verdict.kind === "open") void BalanceModel.instance.getUserBalance({ isDelayed: true });
    onVerdict(verdict, address);
  }

  function hear(data: unknown) {
    if (hasEnded()) return;
    if (typeof data !== "string" || !data.includes("refreshPage")) return onMessage?.(data);
    state.value = "loading";
    reloads.value++;
  }

  useLayoutEffect(() => {
    if (hasEnded() || parseAddress(url)?.protocol.startsWith("http")) return;
    buildSnackBar(LumoraLocale.current.urlLauncherCouldNotOpenText, "error");
    end({ kind: "cancelled" }, url);
  });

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
        onReturn={({ href }) => end(decide(href), href)}
      />
      {state.value !== "shown" && (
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
