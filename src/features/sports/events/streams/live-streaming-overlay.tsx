import { SportsbookLocale } from "#/texts";
import { NavigationCubit, SimpleButton } from "#/features/sports/kit";
import { lazyView, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { CenteredSpinner } from "#/ui";
import { DraggableStreamingWidget } from "./draggable-streaming-widget";
import { LiveStreamingCubit } from "./live-streaming-cubit";
import css from "./streams.module.css";

const LiveStreamingVideoPlayerWidget = /* @__PURE__ */ lazyView(() => import("./live-streaming-video-player-widget"));

/** The floating stream window. It lies over its positioned parent, which is to hold all of the sportsbook's tabs. */
export function LiveStreamingOverlay() {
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
  // The stream is asked for again once he is logged in.
  if (!needsDocuments && UserModel.instance.visitor.value === "arriving") {
    return (
      <DraggableStreamingWidget class={css.refusal}>
        <CenteredSpinner />
      </DraggableStreamingWidget>
    );
  }
  return (
    <DraggableStreamingWidget class={css.refusal}>
      <p role="alert">{needsDocuments ? texts.streamingKycNotPassedText : texts.streamingUnauthorizedText}</p>
      <SimpleButton
        class={`tap ${css.wayIn}`}
        onPressed={() => (needsDocuments ? openRoute("myDocumentsRoute") : NavigationCubit.instance.goToLogin())}
      >
        {needsDocuments ? texts.streamingKycNotPassedButtonText : texts.streamingUnauthorizedButtonText}
      </SimpleButton>
    </DraggableStreamingWidget>
  );
}
