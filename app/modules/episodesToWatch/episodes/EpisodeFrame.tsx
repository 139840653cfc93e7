import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInRight} from 'react-native-reanimated';
import {Avatars} from '#/app/components/ui/avatars';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {ProgressBar} from '#/app/components/ui/progressBar';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {readableDuration} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextName, TextSmall} from '#/app/theme/typography';
import {getEpisode} from '#/sdk/shows/selectors';
import type {Episode, EpisodeShow} from '#/sdk/shows/types';
import {EpisodeOptionsSheet} from '../../shows/EpisodeOptionsSheet';
import {PlatformLinks, PlatformLinksSheet} from '../../shows/PlatformLinks';
import {DateAndNote, dateOf} from '../DateAndNote';
import {OptionsButton, POSTER_HEIGHT, POSTER_WIDTH, PosterButton, RowFrame, useNameLines} from '../RowFrame';

export const useEpisode = (episodeId = -1) => useSelector(state => getEpisode(state, {episodeId}));

/** The pages that a row opens. After that, the episode no longer counts as new. */
export function useWaysOn({id, title, youtube_id, show}: Episode) {
  const push = usePush();
  const isNew = useSelector(({episodesToWatch}) => episodesToWatch.newIds.includes(id));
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
  const [held, setHeld] = useState<{id: number; isOpen: boolean}>();
  if (held && held.id !== id) setHeld({id, isOpen: false});
  return [held?.isOpen, (isOpen: boolean) => setHeld({id, isOpen})] as const;
}

interface EpisodeFrameProps {
  height?: number;
  show: EpisodeShow;
  episode: Episode;
  tick: ReactNode;
}

/** A show with its next episode, as a row of the list. */
export function EpisodeFrame({show, episode, tick, height}: EpisodeFrameProps) {
  const {isNew, toEpisode, toShow} = useWaysOn(episode);
  const lines = useNameLines();
  const [showsPlatforms, setShowsPlatforms] = useOpenFor(episode);
  const {platform_links = [], watched_by = [], subtitles = [], youtube_id} = episode;
  return (
    <RowFrame
      label={[show.title, nameOf(episode), dateOf(episode.date), leftOf(show)].filter(Boolean).join(', ')}
      onPress={toEpisode}
      isNew={isNew}
      height={height}
      poster={
        <PosterButton
          hasPlatforms={platform_links.length > 0}
          toPlatforms={() => setShowsPlatforms(true)}
          toPage={toShow}
          hasTrailer={Boolean(youtube_id)}
        >
          <ShowPoster show={show} />
        </PosterButton>
      }
      tick={tick}
      bottom={
        <>
          <PlatformLinks links={platform_links} hasFriends={watched_by.length > 0} />
          <Avatars friends={watched_by} />
          <EpisodeOptions episode={episode} toShow={toShow}>
            {subtitles.length > 0 && <Icon name="subtitles" size={18} color={Colors.greyText} />}
          </EpisodeOptions>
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
      <Arriving what={episode.id}>
        <EpisodeLines episode={episode} />
      </Arriving>
      <Progress show={show} />
    </RowFrame>
  );
}

/** Animates its content when `what` changes. */
function Arriving({what, children}: {what: number; children: ReactNode}) {
  const [first, setFirst] = useState<number | null>(what);
  if (first !== null && first !== what) setFirst(null);
  if (first === what) return <View style={styles.lines}>{children}</View>;
  return (
    <AnimatedEntryView key={what} entering={arrival} style={styles.lines}>
      {children}
    </AnimatedEntryView>
  );
}
// Workaround until Reanimated keeps the styles of `withInitialValues`: browsers would take the texts out of the row.
const arrival = FadeInRight.duration(250);

const ShowPoster = ({show: {id, title, poster}}: {show: EpisodeShow}) => (
  <ThumborImage
    source={poster}
    width={POSTER_WIDTH}
    height={POSTER_HEIGHT}
    fallback={<ImageShowPoster id={id} title={title} width={POSTER_WIDTH} height={POSTER_HEIGHT} />}
  />
);

export function EpisodeLines({episode}: {episode: Episode}) {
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

export const nameOf = ({code, title}: Episode) => `${code} - ${title}`;

function EpisodeName({episode}: {episode: Episode}) {
  const lines = useNameLines();
  const withNumber = useSelector(
    ({filters}) => filters.profile.FILTER_PROFILE_EPISODE_GLOBAL && episode.global !== 0,
  );
  return (
    <TextBody numberOfLines={lines} moreStyle={styles.title}>
      {withNumber && `#${episode.global} - `}
      {nameOf(episode)}
    </TextBody>
  );
}

const leftOf = ({remaining = 0}: EpisodeShow) =>
  `${remaining} ${getString('EpisodesList.remaining.ep.to.watch')}`;

function Progress({show}: {show: EpisodeShow}) {
  const {remaining = 0, progress = 0, minutes_remaining} = show;
  return (
    <View style={styles.progress}>
      <ProgressBar progress={progress} label={leftOf(show)} style={styles.bar} />
      {!!minutes_remaining && (
        <TextSmall moreStyle={styles.left}>
          {`${readableDuration(minutes_remaining, 'minutes', true)} (${remaining}\u00a0${getString('EpisodesList.remaining.ep')})`}
        </TextSmall>
      )}
    </View>
  );
}

interface EpisodeOptionsProps {
  episode: Episode;
  toShow: () => void;
  /** Further signs before the button's own. */
  children?: ReactNode;
}

export function EpisodeOptions({episode, toShow, children}: EpisodeOptionsProps) {
  const [isOpen, setIsOpen] = useOpenFor(episode);
  return (
    <>
      <OptionsButton of={`${episode.show.title} ${episode.code}`} onPress={() => setIsOpen(true)}>
        {children}
        {episode.user?.downloaded && <Icon name="download" size={18} color={Colors.greyText} />}
      </OptionsButton>
      {isOpen !== undefined && (
        <EpisodeOptionsSheet
          episode={episode}
          isOpen={isOpen}
          moreItems={[
            {name: getString('Episode.goto.show.text'), textColor: Colors.darkNavBar, onPress: toShow},
          ]}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  lines: {gap: 2, pointerEvents: 'none'},
  name: {flexDirection: 'row', alignItems: 'center', gap: 5},
  title: {flexShrink: 1},
  progress: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 2, pointerEvents: 'none'},
  // It gives way to the words beside it.
  bar: {width: 100, minWidth: 32, flexShrink: 100},
  left: {flexShrink: 1},
});
