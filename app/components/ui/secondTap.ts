import type {GestureResponderEvent} from 'react-native';

/**
 * When and where somebody touched, by the system's own clock: handling may take a while. Screen readers tell no place.
 */
const touchOf = (event?: GestureResponderEvent) => ({
  at: event?.nativeEvent.timestamp ?? event?.timeStamp ?? Date.now(),
  x: event?.nativeEvent.pageX ?? Number.NaN,
  y: event?.nativeEvent.pageY ?? Number.NaN,
});
/** The last one that changed something, or belonged to such a one. */
let lastTouch = touchOf();

/** Call it when a touch changes something: a second tap in the same place counts for nothing then. */
export function countTap(event?: GestureResponderEvent) {
  lastTouch = touchOf(event);
}

/**
 * Whether this touch belongs to one just before, in the same place, that changed something. By then, another title or
 * button may be there, or the same button would take the change back.
 */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  const touch = touchOf(event);
  const since = touch.at - lastTouch.at;
  const way = Math.hypot(touch.x - lastTouch.x, touch.y - lastTouch.y);
  // Less than nothing has passed if the clock was set back.
  const isSecond = since >= 0 && since < 350 && way < 24;
  if (isSecond) lastTouch = touch;
  return isSecond;
}
