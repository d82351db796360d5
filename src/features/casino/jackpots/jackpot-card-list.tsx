import { LobbyRow } from "../lobby/lobby-row";
import { jackpotRowHeight } from "../tiles/tile-sizes";
import type { Jackpot } from "./jackpot";
import { JackpotCard } from "./jackpot-card";
import { jackpotListFeed } from "./jackpot-feeds";
import { JackpotProvider } from "./jackpot-provider";
import { useFeed } from "./use-feed";

/** Draws nothing until the first result, and from then on takes room only while there are cards. */
export default function JackpotCardList() {
  const jackpots = useFeed<Jackpot[] | undefined>(jackpotListFeed, undefined);
  if (!jackpots) return null;
  const cards = jackpots.flatMap((jackpot) => {
    const provider = JackpotProvider.fromString(jackpot.provider);
    return provider ? [<JackpotCard key={jackpot.id + jackpot.provider} jackpot={jackpot} provider={provider} />] : [];
  });
  if (cards.length === 0) return <div hidden />;
  return (
    <LobbyRow title="Jackpot" height={jackpotRowHeight()}>
      {cards}
    </LobbyRow>
  );
}
