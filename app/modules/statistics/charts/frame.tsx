import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextName} from '#/app/theme/typography';
import {Figure, type FigureProps} from '../Figure';

/** The least height of all charts, so that the page stays in place when the member leafs through them. */
export const CHART = 252;
const WIDEST = 800;

/** The width that a card leaves to its chart. */
export const useChartWidth = () => Math.min(useWindow().width - 4 * MARGIN, WIDEST);

/** A card: what is counted, and a picture of it. */
export const ChartCard = ({children, ...figure}: FigureProps & {children: ReactNode}) => (
  <View style={styles.card}>
    <Figure {...figure} />
    <View style={styles.chart}>{children}</View>
  </View>
);

export const ChartSpinner = () => <ActivitySpinner big />;

/** Stands over a chart that has nothing in it. */
export const NoData = () => (
  <View style={styles.nothing}>
    <View style={styles.sign}>
      <TextName numberOfLines={1} adjustsFontSizeToFit>
        {getString('Profile.stats.placeholder').toUpperCase()}
      </TextName>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: MARGIN,
    padding: MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.pictureVeil,
  },
  chart: {flexGrow: 1, minHeight: CHART, alignItems: 'center', justifyContent: 'center'},
  nothing: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  sign: {
    paddingHorizontal: MARGIN,
    paddingVertical: MARGIN / 2,
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkGrey,
  },
});
