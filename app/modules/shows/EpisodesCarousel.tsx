/*
 * Shows one season's episodes as a horizontal strip of cards, with a sheet of actions for the card
 * that was pressed long. The list, its order and the season's record come from
 * `useSeasonEpisodes`, while `useSection` fetches the episodes and reports the state of that load.
 * From these the component works out which card to begin at, and `useMove` scrolls the strip
 * there. A tap opens the episode's page. A long press stores the episode in `touched`, which opens
 * the sheet, and closing the sheet clears it again.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {List, type ListHandle, LoadSign} from '#/app/components/ui/list';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import type {Routes} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {getNextEpisode, getShow} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';
import {OrderButton} from '../titles/OrderButton';
import {useSection} from '../titles/TitlePage';
import {EpisodeCard} from './EpisodeCard';
import {watchEpisode} from './marking';
import {useMove} from './useMove';
import {fetchSeasonEpisodes, useSeasonEpisodes} from './useSeasonEpisodes';

interface EpisodesCarouselProps {
  showId: number;
  /** Its number, as the season's record has it. */
  season: number;
  /** The code of the episode that it opens at. Without it, it is the one that the member watches next. */
  current?: string;
  /** The page that it stands on. */
  from: Routes['EpisodePagePage']['from'];
}

/** The episodes of a season, side by side. A section of the pages of shows and episodes. */
export function EpisodesCarousel({showId, season, current, from}: EpisodesCarouselProps) {
  const {episodes, isDescending, record, isWhole} = useSeasonEpisodes({showId, season});
  const {user} = useSelector(state => getShow(state, {showId}));
  const next = useSelector(state => getNextEpisode(state, {showId}));
  const window = useWindow();
  // Both pairs are measured on a window 375 wide: a card there is 152 by 86, or 110 by 62 in the
  // wide layout. A wide window of 750 thus gets cards of 220 by 124.
  const [share, ratio] = window.isWide ? [110 / 375, 62 / 110] : [152 / 375, 86 / 152];
  const width = window.width * share;
  const strip = useRef<ListHandle>(null);
  const [touched, setTouched] = useState<Episode>();
  const open = useOpen();
  const load = useSection(episodes.length, [showId, season], () => fetchSeasonEpisodes({showId, season}));
  // Either the list is whole by its own account or the fetch has ended well.
  const isComplete = isWhole || load.state === 'ready';
  // Until the list is complete its length would be too low, so the title counts with the season's
  // record, or with 0 if there is none.
  const count = isComplete ? episodes.length : Number(record?.episodes ?? 0);

  // A code that isn't in the list gives -1, which the `Math.max` below turns into the first card.
  // In ascending order a place of 4 gives 3, so the episode before it is in view. In descending
  // order the earlier one already follows on the right, so the place is kept.
  const place = episodes.findIndex(({code}) => code === (current ?? next?.code ?? user?.last));
  // What was watched last stands to the left of what comes next.
  const first = Math.max(0, isDescending ? place : place - 1);
  const hasEpisodes = episodes.length > 0;
  // One step is a card and its margin, the same sum as the list's `rowHeight`; the two must change
  // together. `hasEpisodes` is among the values because `first` can be 0 both before and after the
  // episodes arrive.
  useMove(
    () => strip.current?.scrollTo((width + MARGIN) * first),
    [first, season, isDescending, hasEpisodes],
  );

  // A hidden season hides its episodes too, whatever their own flag says.
  const isHidden = (episode: Episode) => record?.hidden || episode.user?.hidden || false;
  function visit({id, title, youtube_id}: Episode) {
    // On an episode's page, its own card leads nowhere, so the page doesn't open itself again.
    if (from?.kind === 'episode' && from.id === id) return;
    open?.('EpisodePagePage', {id, title, from, autoplay: Boolean(youtube_id)});
  }
  // Built for the episode as it was at the long press. One that is hidden already, by itself or
  // with its season, keeps the two entries for marking and loses the one for hiding.
  const actions = (episode: Episode): SheetAction[] => [
    {
      name: getString('Episode.watched.action'),
      icon: 'check',
      onPress: () => void watchEpisode(episode),
    },
    {
      name: getString('Episode.watched.previous.action'),
      icon: 'checkCircle',
      onPress: () => void watchEpisode(episode, true),
    },
    ...(isHidden(episode)
      ? []
      : [
          {
            name: getString('EpisodesList.action.dontWatch'),
            icon: 'eyeOff' as const,
            destructive: true,
            onPress: () => void handle('shows').doMarkEpisodeAsHidden({episodeId: episode.id}),
          },
        ]),
  ];
  // The minimum height keeps room for the cards while the list is empty: 86 + 24 = 110 on a window
  // 375 wide. The sign in the footer is for a list that has some episodes but not yet all. A long
  // press on a seen episode does nothing.
  return (
    <TitledSection
      title={titleOf('Onboarding.episodes.episode', count)}
      subtitle={`${titleOf('Feed.season.type', 1)} ${season}`}
      count={count}
      right={<OrderButton type="episodes" />}
    >
      <View style={{minHeight: width * ratio + 24}}>
        <List
          ref={strip}
          horizontal
          data={episodes}
          load={load}
          footer={hasEpisodes && !isComplete && <LoadSign {...load} />}
          rowHeight={width + MARGIN}
          contentStyle={styles.strip}
          renderItem={episode => (
            <View style={styles.cell}>
              <EpisodeCard
                episode={episode}
                width={width}
                height={width * ratio}
                isFollowed={Boolean(user)}
                isSecret={user !== null}
                isHidden={isHidden(episode)}
                onPress={() => visit(episode)}
                onLongPress={() => !episode.user?.seen && setTouched(episode)}
              />
            </View>
          )}
        />
      </View>
      <BottomActionSheet
        isOpen={touched !== undefined}
        items={touched ? actions(touched) : []}
        onClose={() => setTouched(undefined)}
      />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  strip: {paddingLeft: MARGIN},
  cell: {marginRight: MARGIN},
});
