import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useState} from 'react';
import {events} from './events';

let pages = 0;

function enter() {
  pages++;
  return () => {
    pages--;
    events.emit('typedPageLeft');
  };
}

/** Whether the member has typed something over the tabs. A link that opens a page in the tabs would throw it away. */
export const isTypedOverTabs = () => pages > 0;

/** Says whether something was typed into a form. Every form that may stand over the tabs calls it. */
export function useTyped(isTyped: boolean) {
  // What was typed and emptied is still being written.
  const [wasTyped, setWasTyped] = useState(isTyped);
  if (isTyped && !wasTyped) setWasTyped(true);
  const isOverTabs = use(NavigationContext)?.getState()?.routeNames.includes('Connected');
  useEffect(() => {
    if (wasTyped && isOverTabs) return enter();
  }, [wasTyped, isOverTabs]);
}
