import {StyleSheet, View} from 'react-native';
import {plural, readableNumber, timeTv, timeTvSplit} from '#/app/services/format';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail, TextTitle, textRoles, useLinesHeight} from '#/app/theme/typography';

export interface FigureProps {
  /** "Episodes". */
  title: string;
  count?: number;
  /** "seen". */
  subtitle?: string;
  /** Over the time. */
  caption?: string;
  minutes?: number;
}

const countOf = (count?: number) => readableNumber(Math.max(0, Math.trunc(Number(count ?? 0))));

/** A figure in one line, for screen readers. */
export const figureInWords = ({title, count, subtitle, caption, minutes}: FigureProps) =>
  `${countOf(count)} ${title} ${subtitle}. ${caption}: ${timeTv(minutes) || 0}`;

/** How many of something, and how long that takes in months, days and hours. */
export function Figure({title, count, subtitle, caption, minutes}: FigureProps) {
  const line = useLinesHeight([textRoles.detail]);
  const time = timeTvSplit(Math.max(0, Number(minutes ?? 0)));
  return (
    // As high without a subtitle, so that what follows stays in place.
    <View style={[styles.row, {minHeight: useLinesHeight(lines)}]}>
      <View accessible style={styles.count}>
        <TextDetail numberOfLines={1}>{title}</TextDetail>
        <TextTitle numberOfLines={1} adjustsFontSizeToFit>
          {countOf(count)}
        </TextTitle>
        <TextDetail numberOfLines={1}>{subtitle}</TextDetail>
      </View>
      {caption && (
        <View accessible style={[styles.time, {flexBasis: PARTS * line}]}>
          <TextDetail>{caption}</TextDetail>
          <View style={styles.parts}>
            {(['month', 'day', 'hour'] as const).map(unit => (
              <View key={unit}>
                <TextTitle>{time[unit]}</TextTitle>
                <TextDetail>{plural(`Date.${unit}`, Number(time[unit]))}</TextDetail>
              </View>
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

/** The least width of the time, in heights of a line. */
const PARTS = 10;

const lines = [textRoles.detail, textRoles.title, textRoles.detail];

const styles = StyleSheet.create({
  // Large type puts the time below the count.
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: MARGIN},
  count: {minWidth: '28%'},
  time: {flexGrow: 1, flexShrink: 1, maxWidth: '100%'},
  parts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    maxWidth: 240,
  },
});
