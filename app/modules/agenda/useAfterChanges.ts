import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {useOnAction} from '#/app/store/onAction';
import {getCounters} from '#/sdk/members/selectors';

/** Often another change follows, in milliseconds. */
const SOON = 300;

/** Reads something again after changes of what there is to watch, once the member looks at it. */
export function useAfterChanges(read: () => unknown) {
  const isSeen = useIsFocused();
  const [changes, count] = useState(0);
  const readAgain = useEffectEvent(() => {
    count(0);
    void read();
  });
  useOnAction('CHANGE_ENDED', ({change: {now}}) => {
    if (now && getCounters(now)) count(changes + 1);
  });
  useEffect(() => {
    if (!isSeen || changes === 0) return;
    const timer = setTimeout(readAgain, SOON);
    return () => clearTimeout(timer);
  }, [isSeen, changes]);
}
