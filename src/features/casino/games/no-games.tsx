import { UtilsLocale } from "#/texts";
import { EmptyPlaceHolderWidget, OutlinedButton } from "#/ui";
import css from "./no-games.module.css";

interface Props {
  message: string;
  /** The list could not be had: nobody knows whether it is empty. */
  isFailed: boolean;
  onRetry: () => unknown;
}

export function NoGames({ message, isFailed, onRetry }: Props) {
  return (
    <EmptyPlaceHolderWidget message={isFailed ? UtilsLocale.current.loadFailed : message} animation="28_coffee_cup">
      <OutlinedButton size="medium" class={css.retry} onPressed={onRetry}>
        {UtilsLocale.current.tryAgain}
      </OutlinedButton>
    </EmptyPlaceHolderWidget>
  );
}
