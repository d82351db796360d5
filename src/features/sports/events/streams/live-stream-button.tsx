import type { LiveMatch } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import { LiveStreamingCubit } from "./live-streaming-cubit";

/** In a card, whose own tap opens the match, it only says that there is a stream. */
export function LiveStreamIcon({ match }: { match: LiveMatch }) {
  const isPlaying = LiveStreamingCubit.instance.isStreaming(match);
  const name = isPlaying ? "widget_icons/video_solid" : "widget_icons/video";
  return <SvgIcon name={name} size={20} label={SportsbookLocale.current.streaming} />;
}

export function LiveStreamButton({ match }: { match: LiveMatch }) {
  const streaming = LiveStreamingCubit.instance;
  return (
    <button
      type="button"
      class="tap"
      aria-pressed={streaming.isStreaming(match)}
      onClick={() => void streaming.startStream(match)}
    >
      <LiveStreamIcon match={match} />
    </button>
  );
}
