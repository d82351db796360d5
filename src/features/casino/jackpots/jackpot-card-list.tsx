import { Brand } from "#/config";
import { LobbyRow } from "../lobby/lobby-row";
import { JackpotCard } from "./jackpot-card";
import { jackpotListFeed } from "./jackpot-feeds";
import { JackpotProvider } from "./jackpot-provider";
import { useFeed } from "./use-feed";

export default function JackpotCardList() {
  const cards = useFeed(jackpotListFeed, []).flatMap((jackpot) => {
    const provider = JackpotProvider.fromString(jackpot.provider);
    return provider ? [<JackpotCard key={jackpot.id + jackpot.provider} jackpot={jackpot} provider={provider} />] : [];
  });
  if (cards.length === 0) return null;
  return (
    <LobbyRow title="Jackpot" height={310 * Brand.fromEnvironment().jackpotScale}>
      {cards}
    </LobbyRow>
  );
}
