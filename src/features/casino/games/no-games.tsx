import { UtilsLocale } from "#/texts";
import { EmptyPlaceHolderWidget, OutlinedButton } from "#/ui";
import css from "./no-games.module.css";

/** A failure of the catalogue looks like an empty answer, so every empty list offers another try. */
export function NoGames({ message, onRetry }: { message: string; onRetry: () => unknown }) {
  return (
    <EmptyPlaceHolderWidget message={message} animation="28_coffee_cup">
      <OutlinedButton size="medium" class={css.retry} onPressed={onRetry}>
        {UtilsLocale.current.tryAgain}
      </OutlinedButton>
    </EmptyPlaceHolderWidget>
  );
}
