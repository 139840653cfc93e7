import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {LoadSign} from '#/app/components/ui/list';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {getShow} from '#/sdk/shows/selectors';
import {OrderButton} from '../../titles/OrderButton';
import {useSection} from '../../titles/TitlePage';
import {fetchSeasonEpisodes, useSeasonEpisodes} from '../useSeasonEpisodes';
import {EpisodeRow} from './EpisodeRow';

interface SeasonEpisodesProps {
  showId: number;
  season: number;
  /** In the sheet that asks how far the member is, rows can only be ticked. */
  isInSheet?: boolean;
}

const PER_PAGE = 15;
/** Where more than these come before the next episode, the list begins shortly before that one. */
const MOST_BEFORE = 30;
const FEW_BEFORE = 3;

/**
 * A season's episodes as rows, some at a time, since there are seasons of a thousand: those around the one that the
 * member watches next.
 */
export function SeasonEpisodes({showId, season, isInSheet}: SeasonEpisodesProps) {
  const {episodes, record, isWhole} = useSeasonEpisodes({showId, season});
  const {user} = useSelector(state => getShow(state, {showId}));
  const load = useSection(
    episodes.length,
    [showId, season],
    !isWhole && (() => fetchSeasonEpisodes({showId, season})),
  );
  const isComplete = isWhole || load.state === 'ready';
  const isThere = isComplete || (load.state === 'failed' && episodes.length > 0);
  const [range, setRange] = useState<{from: number; to: number; isComplete: boolean}>();
  // What stands there stays while the rest is asked for again. That may come before it.
  if (isThere && (!range || (isComplete && !range.isComplete))) {
    const isFinished = episodes.every(({user}) => user?.seen);
    const next = isFinished ? -1 : episodes.findIndex(({code}) => code === (user?.next?.code ?? user?.last));
    const from = next > MOST_BEFORE ? next - FEW_BEFORE : 0;
    setRange({from, to: Math.max(0, next) + PER_PAGE, isComplete});
  }
  if (!range) return <LoadSign {...load} />;
  const {from, to} = range;
  const more = (next: {from: number; to: number}) => (
    <ButtonStandard
      title={getString('See.more')}
      height={44}
      onPress={() => setRange({...range, ...next})}
      style={styles.more}
    />
  );
  return (
    <View>
      {from > 0 && more({from: Math.max(0, from - PER_PAGE), to})}
      {episodes.slice(from, to).map(episode => (
        <EpisodeRow
          key={episode.id}
          episode={episode}
          isFollowed={Boolean(user)}
          isHidden={record?.hidden || episode.user?.hidden || false}
          isLast={episode === episodes.at(-1)}
          isInSheet={isInSheet}
        />
      ))}
      {episodes.length > to && more({from, to: to + PER_PAGE})}
      {!isWhole && <LoadSign {...load} />}
    </View>
  );
}

/** The first section of a season's page. */
export function SeasonEpisodesSection({showId, season}: Omit<SeasonEpisodesProps, 'isInSheet'>) {
  const {episodes, isDescending, record, isWhole} = useSeasonEpisodes({showId, season});
  const count = isWhole ? episodes.length : Number(record?.episodes ?? 0);
  return (
    <TitledSection
      title={titleOf('Onboarding.episodes.episode', count)}
      count={count}
      right={<OrderButton type="episodes" />}
    >
      <SeasonEpisodes key={String(isDescending)} showId={showId} season={season} />
    </TitledSection>
  );
}

const styles = StyleSheet.create({more: {margin: MARGIN}});
