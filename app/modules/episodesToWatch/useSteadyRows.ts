import {useNavigation} from '@react-navigation/native';
import {type RefObject, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ListHandle} from '#/app/components/ui/list';
import {reportMovedRows} from '#/app/components/ui/watchedCheckBox';
import {useOnAction} from '#/app/store/onAction';
import {NO_RECORDS} from '#/sdk/core/records';
import {isSameList} from '#/sdk/core/select';

type Ids = readonly number[];

/** How long nobody must have used the list before its rows move, in milliseconds. */
const PAUSE = 1500;

/**
 * The rows of a list as they are shown. They stay where they are while somebody uses the list, so that no finger hits
 * what has just moved there: a title that was watched leaves after a pause, and a new order is only taken where the
 * list stands at its beginning. Further pages are added at once.
 */
export function useSteadyRows(
  found: Ids | null | undefined,
  order: string,
  list: RefObject<ListHandle | null>,
) {
  const ids = found ?? NO_RECORDS;
  const [shown, setShown] = useState({order, ids});
  // Another order is another list.
  const isNew = shown.order !== order || shown.ids.length === 0;
  if (isNew && shown.ids !== ids) setShown({order, ids});
  const rows = isNew ? ids : withNew(shown.ids, ids);

  const [isAtBeginning, setIsAtBeginning] = useState(true);
  /** By a clock that nobody sets. */
  const markedAt = useRef(Number.NEGATIVE_INFINITY);
  const rememberMark = () => {
    markedAt.current = performance.now();
  };
  useOnAction('CHANGE_MADE', rememberMark);

  const navigation = useNavigation();
  const reportMove = useEffectEvent(() => {
    // Behind another page or tab, they move below no finger: what is touched there counts.
    if (navigation.isFocused()) reportMovedRows();
  });

  useEffect(() => {
    const left = new Set(ids);
    const next = isAtBeginning ? ids : rows.filter(id => left.has(id));
    if (isSameList(next, rows)) return;
    let timer: ReturnType<typeof setTimeout>;
    function move() {
      const rest = Math.min(performance.now() - markedAt.current, list.current?.getRest() ?? PAUSE);
      if (rest < PAUSE) {
        timer = setTimeout(move, PAUSE - rest);
        return;
      }
      reportMove();
      setShown({order, ids: next});
    }
    move();
    return () => clearTimeout(timer);
  }, [ids, rows, order, isAtBeginning, list]);

  return {rows, onBeginning: setIsAtBeginning};
}

function withNew(shown: Ids, ids: Ids): Ids {
  const known = new Set(shown);
  const added = ids.filter(id => !known.has(id));
  return added.length > 0 ? [...shown, ...added] : shown;
}
