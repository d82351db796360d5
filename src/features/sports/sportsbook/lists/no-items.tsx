import { SportsbookLocale } from "#/texts";
import { EmptyPlaceHolderWidget } from "#/ui";

export const NoItems = ({ topSpacing }: { topSpacing?: number }) => (
  <EmptyPlaceHolderWidget message={SportsbookLocale.current.paginatedListEmptyDataText} topSpacing={topSpacing} />
);
