/*
 * Draws one show with its next episode as a row, and lends its hooks and smaller pieces to other
 * modules. `EpisodeFrame` works at two speeds: the row's label and the names take the current
 * records, while the poster, date, progress, links and options take deferred copies. `useWaysOn`
 * supplies the navigation and the mark for new episodes. `useOpenFor` ties the state of a sheet to
 * an episode id, so that an open sheet is not handed on when the row moves to the next episode.
 */
import {type ReactNode, useDeferredValue, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {ProgressBar} from '#/app/components/ui/progressBar';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {dashed, readableDuration, readableNumber} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {getEpisodeCode} from '#/app/store/selectors/episodes';
import type {ShowLeft} from '#/app/store/slices/episodesToWatch';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextName, TextSmall} from '#/app/theme/typography';
import {getEpisode} from '#/sdk/shows/selectors';
import type {Episode, EpisodeShow} from '#/sdk/shows/types';
import {EpisodeOptionsSheet} from '../../shows/EpisodeOptionsSheet';
import {PlatformLinks, PlatformLinksSheet} from '../../titles/PlatformLinks';
import {DateAndRating, dateOf} from '../DateAndRating';
import {
  OptionsButton,
  POSTER_HEIGHT,
  POSTER_WIDTH,
  PosterButton,
  RowFrame,
  useNameLines,
  useStripRoom,
} from '../RowFrame';
import {Passing} from './Passing';

/**
 * The default lets callers pass undefined, such as the first id of an empty list, and still call
 * the hook on every render, as React demands.
 */
export const useEpisode = (episodeId = -1) => useSelector(state => getEpisode(state, {episodeId}));

/** The pages that a row opens. After that, the episode no longer counts as new. */
export function useWaysOn({id, title, youtube_id, show}: Episode) {
  const push = usePush();
  const isNew = useSelector(({episodesToWatch}) => episodesToWatch.newIds.includes(id));
  // An id rather than a flag: after a visit to episode 7, the row may go on to episode 8, which
  // then still counts as new.
  const [known, setKnown] = useState<number>();
  return {
    isNew: isNew && known !== id,
    toEpisode() {
      setKnown(id);
      push('EpisodePagePage', {id, title, autoplay: Boolean(youtube_id)});
    },
    toShow() {
      setKnown(id);
      push('ShowPagePage', {showId: show.id, title: show.title});
    },
  };
}

/**
 * Whether a sheet is open; nothing before the first time, when there is no need to render it. It closes when the row
 * gets another episode, which its actions would change.
 */
function useOpenFor({id}: Episode) {
  // There are three states: undefined until the first use, then open or closed. Callers render the
  // sheet for both of the latter, so it stays mounted when it closes.
  const [current, setCurrent] = useState<{id: number; isOpen: boolean}>();
  // Setting state while rendering makes React render again before it shows anything. If the sheet
  // is open for 5 and the row gets 6, the state becomes 6 and closed. The ids are equal on the
  // next pass, so this doesn't loop.
  if (current && current.id !== id) setCurrent({id, isOpen: false});
  return [current?.isOpen, (isOpen: boolean) => setCurrent({id, isOpen})] as const;
}

interface EpisodeFrameProps {
  height?: number;
  left: ShowLeft;
  episode: Episode;
  tick: ReactNode;
}

/** A show with its next episode, as a row of the list. */
export function EpisodeFrame({left: {show, status}, episode, tick, height}: EpisodeFrameProps) {
  // After a tick, the lines of the next episode come first. All else about it follows a frame later.
  const later = {show: useDeferredValue(show), episode: useDeferredValue(episode)};
  // From here on, everything follows the deferred episode, so links, signs and sheets agree with
  // one another even while the names are already those of the next one.
  const {isNew, toEpisode, toShow} = useWaysOn(later.episode);
  const lines = useNameLines();
  const [showsPlatforms, setShowsPlatforms] = useOpenFor(later.episode);
  // The lists may be absent from a record. The defaults let the code below read their lengths
  // without checks.
  const {platform_links = [], watched_by = [], youtube_id} = later.episode;
  const signs = signsOf(later.episode);
  // The signs share the bottom strip with the platform links, so their number decides how much
  // room the links get.
  const room = useStripRoom(signs.length);
  return (
    <RowFrame
      label={[show.title, nameOf(episode), dateOf(episode.date), leftOf(show)].filter(Boolean).join(', ')}
      onPress={toEpisode}
      isNew={isNew}
      isDone={status !== 'toWatch'}
      height={height}
      poster={
        <PosterButton
          title={show.title}
          hasPlatforms={platform_links.length > 0}
          toPlatforms={() => setShowsPlatforms(true)}
          toPage={toShow}
          hasTrailer={Boolean(youtube_id)}
        >
          <ShowPoster show={later.show} />
        </PosterButton>
      }
      tick={tick}
      details={
        <>
          <Passing of={later.episode} render={drawDate} />
          <Progress show={later.show} />
        </>
      }
      bottom={
        <>
          <PlatformLinks links={platform_links} friends={watched_by} room={room} />
          <EpisodeOptions episode={later.episode} signs={signs} toShow={toShow} />
          {showsPlatforms !== undefined && (
            <PlatformLinksSheet
              isOpen={showsPlatforms}
              links={platform_links}
              onClose={() => setShowsPlatforms(false)}
            />
          )}
        </>
      }
    >
      <OpacityTouchable label={show.title} focusable={false} onPress={toShow}>
        <TextName color={Colors.lightText} numberOfLines={lines}>
          {show.title}
        </TextName>
      </OpacityTouchable>
      <Passing of={episode} render={drawName} />
    </RowFrame>
  );
}

