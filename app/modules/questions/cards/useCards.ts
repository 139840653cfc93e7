import {useRef, useState} from 'react';
import {findDrafts} from '#/app/services/drafts';
import {useLoad} from '#/app/store/useLoad';
import type {CardsHandle} from './Cards';
import type {CardDraft} from './RatingCard';

interface Source<T> {
  /** Whether the member wants all titles, or the latest ones. */
  isAll: boolean;
  /** Of the pages of all titles. */
  perPage: number;
  /** Asks for the latest titles or, with a page, for all. Undefined if the service refused. */
  fetch: (page?: number) => Promise<readonly T[] | undefined>;
}

/**
 * The titles to rate, as they came. They stay while they are rated. After the latest ones come all others, if the member wants more.
 * `isComplete` is true once nothing more can come.
 */
export function useCards<T extends {id: number}>({isAll, perPage, fetch}: Source<T>) {
  const [batches, setBatches] = useState<readonly (readonly T[])[]>([]);
  const [page, setPage] = useState(isAll ? 1 : 0);
  const [isComplete, setIsComplete] = useState(false);
  const cards = useRef<CardsHandle>(null);
  const isBusy = useRef(false);

  async function take(next: number) {
    const found = await fetch(next || undefined);
    if (!found) return;
    const held = new Set(batches.flat().map(({id}) => id));
    setBatches([...batches, found.filter(({id}) => !held.has(id))]);
    setPage(next);
    setIsComplete(next > 0 && found.length < perPage);
    return found;
  }
  const load = useLoad(() => take(page), []);

  /** Resolves when the next titles are there. */
  async function loadMore() {
    if (isBusy.current || isComplete) return;
    isBusy.current = true;
    await take(page + 1);
    isBusy.current = false;
  }
  /** Finds out whether there are others, so that the last card doesn't promise what isn't there. */
  async function lookAhead() {
    const found = await fetch(1);
    const held = new Set(batches.flat().map(({id}) => id));
    if (found && found.length < perPage && found.every(({id}) => held.has(id))) setIsComplete(true);
  }
  return {batches, load, cards, isComplete, isAll: page > 0, loadMore, lookAhead};
}

/** What cards with an unsent comment were about. They come first, though the service may not ask about them any more. */
export function useUnsent<T extends object>(kind: 'episodes' | 'show'): readonly T[] {
  const [unsent] = useState(() => findDrafts<CardDraft<T>>(`${kind} `).map(({about}) => about));
  return unsent.filter(about => about !== undefined);
}
