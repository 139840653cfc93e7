/*
 * Draws one month as rows of seven days, each shaded by the density stored for it. The releases
 * come from the store by the month's first and last day, the same range the calendar loads. Each
 * day gets its look from the month, and a press hands its date back up through one shared
 * callback.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {useSelector} from '#/app/store';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getCalendar} from '#/sdk/planning/selectors';
import type {Density} from '#/sdk/planning/types';
import {addDays, firstDayOf, fullDayName, lastDayOf, monthOf, weeksOf} from '../days';
import type {Grid} from './grid';

interface MonthProps {
  month: string;
  /**
   * In points from the start of the column of months, negative for months above its origin.
   */
  top: number;
  grid: Grid;
  today: string;
  /** The others can't be seen, nor can weeks besides the one that is open in a folded calendar. */
  isOpen: boolean;
  /**
   * The first day of that week; undefined while the whole month is open.
   */
  openWeek?: string;
  /** Also that it has no releases. */
  isLoaded: boolean;
  onDay: (day: string) => void;
}

/** A month of the calendar. It is grey until it is known what comes out. */
export function Month({month, top, grid, today, isOpen, openWeek, isLoaded, onDay}: MonthProps) {
  const planned =
    useSelector(state => getCalendar(state, {start: firstDayOf(month), end: lastDayOf(month)})) ?? NO_RECORDS;
  const densities = new Map(planned.map(({date, density}) => [date, density]));
  // Stored releases are enough to colour a month that is not reported as loaded, such as one
  // beside the open month.
  const isKnown = isLoaded || planned.length > 0;
  return (
    <View aria-hidden={!isOpen} style={[styles.month, {top, paddingHorizontal: grid.side}]}>
      {weeksOf(month, grid.weekStart).map(week => (
        <View key={week} aria-hidden={openWeek !== undefined && openWeek !== week} style={styles.week}>
          {[0, 1, 2, 3, 4, 5, 6].map(count => {
            const day = addDays(week, count);
            // With weeks from Monday, March 2026 begins with the row of February 23. Its first six
            // days belong to February, so they stay grey and without density, and can't be pressed
            // here.
            const isOwn = monthOf(day) === month;
            return (
              <Day
                key={day}
                day={day}
                size={grid.day}
                density={isOwn ? densities.get(day) : undefined}
                isGrey={!isKnown || !isOwn}
                isToday={isKnown && day === today}
                onPress={onDay}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

/** How much white, by how much comes out. */
const shades: Record<Density, number> = {light: 0.1, normal: 0.25, medium: 0.33, semibold: 0.41, bold: 0.5};
/** From here on, dark figures are easier to read. */
const LIGHT = 0.25;
/** Around each day. */
const GAP = 2;

interface DayProps {
  day: string;
  size: number;
  /**
   * Undefined if nothing is known to come out, or if the day belongs to another month.
   */
  density?: Density;
  isGrey: boolean;
  isToday: boolean;
  onPress: (day: string) => void;
}

function Day({day, size, density, isGrey, isToday, onPress}: DayProps) {
  // Today is fully white whatever comes out. A density without a shade counts as none.
  const shade = isToday ? 1 : density ? (shades[density] ?? 0) : 0;
  // "light" at 0.1 keeps the light text, while "normal" at 0.25 just reaches the limit and gets
  // dark ink.
  const ink = shade >= LIGHT ? Colors.ink : Colors.text;
  const number = (
    <TextLabel noResize color={isToday ? Colors.darkNavBar : isGrey ? Colors.paleText : ink}>
      {Number(day.slice(-2))}
    </TextLabel>
  );
  // A day of 48 draws a square of 44. The margins of 2 fill it up to 48 again, so rows keep the
  // height from which the months' positions are counted.
  const side = size - 2 * GAP;
  const look = [styles.day, {width: side, height: side, backgroundColor: fade(Colors.white, shade)}];
  // Without releases there is nothing to lead to, so the day is no button.
  if (!density) return <View style={look}>{number}</View>;
  return (
    <Pressable
      role="button"
      aria-label={fullDayName(day)}
      hitSlop={GAP}
      onPress={() => onPress(day)}
      style={look}
    >
      {number}
    </Pressable>
  );
}

/**
 * Half a margin above and below makes up the one margin that `heightOf` adds to the weeks.
 */
const styles = StyleSheet.create({
  month: {position: 'absolute', left: 0, right: 0, paddingVertical: MARGIN / 2},
  week: {flexDirection: 'row'},
  day: {margin: GAP, alignItems: 'center', justifyContent: 'center', borderRadius: Corners.medium},
});
