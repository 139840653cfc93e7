/*
 * Shows a home row of shows or trailers, with the block's endpoint choosing the list in the store.
 * Titles are first turned into cards, trailers becoming the card of their show, and then drawn in
 * a line. With no cards there are placeholders until the row has loaded, and nothing at all
 * afterwards. Recommendations differ from the other rows: they stand still, fill just the grid's
 * columns and have buttons to get more. The ids of the cards are also reported to the service,
 * once for each list.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {usePosterGrid} from '#/app/components/ui/poster';
import {PulsingView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {type RootState, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {NO_RECORDS} from '#/sdk/core/records';
import * as home from '#/sdk/home/selectors';
import type {HomeBlock} from '#/sdk/home/types';
import type {Show, Video} from '#/sdk/shows/types';
import {RecommendationButton, useRecommendation} from '../recommendations/RecommendationButton';
import {useIsLoaded} from './blocks';
import {CardLine, styles as line} from './CardLine';
import type {BlockProps} from './HomeBlock';
import {SectionTitle} from './SectionTitle';
import {FOLLOW_BUTTON, ShowCard} from './ShowCard';

const MOST_SHOWN = 10;

/**
 * An endpoint without a case of its own, such as 'top', reads the last top. The platform list may
 * be missing from the store; NO_RECORDS is one shared constant, so the selector then returns the
 * same value each time.
 */
function getTitles(state: RootState, {endpoint, config}: HomeBlock): readonly (Show | Video)[] {
  switch (endpoint) {
    case 'reco':
      return home.getHomeRecommendation(state);
    case 'trailers':
      return home.getHomeTrailers(state);
    case 'popular':
      return home.getHomePopular(state);
    case 'popular_platform':
      return home.getHomePopularPlatform(state, {platformId: config?.platform_id ?? 0}) ?? NO_RECORDS;
    default:
      return home.getHomeLastTop(state);
  }
}

/** A trailer is shown by the poster of its show. */
function cardOf(title: Show | Video): {show: Show; trailer?: Video}[] {
  // Having a slug is what tells a video from a show here. A trailer without a show has no poster
  // to stand on, so it gives an empty array and flatMap drops it.
  if (!('slug' in title)) return [{show: title}];
  return title.show ? [{show: title.show, trailer: title}] : [];
}

/** Shows to swipe through, each to be followed at a touch. Those at the top stand on a podium. */
export function ShowsBlock({block, place, rowKey}: BlockProps) {
  const {endpoint, title} = block;
  // The flatMap stays outside the selector because it builds a new array at each call, which would
  // look like a change in the store.
  const cards = useSelector(state => getTitles(state, block)).flatMap(cardOf);
  const isLoaded = useIsLoaded(rowKey);
  // The ids are joined into one string so that the effect compares them by value; a new array with
  // the same ids doesn't run it again. All cards count, also those cut off below.
  useReach(cards.map(({show}) => show.id).join(','));
  const openRecommendation = useRecommendation();
  const {columns, width: widest} = usePosterGrid();
  const isReco = endpoint === 'reco';
  // Somewhat narrower than a third of the window, so that the next one shows.
  const width = Math.round(isReco ? widest : widest - MARGIN / 2);
  // Cards already in the store are shown even if the row hasn't finished loading. This return must
  // stay below the hooks above.
  if (cards.length === 0 && isLoaded) return null;
  return (
    <View style={styles.block}>
      <SectionTitle title={title} index={place} onMore={isReco ? openRecommendation : undefined} />
      {cards.length === 0 ? (
        <Placeholders width={width} hasButtons={endpoint !== 'trailers'} />
      ) : (
        <CardLine
          data={cards.slice(0, isReco ? columns : MOST_SHOWN)}
          width={width}
          isStill={isReco}
          renderItem={(card, index) => (
            <ShowCard
              key={card.trailer?.id ?? card.show.id}
              {...card}
              width={width}
              rank={endpoint === 'top' ? index + 1 : undefined}
            />
          )}
        />
      )}
      {isReco && (
        <View style={styles.button}>
          <RecommendationButton title={getString('Recommendation.more.button')} />
        </View>
      )}
    </View>
  );
}

/** The lists that the service knows to be on show. A row that leaves the window and comes back isn't told again. */
const told = new Set<string>();

/**
 * An empty string means that there are no cards yet, and nothing is sent. The list is marked as
 * told before the call goes out, so it isn't sent again whatever comes of it. Order matters:
 * "7,12" and "12,7" count as two lists.
 */
function useReach(ids: string) {
  useEffect(() => {
    if (!ids || told.has(ids)) return;
    told.add(ids);
    void handle('shows').doAddShowReach({id: ids, source: 'home', source_id: ids});
  }, [ids]);
}

/** As high as the cards, so that nothing moves when they come. */
const Placeholders = ({width, hasButtons}: {width: number; hasButtons: boolean}) => (
  <PulsingView style={[line.line, line.cards]} aria-hidden>
    {[0, 1, 2, 3].map(index => (
      <View key={index} style={hasButtons && {marginBottom: FOLLOW_BUTTON}}>
        <View style={[styles.poster, {width, height: 1.5 * width}]} />
      </View>
    ))}
  </PulsingView>
);

const styles = StyleSheet.create({
  block: {marginBottom: MARGIN},
  poster: {borderRadius: Corners.medium, backgroundColor: Colors.empty},
  button: {margin: MARGIN, marginBottom: 0},
});
