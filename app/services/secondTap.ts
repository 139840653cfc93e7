import type {GestureResponderEvent} from 'react-native';

/**
 * When and where somebody touched, by the system's own clock: handling may take a while. Screen readers tell no place.
 */
const touchOf = (event?: GestureResponderEvent) => ({
  at: event?.nativeEvent.timestamp ?? event?.timeStamp ?? Date.now(),
  x: event?.nativeEvent.pageX ?? Number.NaN,
  y: event?.nativeEvent.pageY ?? Number.NaN,
});
let lastTouch = touchOf();
/** The last one that was counted, or belonged to such a one. */
let counted = lastTouch;

/**
 * Call it when a touch has changed something, or moved something else to its place: a second tap there counts for
 * nothing then. Buttons do so by their `countsOnce`, and the navigators whenever another page shows.
 */
export function countTap() {
  counted = lastTouch;
}

/** For a control that takes second taps, but may open a page: `countTap` must know of its touch. */
export function noteTap(event: GestureResponderEvent) {
  lastTouch = touchOf(event);
}

/**
 * Whether this touch belongs to one just before, in the same place, that was counted. By then, another title or button
 * may be there, or the same button would take the change back. Buttons and texts look for themselves.
 */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  lastTouch = touchOf(event);
  const since = lastTouch.at - counted.at;
  const way = Math.hypot(lastTouch.x - counted.x, lastTouch.y - counted.y);
  // Less than nothing has passed if the clock was set back.
  const isSecond = since >= 0 && since < 350 && way < 24;
  if (isSecond) counted = lastTouch;
  return isSecond;
}

/** Gives what a touch does unless it is such a second tap. */
export const unlessSecond = (press?: (event: GestureResponderEvent) => void) =>
  press && ((event: GestureResponderEvent) => void (isSecondTap(event) || press(event)));
