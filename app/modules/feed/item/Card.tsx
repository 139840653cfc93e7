import {decodeHTML} from 'entities/decode';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail} from '#/app/theme/typography';

/**
 * The width of an event's card. In a wide window two stand side by side, but for the one that has a page of its own.
 */
export function useCardWidth(isSingle: boolean): number {
  const {width, isWide} = useWindow();
  const column = isSingle ? Math.min(width, readableColumn.maxWidth) : (width - MARGIN) / 2;
  return (isWide ? column : width) - 2 * MARGIN;
}

/** The size of a card's banner, as high as it is on a phone, in proportion. */
export const useBannerSize = (isSingle: boolean) => {
  const width = useCardWidth(isSingle);
  return {width, height: Math.round(width * 0.47)};
};

interface CardProps {
  /** What it is called. */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** The card of what an event is about. All of it opens that. */
export const Card = ({label, onPress, children}: CardProps) => (
  <OpacityTouchable label={label} onPress={onPress} style={cardStyle}>
    {children}
  </OpacityTouchable>
);

/** When a title came out, and what members think of it. */
export const DateAndRating = ({date, rating = 0}: {date: string; rating?: number}) => (
  <View style={styles.row}>
    {date !== '' && <TextDetail>{date}</TextDetail>}
    <Stars rating={rating} />
  </View>
);

/** The beginning of a description, as plain text. It ends with a whole word. */
export function excerptOf(text = '', most = 150): string {
  const plain = decodeHTML(text).trim();
  return plain.length > most ? `${plain.slice(0, most).replace(/[\s,;:–-]+\S*$/, '')}…` : plain;
}

const styles = StyleSheet.create({
  card: {
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkBackground,
    overflow: 'hidden',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
export const cardStyle = styles.card;
