import { LumoraLocale, UtilsLocale } from "#/texts";
import { EmptyPlaceHolderWidget, OutlinedButton, useAnnouncement } from "#/ui";
import css from "./no-games.module.css";

interface Props {
  message: string;
  /** The list could not be had: nobody knows whether it is empty. */
  isFailed: boolean;
  onRetry: () => unknown;
}

/** Says how many games a search or a filter has found; that there are none, `NoGames` says. */
export const useFoundGames = (count: number) =>
  useAnnouncement(count > 0 ? `${LumoraLocale.current.searchScreenResultsTitleText}: ${count}` : "");

export function NoGames({ message, isFailed, onRetry }: Props) {
  const text = isFailed ? UtilsLocale.current.loadFailed : message;
  useAnnouncement(text);
  return (
    <EmptyPlaceHolderWidget message={text} animation="28_coffee_cup">
      <OutlinedButton size="medium" class={css.retry} onPressed={onRetry}>
        {UtilsLocale.current.tryAgain}
      </OutlinedButton>
    </EmptyPlaceHolderWidget>
  );
}
