import {startTransition, useEffect, useEffectEvent, useRef, useState} from 'react';
import {useEvent} from '#/app/services/events';
import type {Load} from '#/app/store/useLoad';
import {createRuns} from '#/sdk/core/late';

/** After the last key, in milliseconds. */
const PAUSE = 500;

const hasWords = (text: string) => text.trim() !== '';

interface Search<R> {
  state: 'idle' | 'searching' | 'ready' | 'failed';
  results?: R;
}

/**
 * Searches while the member types. Answers to an earlier text are dropped, and those that come after the field was
 * cleared.
 *
 * `find` resolves with nothing after a failure. Texts that `canFind` refuses aren't searched.
 */
export function useSearch<R>(find: (text: string) => Promise<R | undefined>, canFind = hasWords) {
  const [text, setText] = useState('');
  const [search, setSearch] = useState<Search<R>>({state: 'idle'});
  const [runs] = useState(createRuns);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wanted = useRef('');

  function stop() {
    clearTimeout(waiting.current);
    runs.stop();
  }
  const leave = useEffectEvent(stop);
  useEffect(() => () => leave(), []);

  async function ask(next: string) {
    stop();
    wanted.current = next.trim();
    if (!canFind(next)) return setSearch({state: 'idle'});
    setSearch({state: 'searching'});
    const isLatest = runs.start();
    const results = await find(next);
    if (!isLatest()) return;
    // A letter that comes while these are drawn is shown first.
    startTransition(() => setSearch(results ? {state: 'ready', results} : {state: 'failed'}));
  }

  useEvent('hideConnectionBanner', () => {
    if (search.state === 'failed') void ask(text);
  });

  const load: Load = {
    state: search.state === 'searching' ? 'loading' : search.state === 'idle' ? 'ready' : search.state,
    again: () => ask(text),
  };
  return {
    text,
    ...search,
    /** For a list of the results. */
    load,
    type(next: string) {
      setText(next);
      // A blank at its end doesn't make another search.
      const isSame = next.trim() === wanted.current;
      wanted.current = next.trim();
      if (isSame && search.state !== 'failed') return;
      stop();
      // The same object, so that React draws nothing again for it.
      const state = canFind(next) ? 'searching' : 'idle';
      // Nor does it wait until the results before it are gone.
      startTransition(() => setSearch(now => (now.state === state ? now : {state})));
      waiting.current = setTimeout(() => void ask(next), PAUSE);
    },
    /** Without a pause. */
    searchFor(next: string) {
      setText(next);
      void ask(next);
    },
    again: load.again,
    clear() {
      stop();
      wanted.current = '';
      setText('');
      setSearch({state: 'idle'});
    },
  };
}
