import {type Dispatch, type SetStateAction, useEffect, useState} from 'react';

/** How long the page waits for the next section's answer, before it shows those below as well. */
export const LONGEST_WAIT = 4000;

/** How many items each section has, as far as they have told. */
type Counts<Name extends string> = Partial<Record<Name, number>>;

export interface Sections<Name extends string> {
  counts: Counts<Name>;
  setCounts: Dispatch<SetStateAction<Counts<Name>>>;
  /** How many are open, from the top: those that are known, and the one that comes next. The others wait unseen. */
  shown: number;
  areAllKnown: boolean;
}

/**
 * Says which sections of a page show. All of them ask at once, but each shows when those above it are known, so that
 * nothing moves while they arrive.
 */
export function useSections<Name extends string>(names: readonly Name[], hasRecord: boolean): Sections<Name> {
  const [counts, setCounts] = useState<Counts<Name>>({});
  const [hasWaited, setHasWaited] = useState(false);
  const firstUnknown = names.findIndex(name => counts[name] === undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each answer the wait begins anew, also on a slow connection
  useEffect(() => {
    if (!hasRecord) return;
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [hasRecord, firstUnknown]);
  const areAllKnown = hasRecord && (hasWaited || firstUnknown < 0);
  return {
    counts,
    setCounts,
    shown: !hasRecord ? 0 : areAllKnown ? names.length : firstUnknown + 1,
    areAllKnown,
  };
}
