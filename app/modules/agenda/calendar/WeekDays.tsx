import {StyleSheet, View} from 'react-native';
import {getString, type TranslationKey} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {TextLabel} from '#/app/theme/typography';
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
      <TextLabel key={name} noResize numberOfLines={1} textAlign="center" moreStyle={{width: day}}>
        {getString(name).toLocaleUpperCase()}
      </TextLabel>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingBottom: 5, backgroundColor: Colors.darkBackground},
});
