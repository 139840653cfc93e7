import {isSameList} from '#/sdk/core/select';

interface Page {
  ids: readonly number[];
  /** How often the list was begun anew since this page was read. An old one is read again once its rows are near. */
  age: number;
  /** Those that a newer answer has pushed out of the page before. They may just as well have left the list. */
  pushed: readonly number[];
}

/** A list that is read page by page, in the service's order. */
export interface PagedIds {
  /** Those of all pages. Null before the first answer. */
  ids: readonly number[] | null;
  pages: readonly Page[];
  /** No further page exists. */
  isComplete: boolean;
  /** What the service was asked to sort by. Another order is another list. */
  order: string;
}

interface Answer extends Pick<PagedIds, 'order'> {
  /** From 1. */
  page: number;
  ids: readonly number[];
  isLast: boolean;
}

export const NO_PAGES: PagedIds = {ids: null, pages: [], isComplete: false, order: ''};

const fresh = (ids: readonly number[]): Page => ({ids, age: 0, pushed: []});

/** Marks move titles from one page to another, so that pages may overlap. */
function withPages(state: PagedIds, known: readonly Page[]): PagedIds {
  const all = new Set<number>();
  // No row leads to an old page whose titles stand further up by now: the list is read on from there.
  const end = known.findIndex(({age, ids: listed}) => {
    const {size} = all;
    for (const id of listed) all.add(id);
    return age > 0 && all.size === size;
  });
  const ids = [...all];
  return {
    ...state,
    pages: end === -1 ? known : known.slice(0, end),
    isComplete: state.isComplete && end === -1,
    ids: state.ids && isSameList(ids, state.ids) ? state.ids : ids,
  };
}

/** A list whose first page is known from an earlier run of the app. */
export const startWith = (ids: readonly number[], order: string): PagedIds => ({
  ids,
  pages: [fresh(ids)],
  isComplete: ids.length === 0,
  order,
});

/**
 * Takes in a page, whoever asked for it. The others stay as they are, so that the member keeps the place in the list.
 */
export function withPage(state: PagedIds, {order, page, ids, isLast}: Answer): PagedIds {
  const known = state.order === order ? state.pages : NO_PAGES.pages;
  // The list has become shorter, or another one, since this page was asked for.
  if (page > known.length + 1) return state;
  const before = known.slice(0, page - 1);
  const after = isLast
    ? []
    : known.slice(page).map(other => (page === 1 ? {...other, age: other.age + 1} : other));
  const [next] = after;
  if (next && next.age > 0) {
    const {ids: listed = [], pushed = []} = known[page - 1] ?? {};
    const out = listed.filter(id => !ids.includes(id) && !pushed.includes(id));
    after[0] = {...next, ids: [...out, ...next.ids], pushed: [...next.pushed, ...out]};
  }
  const isEnd = isLast || (after.length > 0 && state.isComplete);
  return withPages({...state, order, isComplete: isEnd}, [...before, fresh(ids), ...after]);
}

export const withoutIds = (state: PagedIds, left: readonly number[]): PagedIds =>
  withPages(
    state,
    state.pages.map(page => ({...page, ids: page.ids.filter(id => !left.includes(id))})),
  );

/** Which page a title stands on, and how old that is. Nothing if the page needn't be read again. */
export function oldPageOf({pages}: PagedIds, id: number) {
  const index = pages.findIndex(({ids}) => ids.includes(id));
  const age = pages[index]?.age ?? 0;
  return age > 0 ? {page: index + 1, age} : null;
}
