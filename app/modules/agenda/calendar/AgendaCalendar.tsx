import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useEnterActive} from '#/app/services/appState';
import {sentenceCase} from '#/app/services/format';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {floating} from '#/app/theme/surfaces';
import type {ReleaseKind} from '#/sdk/planning/types';
import {addMonths, firstDayOf, lastDayOf, monthOf, weekOf} from '../days';
import {useAfterChanges} from '../useAfterChanges';
import {type Grid, heightOf, topOf} from './grid';
import {Month} from './Month';
import {useOpening} from './useOpening';
import {WeekDays} from './WeekDays';

const TOGGLE = 40;

interface AgendaCalendarProps {
  grid: Grid;
  today: string;
  kind: ReleaseKind;
  /** To one week, that of the day at the top of the list. */
  isFolded: boolean;
  onFold: () => void;
  onDay: (day: string) => void;
  /** The list, which lies over what isn't open of the calendar. */
  children: ReactNode;
}

/**
 * The calendar over the agenda. All months lie below each other, at places that follow from their weeks. The calendar
 * is an opening in front of them: it moves and grows, and the list below it moves along.
 */
export function AgendaCalendar(props: AgendaCalendarProps) {
  const {grid, today, kind, isFolded, onFold, onDay, children} = props;
  const month = useSelector(({agenda}) => agenda.month) ?? monthOf(today);
  const topWeek = useSelector(({agenda}) => (isFolded ? weekOf(agenda.day ?? today, grid.weekStart) : ''));
  const {state, again} = useLoad(
    () => handle('planning').doFetchCalendar({start: firstDayOf(month), end: lastDayOf(month), type: kind}),
    [month, kind],
  );
  useEnterActive(again);
  useAfterChanges(again);

  const turn = (count: number) =>
    void AppStore.dispatch({type: 'AGENDA_MONTH_TURNED', payload: {month: addMonths(month, count)}});
  const {origin, week, drag, touch, months, below} = useOpening(grid, {month, topWeek, isFolded}, turn);
  // The same one for all months, which needn't draw their days again while they load.
  const touchDay = (touched: string) => touch(() => onDay(touched));

  return (
    <>
      <WeekDays grid={grid} />
      <View style={styles.pane}>
        <GestureDetector gesture={drag}>
          <View style={styles.ground}>
            <Animated.View style={months}>
              {[-1, 0, 1].map(count => {
                const each = addMonths(month, count);
                return (
                  <Month
                    key={each}
                    month={each}
                    top={topOf(each, origin, grid)}
                    grid={grid}
                    today={today}
                    isOpen={count === 0}
                    openWeek={isFolded ? week : undefined}
                    isLoaded={count === 0 && state !== 'loading'}
                    onDay={touchDay}
                  />
                );
              })}
            </Animated.View>
            {/* Hides the weeks above and below a folded one. */}
            <View style={styles.margin} />
          </View>
        </GestureDetector>
        <Animated.View style={[styles.below, {bottom: heightOf(1, grid)}, below]}>
          <View style={[styles.margin, styles.lowerMargin]} />
          {children}
        </Animated.View>
        <Animated.View style={[styles.toggle, below]}>
          <OpacityTouchable
            label={sentenceCase(getString('Filters.calendar.display.title'))}
            aria-expanded={!isFolded}
            hitSlop={2}
            onPress={onFold}
            style={styles.button}
          >
            <Icon name={isFolded ? 'chevronDown' : 'chevronUp'} size={18} color={Colors.darkNavBar} />
          </OpacityTouchable>
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pane: {flex: 1, overflow: 'hidden'},
  ground: {...StyleSheet.absoluteFill, backgroundColor: Colors.darkNavBar},
  margin: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: MARGIN / 2,
    backgroundColor: Colors.darkNavBar,
  },
  lowerMargin: {top: -MARGIN / 2},
  below: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.darkBackground},
  // Leaves the last day of a folded week free.
  toggle: {position: 'absolute', top: -12, right: MARGIN},
  button: {
    ...floating,
    width: TOGGLE,
    height: TOGGLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOGGLE / 2,
    backgroundColor: Colors.white,
  },
});
