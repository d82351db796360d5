/** One page of a list: the index of its first item, and how many are wanted. */
export interface PaginationData {
  readonly offset: number;
  readonly count: number;
}