/**
 * These two stand outside the component so that `Passing` receives the same function at every
 * render.
 */
const drawName = (episode: Episode) => <EpisodeName episode={episode} />;
const drawDate = ({date, note}: Episode) => <DateAndRating date={date} mean={note?.mean} />;

/**
 * The fallback has the size of the poster, so the row keeps its measures whichever of them is
 * drawn.
 */
const ShowPoster = ({show: {id, title, poster}}: {show: EpisodeShow}) => (
  <ThumborImage
    source={poster}
    width={POSTER_WIDTH}
    height={POSTER_HEIGHT}
    fallback={<ImageShowPoster id={id} title={title} width={POSTER_WIDTH} height={POSTER_HEIGHT} />}
  />
);

/**
 * The order of the array is the order of the signs. With subtitles and a downloaded episode it
 * gives `subtitles`, `download`, and so a length of 2 for `useStripRoom`.
 */
function signsOf({subtitles = [], user}: Episode): IconName[] {
  return [...(subtitles.length > 0 ? ['subtitles' as const] : []), ...collectedSign(user)];
}
const collectedSign = (user: Episode['user']): IconName[] => (user?.downloaded ? ['download'] : []);

/**
 * Takes the code from the record itself, for the spoken label. `EpisodeName` asks a selector
 * instead, which also sees the store.
 */
export const nameOf = ({code, title}: Episode) => dashed(code, title);

export function EpisodeName({episode}: {episode: Episode}) {
  const lines = useNameLines();
  const code = useSelector(state => getEpisodeCode(state, episode));
  return (
    <View style={styles.name}>
      {episode.special !== 0 && <Icon name="sparkles" size={14} color={Colors.orange} />}
      <TextBody numberOfLines={lines} moreStyle={styles.title}>
        {dashed(code, episode.title)}
      </TextBody>
    </View>
  );
}

/**
 * Serves twice: as a part of the row's label and as the label of the progress bar. A missing count
 * reads as 0.
 */
const leftOf = ({remaining = 0}: EpisodeShow) =>
  `${readableNumber(remaining)} ${getString('EpisodesList.remaining.ep.to.watch')}`;

function Progress({show}: {show: EpisodeShow}) {
  // `minutes_remaining` has no default, because zero and absent both leave out the text. The `!!`
  // below matters: a bare 0 would be rendered as text outside a text component, which React Native
  // refuses.
  const {remaining = 0, progress = 0, minutes_remaining} = show;
  return (
    <View style={styles.progress}>
      <ProgressBar progress={progress} label={leftOf(show)} style={styles.bar} />
      {!!minutes_remaining && (
        <TextSmall>
          {`${readableDuration(minutes_remaining, 'minutes', true)} (${readableNumber(remaining)}\u00a0${getString('EpisodesList.remaining.ep')})`}
        </TextSmall>
      )}
    </View>
  );
}

interface EpisodeOptionsProps {
  episode: Episode;
  toShow: () => void;
  signs?: IconName[];
}

export function EpisodeOptions({episode, toShow, ...props}: EpisodeOptionsProps) {
  // Signs that were passed are used as they are, even an empty list, since `??` replaces only null
  // and undefined. Callers that pass none get just the download sign.
  const signs = props.signs ?? collectedSign(episode.user);
  const [isOpen, setIsOpen] = useOpenFor(episode);
  // Names the show and the code, so that the options buttons of different rows can be told apart
  // by ear.
  const of = `${episode.show.title} ${episode.code}`;
  return (
    <>
      <OptionsButton of={of} signs={signs} onPress={() => setIsOpen(true)} />
      {isOpen !== undefined && (
        <EpisodeOptionsSheet
          episode={episode}
          isOpen={isOpen}
          moreItems={[{name: getString('Episode.goto.show.text'), icon: 'show', onPress: toShow}]}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

/**
 * The bar counts as 32 wide when the line is broken. In a row of 200 with a gap of 8, words up to
 * 160 fit beside it; longer ones wrap. On its line the bar then grows into the free space, up to
 * 100.
 */
const styles = StyleSheet.create({
  name: {flexDirection: 'row', alignItems: 'center', gap: 5, pointerEvents: 'none'},
  title: {flexShrink: 1},
  // The bar gives way to the words beside it. Only if that is not enough, they stand below it.
  progress: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  bar: {flexGrow: 1, flexBasis: 32, maxWidth: 100},
});
