import {AccessibilityInfo, type HostInstance} from 'react-native';
import type {ScreenReader} from './types';

/** Phones don't tell where their screen reader is. What was pressed last is where the member will look on. */
let place: HostInstance | undefined;

function read(view: HostInstance) {
  place = view;
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

export const screenReader: ScreenReader = {
  say: text => AccessibilityInfo.announceForAccessibility(text),
  moveTo(view) {
    const before = place;
    read(view);
    return () => before?.isConnected && read(before);
  },
  pressed({currentTarget}) {
    place = currentTarget;
  },
};
