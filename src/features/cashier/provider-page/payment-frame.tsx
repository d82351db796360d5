import { useSignal } from "@preact/signals";
import { useLayoutEffect, useRef } from "preact/hooks";
import { BalanceModel } from "#/features/wallet";
import { awaitReturn, parseAddress, PlatformWebView } from "#/platform";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, CenteredSpinner, NoDataPlaceholder } from "#/ui";
import type { AddressRules, Verdict } from "./address-rules";
import css from "./payment-frame.module.css";

interface Props {
  url: string;
  title: string;
  rules: AddressRules;
  /** Called once at most. */
  onVerdict: (verdict: Verdict, url: string) => unknown;
}

/** Without a verdict the payment may have gone through all the same, and an old balance would invite a second one. */
function reloadBalance() {
  void BalanceModel.instance.getUserBalance();
  void BalanceModel.instance.getUserBalance({ isDelayed: true });
}

/**
 * The provider's pages. An address can be read only when it is on our origin, and there it is judged: in the frame, in
 * a frame within it, in a pop-up or in another tab. Once the frame itself has returned, it stays covered.
 */
export function PaymentFrame({ url, title, rules, onVerdict }: Props) {
  const state = useSignal<"loading" | "shown" | "decided" | "undecided">("loading");
  const reloads = useSignal(0);
  const outcome = useRef<Verdict["kind"] | "left">("open");
  const hasEnded = () => state.peek() === "decided" || state.peek() === "undecided";

  function end(verdict: Verdict, address: string) {
    outcome.current = verdict.kind;
    state.value = "decided";
    onVerdict(verdict, address);
  }

  function judge(address: string, { isFrameItself = false } = {}) {
    if (outcome.current === "left") return reloadBalance();
    if (outcome.current !== "open") return;
    const verdict = rules.decide(address);
    if (verdict.kind !== "open") return end(verdict, address);
    reloadBalance();
    if (isFrameItself) state.value = "undecided";
  }
  const latest = useRef(judge);
  latest.current = judge;

  function hear(data: unknown) {
    if (hasEnded() || typeof data !== "string" || !data.includes("refreshPage")) return;
    state.value = "loading";
    reloads.value++;
  }

  useLayoutEffect(() => {
    const stop = awaitReturn(rules.markers, (address) => latest.current(address));
    return () => {
      stop();
      if (outcome.current === "paid" || outcome.current === "refused") return;
      outcome.current = "left";
      reloadBalance();
    };
  }, [rules]);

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
        onReturn={({ href }, { isInner }) => judge(href, { isFrameItself: !isInner })}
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
