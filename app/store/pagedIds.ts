/** A list that is read page by page, in the service's order. */
export interface PagedIds {
  /** Null before the first answer. */
  ids: readonly number[] | null;
  /** While the list is read again: the pages that have come. `ids` stays until they reach as far. */
  coming: readonly number[] | null;
  /** No further page exists. */
  isComplete: boolean;
  /** What the service was asked to sort by. Another order is another list. */
  order: string;
}

interface Page extends Pick<PagedIds, 'order'> {
  ids: readonly number[];
  isFirst: boolean;
  isLast: boolean;
}

export const NO_PAGES: PagedIds = {ids: null, coming: null, isComplete: false, order: ''};

/** Takes in a page, whoever asked for it. Pages may overlap, since marks move titles from one to another. */
export function withPage(state: PagedIds, {order, isFirst, isLast, ...page}: Page): PagedIds {
  const {ids: shown, coming} = state.order === order ? state : NO_PAGES;
  const before = isFirst ? [] : (coming ?? shown ?? []);
  const ids = [...new Set([...before, ...page.ids])];
  const isPart = !isLast && ids.length < (shown?.length ?? 0);
  return isPart ? {...state, coming: ids} : {ids, coming: null, isComplete: isLast, order};
}
