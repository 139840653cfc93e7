import {StyleSheet, View} from 'react-native';
import {getString, type TranslationKey} from '#/app/i18n';
import {TextSmall} from '#/app/theme/typography';
import type {Grid} from './grid';

/** From Sunday on, as weeks are counted. */
const names: TranslationKey[] = [
  'Agenda.calendar.sunday',
  'Agenda.calendar.monday',
  'Agenda.calendar.tuesday',
  'Agenda.calendar.wednesday',
  'Agenda.calendar.thursday',
  'Agenda.calendar.friday',
  'Agenda.calendar.saturday',
];

/** The names of the days, above their columns. */
export const WeekDays = ({grid: {day, side, weekStart}}: {grid: Grid}) => (
  // Each day says its own name.
  <View aria-hidden style={[styles.row, {paddingHorizontal: side}]}>
    {[...names.slice(weekStart), ...names.slice(0, weekStart)].map(name => (
      <TextSmall
        key={name}
        font="medium"
        noResize
        numberOfLines={1}
        textAlign="center"
        moreStyle={{width: day}}
      >
        {getString(name).toLocaleUpperCase()}
      </TextSmall>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingTop: 4, paddingBottom: 6},
});
