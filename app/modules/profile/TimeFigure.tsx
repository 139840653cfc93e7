import {StyleSheet, View} from 'react-native';
import {plural, readableNumber, timeTvSplit} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextTitle} from '#/app/theme/typography';

interface TimeFigureProps {
  /** "Episodes". */
  title: string;
  count?: number;
  /** "seen". */
  subtitle?: string;
  /** Over the time. */
  caption?: string;
  minutes?: number;
}

/** How many of something, and how long that takes in months, days and hours. */
export function TimeFigure({title, count, subtitle, caption, minutes}: TimeFigureProps) {
  const time = timeTvSplit(Math.max(0, Number(minutes ?? 0)));
  return (
    <View style={styles.card}>
      <View style={styles.count}>
        <TextDetail numberOfLines={1}>{title}</TextDetail>
        <TextTitle numberOfLines={1} adjustsFontSizeToFit>
          {readableNumber(Math.max(0, Number(count ?? 0)))}
        </TextTitle>
        <TextDetail numberOfLines={1}>{subtitle}</TextDetail>
      </View>
      {caption && (
        <View style={styles.time}>
          <TextDetail numberOfLines={1}>{caption}</TextDetail>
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

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: MARGIN,
    padding: MARGIN,
    borderRadius: Corners.medium,
    backgroundColor: Colors.empty,
  },
  count: {flex: 2},
  time: {
    flex: 3,
    paddingLeft: MARGIN,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  parts: {flexDirection: 'row', justifyContent: 'space-between'},
});
