import {AccessibilityInfo, type HostInstance, Platform} from 'react-native';
import type {ScreenReader} from './types';

/** Phones don't tell where their screen reader is. What was pressed last is where the member will look on. */
let place: HostInstance | undefined;

let next: ReturnType<typeof setTimeout>;

function read(view: HostInstance) {
  place = view;
  clearTimeout(next);
  // What React has just drawn is on the screen only a moment later, and whatever closes may open something else.
  next = setTimeout(() => {
    if (view.isConnected) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, 100);
}

let isOn = false;
const hear = (next: boolean) => {
  isOn = next;
};
void AccessibilityInfo.isScreenReaderEnabled().then(hear);
AccessibilityInfo.addEventListener('screenReaderChanged', hear);

export const screenReader: ScreenReader = {
  isOn: () => isOn,
  goesByPlace: Platform.OS === 'android',
  say: text => AccessibilityInfo.announceForAccessibility(text),
  moveTo(view) {
    const before = place;
    read(view);
    return () => before && read(before);
  },
  pressed({currentTarget}) {
    place = currentTarget;
  },
};
