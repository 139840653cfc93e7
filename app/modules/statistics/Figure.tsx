import {StyleSheet, View} from 'react-native';
import {formatString, getString} from '#/app/i18n';
import {plural, readableNumber, timeTvSplit} from '#/app/services/format';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail, TextTitle, textRoles, useLinesHeight} from '#/app/theme/typography';

export interface FigureProps {
  title: string;
  count?: number | string;
  /** Under it: "seen". */
  subtitle?: string;
  /** How long that takes. */
  time?: {of: 'episodes' | 'movies'; is: 'spent' | 'remaining'; minutes?: number};
}

/** A number of the statistics, and the time that stands for it in months, days and hours. */
export const Figure = ({title, count, subtitle, time}: FigureProps) => (
  // As high without a subtitle, so that what follows stays in place.
  <View style={[styles.row, {minHeight: useLinesHeight(lines)}]}>
    <View accessible style={styles.count}>
      <TextDetail numberOfLines={1}>{title}</TextDetail>
      <TextTitle numberOfLines={1}>{readableNumber(Math.max(0, Math.trunc(Number(count ?? 0))))}</TextTitle>
      {subtitle && <TextDetail numberOfLines={1}>{subtitle}</TextDetail>}
    </View>
    {time && (
      <View accessible style={styles.time}>
        <TextDetail numberOfLines={1} adjustsFontSizeToFit>
          {formatString(
            time.of === 'episodes' ? 'Profile.stat.timeOnTv' : 'Profile.stat.timeOnMovies',
            getString(time.is === 'spent' ? 'Profile.stats.time.spent' : 'Profile.stats.time.remaining'),
          )}
        </TextDetail>
        <View style={styles.parts}>
          {Object.entries(timeTvSplit(time.minutes)).map(([part, figure]) => (
            <View key={part}>
              <TextTitle>{figure}</TextTitle>
              <TextDetail>{plural(`Date.${part as 'month' | 'day' | 'hour'}`, Number(figure))}</TextDetail>
            </View>
          ))}
        </View>
      </View>
    )}
  </View>
);

const lines = [textRoles.detail, textRoles.title, textRoles.detail];

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: MARGIN},
  count: {flex: 2},
  time: {flex: 3},
  parts: {flexDirection: 'row', justifyContent: 'space-between', maxWidth: 240},
});
