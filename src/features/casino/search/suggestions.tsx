import type { ComponentChildren } from "preact";
import { LumoraLocale } from "#/texts";
import { classes, IconButton, RemoteImage, SvgIcon } from "#/ui";
import { type GameItem, resizedPicture } from "../catalogue/game-item";
import { NoGames } from "../games/no-games";
import { GameSearchModel } from "./game-search-model";
import { GameSearchHistory, SearchHistoryStore } from "./search-history-store";
import { type SearchScreenModel, suggestionsShown } from "./search-screen-model";
import css from "./search.module.css";

interface RowProps {
  name: string;
  onPressed: () => unknown;
  onRemove?: () => unknown;
  children: ComponentChildren;
}

function SuggestionRow({ name, onPressed, onRemove, children }: RowProps) {
  const label = LumoraLocale.current.searchScreenRemoveLabel(name);
  return (
    <li class={css.row}>
      <button type="button" class={css.suggestion} onClick={() => onPressed()}>
        {children}
      </button>
      {onRemove && <IconButton icon="close" size={18} label={label} onPressed={onRemove} />}
    </li>
  );
}

function Section({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section aria-label={title}>
      <h2 class={css.heading}>{title}</h2>
      <ul>{children}</ul>
    </section>
  );
}

/** What the search offers while its field has the focus. */
export function Suggestions({ model }: { model: SearchScreenModel }) {
  const texts = LumoraLocale.current;
  const hasText = model.text.value !== "";
  const hasFailed = model.listing.isFailed.value && !model.isSearching.value;
  const history = model.matchingHistory.value;
  const popular = GameSearchModel.instance.popularSearches.value;
  const keywords = SearchHistoryStore.instance.keywordSearchHistory.value.slice(0, suggestionsShown);

  const gameRow = ({ externalGameId, gameName, providerName, thumbnailUrl }: GameSearchHistory, isRecent = false) => (
    <SuggestionRow
      key={externalGameId}
      name={gameName}
      onPressed={() => model.chooseGame(externalGameId)}
      onRemove={isRecent ? () => model.forget(externalGameId) : undefined}
    >
      <RemoteImage src={resizedPicture(thumbnailUrl, "width=80,quality=80")} class={css.thumbnail} position="50% 40%" />
      <span class={css.names}>
        <span class="cut">{gameName}</span>
        <span class={classes(css.provider, "cut")}>{providerName}</span>
      </span>
    </SuggestionRow>
  );
  const gameRows = (games: readonly GameItem[]) =>
    games.slice(0, suggestionsShown).map((game) => gameRow(GameSearchHistory.fromGame(game)));

  return (
    <>
      {history.length > 0 && (
        <Section title={texts.searchScreenRecentSearchTitleText}>{history.map((game) => gameRow(game, true))}</Section>
      )}
      {hasText && (
        <Section title={texts.searchScreenResultsTitleText}>{gameRows(model.suggestedResults.value)}</Section>
      )}
      {hasFailed && <NoGames message="" isFailed onRetry={() => model.searchAgain()} />}
      {!hasText && popular.length > 0 && (
        <Section title={texts.searchScreenPopularSearchTitleText}>{gameRows(popular)}</Section>
      )}
      {!hasText && (
        <ul>
          {keywords.map((keyword) => (
            <SuggestionRow
              key={keyword}
              name={keyword}
              onPressed={() => model.chooseKeyword(keyword)}
              onRemove={() => model.forget(keyword)}
            >
              <SvgIcon name="ui/history_search" size={20} width={44} />
              <span class="cut">{keyword}</span>
            </SuggestionRow>
          ))}
        </ul>
      )}
    </>
  );
}
