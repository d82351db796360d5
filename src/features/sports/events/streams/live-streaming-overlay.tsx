import { useLayoutEffect, useRef } from "preact/hooks";
import { NavigationCubit, SimpleButton } from "#/features/sports/kit";
import { AuthenticationCubit } from "#/features/sports/offer";
import { lazyView, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { CenteredSpinner } from "#/ui";
import { DraggableStreamingWidget } from "./draggable-streaming-widget";
import { LiveStreamingCubit } from "./live-streaming-cubit";
import css from "./streams.module.css";

const LiveStreamingVideoPlayerWidget = /* @__PURE__ */ lazyView(() => import("./live-streaming-video-player-widget"));

/** The floating stream window. It lies over its positioned parent, which is to hold all of the sportsbook's tabs. */
export function LiveStreamingOverlay() {
  const home = useRef<HTMLDivElement>(null!);
  const box = useRef<HTMLDivElement>(null!);
  const borrower = LiveStreamingCubit.instance.borrower.value;
  // The element itself moves, and so a running stream plays on.
  useLayoutEffect(() => (borrower ?? home.current).append(box.current), [borrower]);
  return (
    <div ref={home}>
      <div ref={box}>
        <StreamWindow />
      </div>
    </div>
  );
}

/** A sheet over the tabs that holds this has the stream's window above itself, not behind. */
export function BorrowedStream() {
  const place = useRef<HTMLDivElement>(null!);
  const { borrower } = LiveStreamingCubit.instance;
  useLayoutEffect(() => {
    borrower.value = place.current;
    return () => void (borrower.value = undefined);
  }, [borrower]);
  return <div ref={place} />;
}

function StreamWindow() {
  const state = LiveStreamingCubit.instance.state.value;
  if (state.kind === "LiveStreamingInitial") return null;
  if (state.kind !== "LiveStreamingStarted") {
    return <LiveStreamingUnauthorizedWidget needsDocuments={state.kind === "LiveStreamingKycNotPassed"} />;
  }
  return (
    <DraggableStreamingWidget class={css.player}>
      <LiveStreamingVideoPlayerWidget address={state.hlsAddress} />
    </DraggableStreamingWidget>
  );
}

function LiveStreamingUnauthorizedWidget({ needsDocuments }: { needsDocuments: boolean }) {
  const texts = SportsbookLocale.current;
  const isGuest = UserModel.instance.visitor.value === "guest";
  // The stream is asked for again once the player's session of the sportsbook is there.
  if (!needsDocuments && !isGuest && !AuthenticationCubit.instance.isOverdue) {
    return (
      <DraggableStreamingWidget class={css.refusal}>
        <CenteredSpinner />
      </DraggableStreamingWidget>
    );
  }
  const [text, wayOut] = needsDocuments
    ? [texts.streamingKycNotPassedText, texts.streamingKycNotPassedButtonText]
    : isGuest
      ? [texts.streamingUnauthorizedText, texts.streamingUnauthorizedButtonText]
      : [texts.couldNotStartStreamingText, UtilsLocale.current.tryAgain];
  return (
    <DraggableStreamingWidget class={css.refusal}>
      <p role="alert">{text}</p>
      <SimpleButton
        class={`tap ${css.wayIn}`}
        onPressed={() => (needsDocuments ? openRoute("myDocumentsRoute") : NavigationCubit.instance.goToLogin())}
      >
        {wayOut}
      </SimpleButton>
    </DraggableStreamingWidget>
  );
}
