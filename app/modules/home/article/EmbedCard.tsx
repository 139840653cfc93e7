import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ImageShowPoster} from '#/app/components/ui/picture';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel, TextName} from '#/app/theme/typography';

interface EmbedCardProps {
  id: number;
  title: string;
  Poster: typeof ImageShowPoster;
  /** What members think of it, 0 to 5. */
  rating?: number;
  date?: string;
  /** Each on a line of its own; empty ones are left out. */
  facts: string[];
  text?: string;
  numberOfLines?: number;
  /** Where a touch leads: "Visit the movie's page". */
  link: string;
  onPress: () => void;
  /** What can be done with it, below all else. */
  actions?: ReactNode;
}

const WIDTH = 80;

/** A show or a movie that an article speaks of. */
export const EmbedCard = ({id, title, Poster, facts, text, link, onPress, ...props}: EmbedCardProps) => (
  <View style={styles.card}>
    <OpacityTouchable
      label={`${title}, ${link}`}
      accessibilityRole="link"
      onPress={onPress}
      style={styles.page}
    >
      <View style={styles.head}>
        <Poster id={id} title={title} width={WIDTH} height={1.5 * WIDTH} style={styles.poster} />
        <View style={styles.facts}>
          <TextName numberOfLines={2}>{title}</TextName>
          <View style={styles.rating}>
            <Stars rating={props.rating ?? 0} />
            {!!props.date && <TextDetail>{props.date}</TextDetail>}
          </View>
          {facts.filter(Boolean).map(fact => (
            <TextDetail key={fact}>{fact}</TextDetail>
          ))}
          <TextLabel color={Colors.lightText} moreStyle={styles.link}>
            {link}
          </TextLabel>
        </View>
      </View>
      {!!text && <TextDetail numberOfLines={props.numberOfLines}>{text}</TextDetail>}
    </OpacityTouchable>
    {props.actions}
  </View>
);

/** The placeholder of a card, as high as most, so that the words below stay in place when it comes. */
export const EmbedPlaceholder = () => (
  <PulsingView style={[styles.card, styles.waiting]} aria-hidden>
    <View style={styles.head}>
      <View style={[styles.poster, styles.empty, {width: WIDTH, height: 1.5 * WIDTH}]} />
      <View style={styles.lines}>
        {['70%', '45%', '55%'].map(width => (
          <View key={width} style={[styles.line, styles.empty, {width: width as `${number}%`}]} />
        ))}
      </View>
    </View>
  </PulsingView>
);

const styles = StyleSheet.create({
  card: {
    marginVertical: 12,
    padding: 12,
    gap: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkGrey,
  },
  page: {gap: 12},
  head: {flexDirection: 'row', gap: MARGIN},
  poster: {borderRadius: Corners.small},
  facts: {flex: 1, gap: 3},
  rating: {flexDirection: 'row', alignItems: 'center', gap: 8},
  link: {marginTop: 'auto'},
  waiting: {height: 260},
  empty: {backgroundColor: Colors.empty},
  lines: {flex: 1, gap: MARGIN, paddingTop: 6},
  line: {height: 8, borderRadius: Corners.round},
});
