/*
 * Tells a member how many episodes or movies they watch a month, what that makes by day or week,
 * and on which date nothing will be left. The figures come from `paceOf`, and where it gives none,
 * `NoData` stands in for the whole text. Otherwise three phrases alternate with three boxes, the
 * last of which holds the date.
 */
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {counted, plural, readableDecimal} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading, TextName} from '#/app/theme/typography';
import {paceOf} from '../figures';
import {NoData} from './frame';

interface PaceProps {
  kind: 'episode' | 'movie';
  left?: number;
  monthly?: number;
}

/** When the member will have watched everything. */
export function Pace({kind, left = 0, monthly = 0}: PaceProps) {
  // Fractions are dropped first, so 0.9 left counts as 0 and shows no date.
  const found = paceOf(kind, Math.trunc(left), Math.trunc(monthly));
  if (!found) return <NoData />;
  const type = `Feed.${kind}.type` as const;
  // A whole pace loses its decimal: 30 episodes a month give 1, which reads "1" and not "1.0" or
  // "1,0".
  const pace = readableDecimal(found.pace).replace(/[.,]0$/, '');
  const byMonth = getString('Profile.stats.chart.perMonth');
  // The unit has to match the divisor in `paceOf`, which is days for episodes and weeks for
  // movies.
  const byPart = getString(kind === 'episode' ? 'Profile.stats.chart.perDay' : 'Profile.stats.chart.perWeek');
  return (
    <View accessible style={styles.lines}>
      <Words text={getString('Profile.stats.chart.info.text1')} />
      <Box text={`${counted(type, Math.trunc(monthly))} ${byMonth}`} />
      <Words text={getString('Profile.stats.chart.info.text2')} />
      <Box text={`${pace} ${plural(type, found.pace)} ${byPart}`} />
      <Words text={getString('Profile.stats.chart.info.text3')} />
      <View style={[styles.box, styles.end]}>
        <TextHeading font="semibold" textAlign="center">
          {found.end.format('LL')}
        </TextHeading>
      </View>
    </View>
  );
}

const Words = ({text}: {text: string}) => (
  <TextBody color={Colors.greyText} textAlign="center">
    {text}
  </TextBody>
);

const Box = ({text}: {text: string}) => (
  <View style={styles.box}>
    <TextName textAlign="center" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.5}>
      {text}
    </TextName>
  </View>
);

const styles = StyleSheet.create({
  lines: {gap: MARGIN / 2, width: '100%', maxWidth: 280},
  box: {
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.outline,
    borderRadius: Corners.medium,
  },
  end: {borderColor: Colors.darkNavBar, backgroundColor: Colors.darkNavBar},
});
