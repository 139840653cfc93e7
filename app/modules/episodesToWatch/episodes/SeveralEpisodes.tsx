/*
 * Draws a show's next episode as a full row, with its further episodes in a part that folds. Ticks
 * here are picks: they go to the store and change nothing else until the picked episodes are
 * marked together. Whether the part is open is also kept in the store, by show id, so it outlasts
 * the row when the list unmounts it. Each further episode selects its own record and draws a
 * smaller row.
 */
import {StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {AppStore, useSelector} from '#/app/store';
import type {PerShow, ShowLeft} from '#/app/store/slices/episodesToWatch';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import type {Episode} from '#/sdk/shows/types';
import {DateAndRating} from '../DateAndRating';
import {NotWanted, POSTER_WIDTH, ROW_PADDING, TEXT_GAP} from '../RowFrame';
import {EpisodeFrame, EpisodeName, EpisodeOptions, nameOf, useEpisode, useWaysOn} from './EpisodeFrame';

interface SeveralEpisodesProps {
  left: ShowLeft;
  perShow: PerShow;
  isFirst: boolean;
}

/** Up to three or five episodes of a show, to be picked and then marked together. */
export function SeveralEpisodes({left, perShow, isFirst}: SeveralEpisodesProps) {
  const {show, episodeIds} = left;
  const episode = useEpisode(episodeIds[0]);
  // The first id has the full row. With ids 5, 6, 7, 8 and three per show, this gives 6 and 7.
  const further = episodeIds.slice(1, perShow);
  // The list's first show lies open, the others are folded, until the member wants it otherwise.
  const isOpen = useSelector(({episodesToWatch}) => episodesToWatch.unfolded[show.id] ?? isFirst);
  // Colours the fold line, so that picks inside a folded part still leave a trace. The selector
  // yields a boolean, so a pick in another show doesn't render this row again.
  const hidesPicked = useSelector(
    ({episodesToWatch}) => !isOpen && further.some(id => episodesToWatch.picked.includes(id)),
  );
  // Stands after the hooks, which have to run in the same order on each render. Without the first
  // episode's record the further ones aren't drawn either.
  if (!episode) return null;
  const color = hidesPicked ? Colors.navBar : Colors.greyText;
  return (
    <View style={!isFirst && styles.apart}>
      <EpisodeFrame
        left={left}
        episode={episode}
        tick={<Pick episode={episode} isWatched={left.status !== 'toWatch'} />}
      />
      {further.length > 0 && (
        <OpacityTouchable
          label={`${getString('Search.filters.list.more')}: ${show.title}`}
          aria-expanded={isOpen}
          hitSlop={{top: 8, bottom: 8}}
          onPress={() =>
            AppStore.dispatch({
              type: 'SHOW_TO_WATCH_UNFOLDED',
              payload: {showId: show.id, isUnfolded: !isOpen},
            })
          }
          style={styles.fold}
        >
          <View style={[styles.line, hidesPicked && styles.pickedLine]} />
          <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={14} color={color} />
          <View style={[styles.line, hidesPicked && styles.pickedLine]} />
        </OpacityTouchable>
      )}
      {isOpen && further.map(id => <FurtherEpisode key={id} episodeId={id} />)}
    </View>
  );
}

/**
 * A watched episode is shown ticked whether or not it is picked, and its box is no toggle. An
 * episode that the member has hidden gets no box, so it can't be picked here.
 */
function Pick({episode: {id, code, show, user}, isWatched = false}: {episode: Episode; isWatched?: boolean}) {
  const isPicked = useSelector(({episodesToWatch}) => episodesToWatch.picked.includes(id));
  if (user?.hidden) return <NotWanted />;
  return (
    <WatchedCheckBox
      label={`${show.title} ${code}`}
      of={id}
      isToggle={!isWatched}
      isChecked={isPicked || isWatched}
      onPress={() => AppStore.dispatch({type: 'EPISODE_TO_WATCH_PICKED', payload: {episodeId: id}})}
    />
  );
}

/**
 * Split from FurtherRow because useWaysOn needs a record, and a hook can't be skipped while that
 * is missing.
 */
function FurtherEpisode({episodeId}: {episodeId: number}) {
  const episode = useEpisode(episodeId);
  return episode && <FurtherRow episode={episode} />;
}

/**
 * Its Pick gets no `isWatched`, since the show's status speaks of the first row alone.
 */
function FurtherRow({episode}: {episode: Episode}) {
  const {isNew, toEpisode, toShow} = useWaysOn(episode);
  return (
    <AnimatedEntryView entering={FadeIn.duration(200)} style={[styles.further, isNew && styles.new]}>
      <View style={styles.furtherOptions}>
        <EpisodeOptions episode={episode} toShow={toShow} />
      </View>
      <OpacityTouchable label={nameOf(episode)} onPress={toEpisode} style={styles.furtherTexts}>
        <EpisodeName episode={episode} />
        <DateAndRating date={episode.date} mean={episode.note?.mean} />
      </OpacityTouchable>
      <Pick episode={episode} />
    </AnimatedEntryView>
  );
}

/**
 * The fold is 28 high and its hit slop adds 8 above and 8 below, which makes 44 to touch. Its
 * negative margin draws it up into the padding of the row above.
 */
const styles = StyleSheet.create({
  apart: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line},
  // Near its own show, not the next one.
  fold: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 28,
    marginTop: -ROW_PADDING,
    marginHorizontal: 3 * MARGIN,
  },
  line: {flex: 1, height: 1, backgroundColor: Colors.darkGrey},
  pickedLine: {backgroundColor: Colors.navBar},
  further: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: MARGIN, paddingVertical: 6},
  // Its texts stand under those of the row that they belong to.
  furtherOptions: {width: POSTER_WIDTH + TEXT_GAP, paddingRight: TEXT_GAP},
  furtherTexts: {flex: 1, gap: 3, marginRight: TEXT_GAP},
  new: {backgroundColor: Colors.new},
});
