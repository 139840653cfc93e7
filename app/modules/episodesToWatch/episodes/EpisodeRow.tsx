/*
 * Draws each show of the list as a row, in one of two ways that `perShow` in the store decides.
 * With one episode per show, a tick marks it at once and the next one takes its place; with
 * several, ticks only gather ids in `picked`, and further episodes unfold below the first. Both
 * ways go through `ShowFrame`, which holds the poster, texts, links and sheets. Records, picks and
 * folds live in the store and change by dispatch, while the components keep only passing state,
 * such as an open sheet or the last episode visited.
 */
import {type ReactNode, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {Avatars} from '#/app/components/ui/avatars';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {ProgressBar} from '#/app/components/ui/progressBar';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {readableDuration} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import type {PerShow, ShowLeft} from '#/app/store/slices/episodesToWatch';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextRegular, TextSemiBold} from '#/app/theme/typography';
import {getSelector} from '#/sdk';
import type {Episode, EpisodeShow} from '#/sdk/shows/types';
import {EpisodeOptionsSheet} from '../../shows/EpisodeOptionsSheet';
import {tickEpisode} from '../../shows/marking';
import {PlatformLinks, PlatformLinksSheet} from '../../shows/PlatformLinks';
import {DateAndNote} from '../DateAndNote';
import {
  OptionsButton,
  POSTER_HEIGHT,
  POSTER_WIDTH,
  PosterButton,
  RowFrame,
  TEXT_GAP,
  useNameLines,
  useRowHeight,
} from '../RowFrame';
import {announceWatched} from '../WatchedBox';

/** A show and what comes next of it. It looks up its own records, so that a tick draws this row anew and no other. */
export function ShowRow({showId}: {showId: number}) {
  // The list holds ids only, so a show may have left the store while its row is still asked for.
  // The row then draws nothing.
  const left = useSelector(({episodesToWatch}) => episodesToWatch.shows[showId]);
  const perShow = useSelector(({episodesToWatch}) => episodesToWatch.perShow);
  if (!left) return null;
  // These are two component types, so a change of `perShow` mounts the row afresh and drops its
  // local state.
  return perShow === 1 ? <NextEpisode left={left} /> : <SeveralEpisodes left={left} perShow={perShow} />;
}

/**
 * The default covers an empty list of ids: the hook must run on every render, even when there is
 * no episode to look up.
 */
const useEpisode = (episodeId = -1) =>
  useSelector(state => getSelector('shows', 'getEpisode')(state, {episodeId}));

/** One tick, and the next episode takes the row. */
function NextEpisode({left}: {left: ShowLeft}) {
  const episode = useEpisode(left.episodeIds[0]);
  // Only this kind of row gets a height. `SeveralEpisodes` passes none to `ShowFrame`.
  const height = useRowHeight();
  if (!episode) return null;
  // Works on the episode that was ticked, not on the one in the row: by the time the service
  // answers, the next episode may already stand there. The result goes back to the check box.
  async function watch(watched: Episode) {
    // Announced before the request, so that the box need not wait for the service. The title of
    // the show must come after the spread to replace that of the episode; the box then reads like
    // "The Tidewater Ledger S02E05".
    const takeBack = announceWatched({...watched, type: 'episode', title: left.show.title});
    const isMarked = await tickEpisode(watched, left.show.remaining ?? 0);
    // Withdraws the announcement only if no newer one has followed, which `announceWatched` checks
    // by itself.
    if (!isMarked) takeBack();
    return isMarked;
  }
  return (
    <ShowFrame
      height={height}
      show={left.show}
      episode={episode}
      tick={
        <WatchedCheckBox
          label={`${getString('Episode.watched.action')}: ${left.show.title} ${episode.code}`}
          of={episode.id}
          isChecked={left.isWatched}
          onPress={() => watch(episode)}
        />
      }
    />
  );
}

/**
 * `SeveralEpisodes` reads `folds` as the shows that depart from their default. The first show is
 * open (true !== false) until it is in `folds` (true !== true); any other is folded (false !==
 * false) until it is in there (false !== true).
 */
const toggleFold = (showId: number) =>
  void AppStore.dispatch({type: 'SHOW_TO_WATCH_FOLDED', payload: {showId}});

