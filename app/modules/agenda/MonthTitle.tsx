/*
 * Reads the month from the store and writes the turned one back, so the calendar, which reads the
 * same value, moves with it. It holds no state of its own.
 */
import {StyleSheet, View} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {AppStore, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';
import {addMonths, monthName, monthOf, today} from './days';

/** The calendar's month, between arrows to the months beside it. */
export function MonthTitle() {
  // Until a month is stored, the current one counts.
  const month = useSelector(({agenda}) => agenda.month) ?? monthOf(today());
  // Counts from the month that is drawn: one back from "2027-01" gives "2026-12".
  const turn = (count: number) =>
    AppStore.dispatch({type: 'AGENDA_MONTH_TURNED', payload: {month: addMonths(month, count)}});
  // The label names the month the arrow leads to, not the direction. With 10 points of slop on
  // each side, the 24 point circle takes touches over 44.
  const arrow = (count: 1 | -1) => (
    <OpacityTouchable
      label={monthName(addMonths(month, count))}
      hitSlop={10}
      onPress={() => {
        HapticsHelper.runHapticImpact();
        void turn(count);
      }}
      style={styles.arrow}
    >
      <Icon name={count > 0 ? 'chevronRight' : 'chevronLeft'} size={14} color={Colors.darkNavBar} />
    </OpacityTouchable>
  );
  return (
    <View style={styles.title}>
      {arrow(-1)}
      <TextHeading role="heading" noResize numberOfLines={1}>
        {monthName(month)}
      </TextHeading>
      {arrow(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', gap: 10},
  arrow: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
});
