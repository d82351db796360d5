import { usualPageSize } from "#/core";
import { PaginatedList as PagedList, type PaginatedListProps } from "#/ui";

/** The ticket lists' paging: twenty at a time, refreshed by a pull. */
export function PaginatedList<Item>(props: PaginatedListProps<Item>) {
  return <PagedList pageSize={usualPageSize} gap={16} canPullToRefresh {...props} />;
}