/** Up to three or five episodes of a show, to be picked and then marked together. */
function SeveralEpisodes({left, perShow}: {left: ShowLeft; perShow: PerShow}) {
  const {show, episodeIds} = left;
  const episode = useEpisode(episodeIds[0]);
  // The store may hold more ids than are shown. With `perShow` at 3, this takes the ids at 1 and
  // 2, which makes three episodes together with the first.
  const further = episodeIds.slice(1, perShow);
  // The list's first show lies open, the others are folded, until the member wants it otherwise.
  const isOpen = useSelector(
    ({episodesToWatch: {showIds, folds}}) => (showIds?.[0] === show.id) !== folds.includes(show.id),
  );
  // Picks in a folded part would go unnoticed, so the fold line takes another colour for them. The
  // first episode doesn't count, as it is in view either way. The selector gives a boolean, so
  // picks elsewhere don't draw this show again.
  const hidesPicked = useSelector(
    ({episodesToWatch}) => !isOpen && further.some(id => episodesToWatch.picked.includes(id)),
  );
  // Must stay below the hooks, whose number may not change between renders.
  if (!episode) return null;
  const color = hidesPicked ? Colors.navBar : Colors.greyText;
  return (
    <View>
      <ShowFrame show={show} episode={episode} tick={<Pick episode={episode} isWatched={left.isWatched} />} />
      {further.length > 0 && (
        <OpacityTouchable
          label={getString(isOpen ? 'Modal.episode.rating.option2' : 'Search.filters.list.more')}
          aria-expanded={isOpen}
          hitSlop={{top: 8, bottom: 8}}
          onPress={() => toggleFold(show.id)}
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
 * A hidden episode gets an icon in place of the check box and so can't be picked. For the others,
 * a press only changes the pick in the store; nothing is sent to the service from here.
 * `isWatched` is passed for the first episode alone, and further ones show just their pick.
 */
function Pick({episode: {id, code, show, user}, isWatched = false}: {episode: Episode; isWatched?: boolean}) {
  const isPicked = useSelector(({episodesToWatch}) => episodesToWatch.picked.includes(id));
  if (user?.hidden) {
    return (
      <View style={styles.hidden}>
        <Icon name="eyeOff" size={20} color={Colors.greyText} />
      </View>
    );
  }
  return (
    <WatchedCheckBox
      label={`${show.title} ${code}`}
      of={id}
      isToggle
      isChecked={isPicked || isWatched}
      onPress={() => AppStore.dispatch({type: 'EPISODE_TO_WATCH_PICKED', payload: {episodeId: id}})}
    />
  );
}

/** Where a row leads. An episode is new until the member has gone there. */
function useWaysOn({id, title, youtube_id, is_new, show}: Episode) {
  const push = usePush();
  // Holds the id that was visited, not a flag. If 7 was visited and a tick brings 8 into the same
  // row, 8 still shows as new.
  const [known, setKnown] = useState<number>();
  return {
    isNew: is_new && known !== id,
    toEpisode() {
      setKnown(id);
      // Opens the page with autoplay only if the episode has a video.
      push('EpisodePagePage', {id, title, autoplay: Boolean(youtube_id)});
    },
    toShow() {
      setKnown(id);
      push('ShowPagePage', {showId: show.id, title: show.title});
    },
  };
}

/**
 * Stands apart from `FurtherRow` because that one's hooks need an episode. Returning early between
 * hooks would break their order once the record arrives or goes.
 */
function FurtherEpisode({episodeId}: {episodeId: number}) {
  const episode = useEpisode(episodeId);
  return episode && <FurtherRow episode={episode} />;
}

function FurtherRow({episode}: {episode: Episode}) {
  const {isNew, toEpisode, toShow} = useWaysOn(episode);
  // A plain flag is enough here: the rows are keyed by episode id, so another episode means
  // another row with its sheet closed.
  const [showsOptions, setShowsOptions] = useState(false);
  return (
    <AnimatedEntryView entering={FadeIn.duration(200)} style={[styles.further, isNew && styles.new]}>
      <View style={styles.furtherOptions}>
        <OptionsButton onPress={() => setShowsOptions(true)}>
          {episode.user?.downloaded && <Icon name="download" size={18} color={Colors.greyText} />}
        </OptionsButton>
      </View>
      <OpacityTouchable label={nameOf(episode)} onPress={toEpisode} style={styles.furtherTexts}>
        <EpisodeLines episode={episode} />
      </OpacityTouchable>
      <Pick episode={episode} />
      <Options
        episode={episode}
        isOpen={showsOptions}
        toShow={toShow}
        onClose={() => setShowsOptions(false)}
      />
    </AnimatedEntryView>
  );
}

/**
 * `tick` comes from outside because it is what differs between the two kinds of row: a box that
 * marks at once, or a `Pick`.
 */
interface ShowFrameProps {
  height?: number;
  show: EpisodeShow;
  episode: Episode;
  tick: ReactNode;
}

function ShowFrame({show, episode, tick, height}: ShowFrameProps) {
  const {isNew, toEpisode, toShow} = useWaysOn(episode);
  const lines = useNameLines();
  // One state for both sheets, so opening one closes the other and they can't be open together.
  const [sheet, setSheet] = useState<'options' | 'platforms'>();
  // With platform links, the poster opens their sheet and is labelled for it; with none, it leads
  // to the page of the show. `youtube_id` affects only whether the poster looks playable, not
  // where it leads.
  const {platform_links = [], watched_by = [], subtitles = [], youtube_id, user} = episode;
  const close = () => setSheet(undefined);
  return (
    <RowFrame
      label={`${show.title}, ${nameOf(episode)}`}
      onPress={toEpisode}
      isNew={isNew}
      height={height}
      poster={
        <PosterButton
          label={platform_links.length > 0 ? getString('Episode.svod.title') : show.title}
          isPlayable={platform_links.length > 0 || Boolean(youtube_id)}
          onPress={platform_links.length > 0 ? () => setSheet('platforms') : toShow}
        >
          <ShowPoster show={show} />
        </PosterButton>
      }
      tick={tick}
      bottom={
        <>
          <PlatformLinks links={platform_links} hasFriends={watched_by.length > 0} />
          <Avatars friends={watched_by} />
          <OptionsButton onPress={() => setSheet('options')}>
            {subtitles.length > 0 && <Icon name="subtitles" size={18} color={Colors.greyText} />}
            {user?.downloaded && <Icon name="download" size={18} color={Colors.greyText} />}
          </OptionsButton>
          <Options episode={episode} isOpen={sheet === 'options'} toShow={toShow} onClose={close} />
          <PlatformLinksSheet isOpen={sheet === 'platforms'} links={platform_links} onClose={close} />
        </>
      }
    >
      <OpacityTouchable label={show.title} onPress={toShow}>
        <TextSemiBold fontSize={16} lineHeight={20} color={Colors.lightText} numberOfLines={lines}>
          {show.title}
        </TextSemiBold>
      </OpacityTouchable>
      <Arriving what={episode.id}>
        <EpisodeLines episode={episode} />
      </Arriving>
      <Progress show={show} />
    </RowFrame>
  );
}

/** Whatever takes the place of something else comes in with a small movement. */
function Arriving({what, children}: {what: number; children: ReactNode}) {
  // Starts at its end value, so a row that appears for the first time doesn't move.
  const arrived = useSharedValue(1);
  const last = useRef(what);
  // A layout effect runs before the new texts are painted. A plain effect could let them flash at
  // full strength before they fade in.
  useLayoutEffect(() => {
    if (last.current === what) return;
    // Remembered before the option is looked up, so that a change without movement counts as seen,
    // too.
    last.current = what;
    // Read from the store at the moment of the change instead of through a hook, so the row isn't
    // drawn again when the option is switched. When it is set, the texts change without movement.
    if (AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS) return;
    arrived.set(0);
    arrived.set(withTiming(1, {duration: 250}));
  }, [what, arrived]);
  // At 0 the texts have an opacity of 0.3 and stand 12 to the right; halfway they have 0.65 and
  // stand 6 to the right; at 1 they are fully visible and in place.
  const arriving = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.7 * arrived.get(),
    transform: [{translateX: 12 * (1 - arrived.get())}],
  }));
  return <Animated.View style={[styles.lines, arriving]}>{children}</Animated.View>;
}

const ShowPoster = ({show: {id, title, poster}}: {show: EpisodeShow}) => (
  <ThumborImage
    source={poster}
    width={POSTER_WIDTH}
    height={POSTER_HEIGHT}
    fallback={<ImageShowPoster id={id} title={title} width={POSTER_WIDTH} height={POSTER_HEIGHT} />}
  />
);

/**
 * Shared by the first row and the further ones. It returns a fragment, so the gap between name and
 * date comes from the parent's style, which is 3 in both places.
 */
function EpisodeLines({episode}: {episode: Episode}) {
  return (
    <>
      <View style={styles.name}>
        {episode.special !== 0 && <Icon name="sparkles" size={14} color={Colors.orange} />}
        <EpisodeName episode={episode} />
      </View>
      <DateAndNote date={episode.date} mean={episode.note?.mean} />
    </>
  );
}

/**
 * Gives "S02E06 - " and the title, for the labels and for the visible text alike.
 */
const nameOf = ({code, title}: Episode) => `${code} - ${title}`;

function EpisodeName({episode}: {episode: Episode}) {
  const lines = useNameLines();
  // The number stands before the code, as in "#14 - S02E06 - …", if the member's option is on. A
  // `global` of 0 leaves it out. The labels don't contain it, since they use `nameOf` alone.
  const withNumber = useSelector(
    ({filters}) => filters.profile.FILTER_PROFILE_EPISODE_GLOBAL && episode.global !== 0,
  );
  return (
    <TextRegular fontSize={14} lineHeight={18} numberOfLines={lines} moreStyle={styles.title}>
      {withNumber && `#${episode.global} - `}
      {nameOf(episode)}
    </TextRegular>
  );
}

/**
 * The time is left out when it is 0 or absent. Without the `!!`, a 0 would be rendered outside a
 * text component, which React Native refuses.
 */
function Progress({show: {remaining = 0, progress = 0, minutes_remaining}}: {show: EpisodeShow}) {
  return (
    <View style={styles.progress}>
      <ProgressBar
        progress={progress}
        label={`${remaining} ${getString('EpisodesList.remaining.ep.to.watch')}`}
        style={styles.bar}
      />
      {!!minutes_remaining && (
        <TextRegular fontSize={11} lineHeight={14} color={Colors.greyText} moreStyle={styles.left}>
          {`${readableDuration(minutes_remaining, 'minutes', true)} (${remaining}\u00a0${getString('EpisodesList.remaining.ep')})`}
        </TextRegular>
      )}
    </View>
  );
}

interface OptionsProps {
  episode: Episode;
  isOpen: boolean;
  toShow: () => void;
  onClose: () => void;
}

/**
 * `toShow` is taken out of the props because the sheet gets it as one more item; the rest is
 * passed on unchanged.
 */
const Options = ({toShow, ...sheet}: OptionsProps) => (
  <EpisodeOptionsSheet
    {...sheet}
    moreItems={[{name: getString('Episode.goto.show.text'), textColor: Colors.navBar, onPress: toShow}]}
  />
);

/**
 * Shrinking is weighted by factor and width. If 20 are missing beside words of 120, the bar weighs
 * 100 × 100 and the words 1 × 120, so the bar gives up nearly all of it. Once it is down to 32,
 * the words shrink. Texts with `pointerEvents: 'none'` leave touches to the elements around them.
 */
const styles = StyleSheet.create({
  lines: {gap: 3, pointerEvents: 'none'},
  name: {flexDirection: 'row', alignItems: 'center', gap: 5},
  title: {flexShrink: 1},
  progress: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 3, pointerEvents: 'none'},
  // It gives way to the words beside it.
  bar: {width: 100, minWidth: 32, flexShrink: 100},
  left: {flexShrink: 1},
  fold: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 28, marginHorizontal: 3 * MARGIN},
  line: {flex: 1, height: 1, backgroundColor: Colors.darkGrey},
  pickedLine: {backgroundColor: Colors.navBar},
  further: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: MARGIN, paddingVertical: 6},
  // Its texts stand under those of the row that they belong to.
  furtherOptions: {width: POSTER_WIDTH + TEXT_GAP, paddingRight: TEXT_GAP},
  furtherTexts: {flex: 1, gap: 3, marginRight: TEXT_GAP},
  new: {backgroundColor: 'rgba(59, 141, 208, 0.1)'},
  hidden: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
