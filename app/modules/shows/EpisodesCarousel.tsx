import {ScrollView, StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageEpisodeBanner} from '#/app/components/ui/picture';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {titleOf} from '#/app/services/format';
import type {Routes} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {getShowEpisodesForSeason} from '#/sdk/shows/selectors';
import {useOpen, useSection} from '../titles/TitlePage';

interface EpisodesCarouselProps {
  showId: number;
  /** Its number, as the season's record has it. */
  season: number;
  /** The page that it stands on. */
  from: Routes['EpisodePagePage']['from'];
}

/** The episodes of a season, side by side. A section of the pages of shows and episodes. */
export function EpisodesCarousel({showId, season, from}: EpisodesCarouselProps) {
  const episodes = useSelector(state => getShowEpisodesForSeason(state, {showId, season}));
  const width = (useWindow().width * 152) / 375;
  const open = useOpen();
  useSection(episodes.length, [showId, season], () => handle('shows').doFetchShowEpisodes({showId, season}));
  if (episodes.length === 0) return null;
  return (
    <TitledSection title={titleOf('Feed.episode.type', episodes.length)} count={episodes.length}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {episodes.map(({id, code, title, user}) => (
          <OpacityTouchable
            key={id}
            label={`${code} ${title}`}
            disabled={!open}
            onPress={() => open?.('EpisodePagePage', {id, title, from})}
            style={{width}}
          >
            <ImageEpisodeBanner id={id} width={width} height={(width * 9) / 16} style={styles.picture}>
              {user?.seen && (
                <View style={styles.seen}>
                  <Icon name="check" size={16} />
                </View>
              )}
            </ImageEpisodeBanner>
            <TextLabel numberOfLines={1}>{title}</TextLabel>
            <TextDetail>{code}</TextDetail>
          </OpacityTouchable>
        ))}
      </ScrollView>
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  strip: {gap: MARGIN, paddingHorizontal: MARGIN},
  picture: {marginBottom: 6, borderRadius: Corners.medium},
  seen: {
    position: 'absolute',
    top: 6,
    right: 6,
    padding: 4,
    borderRadius: Corners.round,
    backgroundColor: Colors.navBar,
  },
});
