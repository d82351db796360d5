import { UtilsLocale } from "#/texts";
import { EmptyPlaceHolderWidget, TextButton } from "#/ui";

/** For services whose failure looks like an empty answer, so that asking again may help. */
export function NothingLoaded({ onRetry }: { onRetry: () => unknown }) {
  return (
    <EmptyPlaceHolderWidget>
      <TextButton onPressed={onRetry}>{UtilsLocale.current.tryAgain}</TextButton>
    </EmptyPlaceHolderWidget>
  );
}
