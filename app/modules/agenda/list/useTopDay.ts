import {type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import type {ListHandle} from '#/app/components/ui/list';
import {getWindowHeight} from '#/app/theme/layout';
import {dayAt, type Places} from './rows';

/** So often it tells of another day, in milliseconds, since many fly past at a throw. */
const PACE = 100;

/**
 * Knows the day at the top of the list, and tells when it is another one. Every position follows from `places`, so that
 * nothing has to be measured.
 */
export function useTopDay(
  list: RefObject<ListHandle | null>,
  places: Places,
  /** The list begins anew from here. */
  openedAt: string,
  onReach: (day: string) => void,
) {
  const offset = useSharedValue(0);
  const top = useSharedValue(0);
  const drawn = useSharedValue({places, openedAt});
  /** Where the list is going by itself, and how far that still is. The days on its way don't count. */
  const goal = useSharedValue<{at: number; left: number} | null>(null);

  const latest = useRef('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tell = useEffectEvent(() => {
    timer.current = undefined;
    onReach(latest.current);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  function note(day: string) {
    latest.current = day;
    if (!timer.current) timer.current = setTimeout(() => tell(), PACE);
  }

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => {
      goal.set(null);
    },
    onScroll: ({contentOffset: {y}, contentSize, layoutMeasurement}) => {
      offset.set(y);
      const aim = goal.get();
      if (aim) {
        const end = contentSize.height - layoutMeasurement.height;
        const left = Math.abs(y - Math.min(aim.at, end));
        goal.set(left > 1 && left <= aim.left ? {at: aim.at, left} : null);
        // Otherwise the member has taken over.
        if (left <= aim.left) return;
      }
      const {days, tops} = drawn.get().places;
      const index = dayAt(tops, y);
      const day = days[index];
      if (index === top.get() || day === undefined) return;
      top.set(index);
      scheduleOnRN(note, day);
    },
  });

  // Days that come or go above the window don't move what the member reads.
  useLayoutEffect(() => {
    const before = drawn.get();
    if (before.places === places) return;
    drawn.set({places, openedAt});
    if (before.openedAt !== openedAt) {
      top.set(0);
      list.current?.scrollTo(0, false);
      return;
    }
    const day = before.places.days[top.get()] ?? '';
    // The next one, if nothing comes out that day any more.
    const index = places.days.findIndex(each => each >= day);
    if (index < 0) return;
    const moved = (places.tops[index] ?? 0) - (before.places.tops[top.get()] ?? 0);
    top.set(index);
    if (moved !== 0 && offset.get() > 0) list.current?.scrollTo(offset.get() + moved, false);
  }, [list, places, openedAt, drawn, top, offset]);

  function glideTo(day: string) {
    const index = places.days.indexOf(day);
    const to = places.tops[index] ?? 0;
    const way = to - offset.get();
    // Of a long way only the end is seen, since rows can't be drawn as fast as it would pass.
    const stretch = getWindowHeight();
    if (Math.abs(way) > 2 * stretch) list.current?.scrollTo(to - Math.sign(way) * stretch, false);
    clearTimeout(timer.current);
    timer.current = undefined;
    top.set(index);
    goal.set({at: to, left: Math.abs(way)});
    list.current?.scrollTo(to);
  }
  return {onScroll, glideTo};
}
