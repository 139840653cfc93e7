import {StyleSheet, View} from 'react-native';
import {Stars} from '#/app/components/ui/stars';
import {getCurrentLang} from '#/app/i18n';
import {fullDate, mediumDate, readableDecimal} from '#/app/services/format';
import {TextDetail, TextSmall} from '#/app/theme/typography';

/** When a title came out. In most languages it is short, since the months' names leave no room for the stars. */
export const dateOf = (date?: string) =>
  ['fr', 'en'].includes(getCurrentLang()) ? fullDate(date) : mediumDate(date);

/** When a title came out, and what members think of it. */
export const DateAndRating = ({date, mean}: {date?: string; mean?: number | null}) => (
  <View style={styles.line}>
    <TextDetail numberOfLines={1}>{dateOf(date)}</TextDetail>
    <View style={styles.rating}>
      <Stars rating={mean ?? 0} size={10} />
      <TextSmall>{`(${readableDecimal(mean)})`}</TextSmall>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Larger letters need a second line.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
  },
  rating: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
