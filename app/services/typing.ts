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

/** Whether the member has typed something into a form in front. A link that opens a page might throw it away. */
export const isFillingForm = () => pages > 0;

/** Says whether something was typed into a form. Every form that may stand over the tabs or in one of them calls it. */
export function useTyped(isTyped: boolean) {
  // What was typed and emptied is still being written.
  const [wasTyped, setWasTyped] = useState(isTyped);
  if (isTyped && !wasTyped) setWasTyped(true);
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!wasTyped || !navigation) return;
    if (navigation.getState()?.routeNames.includes('Connected')) return enter();
    // In a tab, it may lie below other pages for long.
    let leave = navigation.isFocused() ? enter() : undefined;
    const cover = () => {
      leave?.();
      leave = undefined;
    };
    const unfollow = [
      navigation.addListener('focus', () => {
        if (!leave) leave = enter();
      }),
      navigation.addListener('blur', cover),
    ];
    return () => {
      for (const end of unfollow) end();
      cover();
    };
  }, [wasTyped, navigation]);
}
