import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {getShow, getShowSeasons} from '#/sdk/shows/selectors';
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

/** A season's episodes as rows, some at a time, since there are seasons of a thousand. */
export function SeasonEpisodes({showId, season, isInSheet}: SeasonEpisodesProps) {
  const {episodes} = useSeasonEpisodes({showId, season});
  const {user} = useSelector(state => getShow(state, {showId}));
  const record = useSelector(state => getShowSeasons(state, {showId})?.find(({number}) => number === season));
  const [shown, setShown] = useState(PER_PAGE);
  // Lists may have brought some of them.
  const isWhole = episodes.length > 0 && episodes.length >= Number(record?.episodes ?? 0);
  const load = useSection(
    episodes.length,
    [showId, season],
    !isWhole && (() => fetchSeasonEpisodes({showId, season})),
  );
  if (!isWhole && load.state !== 'ready') {
    return (
      <View style={styles.middle}>
        {load.state === 'loading' ? (
          <ActivitySpinner />
        ) : (
          <ButtonStandard title={getString('Modal.error.retry.button')} onPress={load.again} />
        )}
      </View>
    );
  }
  return (
    <View>
      {episodes.slice(0, shown).map((episode, index) => (
        <EpisodeRow
          key={episode.id}
          episode={episode}
          isFollowed={Boolean(user)}
          isHidden={record?.hidden || episode.user?.hidden || false}
          isLast={index === episodes.length - 1}
          isInSheet={isInSheet}
        />
      ))}
      {episodes.length > shown && (
        <ButtonStandard
          title={getString('See.more')}
          height={44}
          onPress={() => setShown(shown + PER_PAGE)}
          style={styles.more}
        />
      )}
    </View>
  );
}

/** The first section of a season's page. */
export function SeasonEpisodesSection({showId, season}: Omit<SeasonEpisodesProps, 'isInSheet'>) {
  const {length} = useSeasonEpisodes({showId, season}).episodes;
  return (
    <TitledSection title={titleOf('Onboarding.episodes.episode', length)} count={length}>
      <SeasonEpisodes showId={showId} season={season} />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  middle: {alignItems: 'center', padding: MARGIN},
  more: {marginTop: MARGIN, marginHorizontal: MARGIN},
});
