import {useRef, useState} from 'react';
import {findDrafts} from '#/app/services/drafts';
import {useOnAction} from '#/app/store/onAction';
import {useLoad} from '#/app/store/useLoad';
import {sentLength} from '#/sdk/core/schema';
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
 * The titles to rate, as they came. They stay while they are rated. After the latest ones come all others, if the
 * member wants more. `isComplete` is true once nothing more can come, and `hasEnd` if the cards end with one that says
 * so, or that offers more.
 */
export function useCards<T extends {id: number}>({perPage, fetch, ...props}: Source<T>) {
  const [batches, setBatches] = useState<readonly (readonly T[])[]>([]);
  const [isAll, setIsAll] = useState(props.isAll);
  const [isComplete, setIsComplete] = useState(false);
  const cards = useRef<CardsHandle>(null);
  const isBusy = useRef(false);

  const [rated, setRated] = useState<ReadonlySet<number>>(new Set());
  const addRated = (id: number) => setRated(others => new Set([...others, id]));
  useOnAction('RATE_EPISODE', ({episodeId}) => addRated(episodeId));
  useOnAction('RATE_SHOW', ({showId}) => addRated(showId));
  /** Those that came in the pages of all titles, and how many stood there that can't be used. */
  const listed = useRef(new Set<number>());
  const unusable = useRef(0);

  async function take(ofAll: boolean) {
    // What was rated has left the service's list, and all others have moved up.
    const countLeft = () => [...listed.current].filter(id => !rated.has(id)).length;
    const before = Math.floor((countLeft() + unusable.current) / perPage);
    const found = await fetch(ofAll ? before + 1 : undefined);
    if (!found) return;
    if (ofAll) {
      for (const {id} of found) listed.current.add(id);
      unusable.current = Math.max(0, before * perPage + sentLength(found) - countLeft());
    }
    const known = new Set(batches.flat().map(({id}) => id));
    const added = found.filter(({id}) => !known.has(id));
    setBatches([...batches, added]);
    setIsAll(ofAll);
    setIsComplete(ofAll && sentLength(found) < perPage);
    return added;
  }
  const load = useLoad(() => take(isAll), []);

  /** Resolves with the next titles when they are there. */
  async function loadMore() {
    if (isBusy.current || isComplete) return;
    isBusy.current = true;
    const added = await take(true);
    isBusy.current = false;
    return added;
  }
  /**
   * From the card after `count` others: to the next titles or, if there are none and nothing was rated, back to the
   * first.
   */
  async function goOn(count: number) {
    const added = await loadMore();
    if (added) cards.current?.goTo(added.length > 0 || rated.size > 0 ? count : 0);
  }
  /** Finds out whether there are others, so that the last card doesn't promise what isn't there. */
  async function lookAhead() {
    const found = await fetch(1);
    const known = new Set(batches.flat().map(({id}) => id));
    if (found && sentLength(found) < perPage && found.every(({id}) => known.has(id))) setIsComplete(true);
  }
  // Nobody is congratulated who has rated nothing.
  const hasEnd = isComplete ? rated.size > 0 || batches.flat().length === 0 : !isAll;
  return {batches, load, cards, hasEnd, isComplete, isAll, loadMore, goOn, lookAhead};
}

/**
 * What cards with an unsent comment were about. They come first, though the service may not ask about them any more.
 */
export function useUnsent<T extends object>(kind: 'episodes' | 'show'): readonly T[] {
  const [unsent] = useState(() => findDrafts<CardDraft<T>>(`${kind} `).map(({about}) => about));
  return unsent.filter(about => about !== undefined);
}
