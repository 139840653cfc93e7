import {useEffect, useRef, useState} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {addMonths} from '../days';
import {type Grid, openingOf, topOf, turnOf} from './grid';

const GLIDE = {duration: 250};
/** After a touch on a day, in milliseconds. */
const REST = 300;

/**
 * The list is on its way to the touched day: neither another touch counts nor a drag. The clock may be set back since.
 */
function isResting(touchedAt: number) {
  'worklet';
  const since = Date.now() - touchedAt;
  return since >= 0 && since < REST;
}

/** Apart from what moves, so that the compiler keeps the same function for all days. */
function useTouch() {
  const touchedAt = useSharedValue(0);
  function touch(lead: () => void) {
    const wasResting = isResting(touchedAt.get());
    touchedAt.set(Date.now());
    if (!wasResting) lead();
  }
  return {touchedAt, touch};
}

interface Shown {
  month: string;
  /** That of the day at the top of the list, for a folded calendar. */
  topWeek: string;
  isFolded: boolean;
}

/** Moves the calendar's opening to the month or week that is shown, and to others by a drag. */
export function useOpening(grid: Grid, {month, topWeek, isFolded}: Shown, onTurn: (count: number) => void) {
  const [origin] = useState(month);
  const {top, height, week} = openingOf(month, topWeek, isFolded, origin, grid);
  const [before, after] = [
    topOf(addMonths(month, -1), origin, grid),
    topOf(addMonths(month, 1), origin, grid),
  ];
  const topNow = useSharedValue(top);
  const heightNow = useSharedValue(height);

  const drawn = useRef({grid, week, isFolded});
  useEffect(() => {
    const last = drawn.current;
    drawn.current = {grid, week, isFolded};
    const isTurned = last.grid.day !== grid.day || last.grid.weekStart !== grid.weekStart;
    // Where two months meet, the same week belongs to both.
    const isSameWeek = isFolded && last.isFolded && last.week === week;
    if (isTurned || isSameWeek) {
      topNow.set(top);
      heightNow.set(height);
      return;
    }
    // Further away, nothing is drawn.
    topNow.set(Math.min(after, Math.max(before, topNow.get())));
    topNow.set(withTiming(top, GLIDE));
    heightNow.set(withTiming(height, GLIDE));
  }, [top, height, week, isFolded, grid, before, after, topNow, heightNow]);

  const {touchedAt, touch} = useTouch();
  const drag = Gesture.Pan()
    .enabled(!isFolded)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .enableTrackpadTwoFingerGesture(true)
    .onTouchesDown((_, state) => {
      if (isResting(touchedAt.get())) state.fail();
    })
    .onUpdate(({translationY}) => {
      topNow.set(Math.min(after, Math.max(before, top - translationY)));
    })
    .onEnd(({translationY, velocityY}) => {
      const way = turnOf(-translationY, -velocityY, translationY < 0 ? after - top : top - before);
      if (way === 0) topNow.set(withTiming(top, GLIDE));
      else scheduleOnRN(onTurn, way);
    });

  return {
    origin,
    week,
    drag,
    touch,
    months: useAnimatedStyle(() => ({transform: [{translateY: -topNow.get()}]})),
    below: useAnimatedStyle(() => ({transform: [{translateY: heightNow.get()}]})),
  };
}
