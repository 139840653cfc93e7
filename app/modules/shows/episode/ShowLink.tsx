/*
 * Draws a row that leads from an episode to its show. The title and id come with the episode,
 * while the rest is read from the store. Below the title stands the number of episodes left to
 * watch, or the stars of the show's mean rating if that number is zero or unknown.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageShowPoster} from '#/app/components/ui/picture';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {readableNumber} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import type {Routes} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {getShow} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';

interface ShowLinkProps {
  /**
   * Supplies both the show to link to and the id that the show's page gets as its origin.
   */
  episode: Episode;
  /** The page that led here. */
  from: Routes['EpisodePagePage']['from'];
}

/** The link from an episode to its show, or back to it. */
export function ShowLink({episode, from}: ShowLinkProps) {
  const {id: showId, title} = episode.show;
  // A show without a mean rating gets zero stars.
  const {user, notes} = useSelector(state => getShow(state, {showId}));
  // Turns false when the picture fails to load, and the texts then take its space. Nothing sets it
  // back, so a failed poster stays away while the row is mounted.
  const [hasPoster, setHasPoster] = useState(true);
  const navigation = useNavigation();
  const push = usePush();
  function open() {
    // Coming from the page of show 5 to one of its episodes, the link goes back to that page
    // instead of stacking a second copy. From anywhere else, also from another show, it pushes a
    // new page that records this episode as its origin.
    if (from?.kind === 'show' && from.id === showId) navigation.goBack();
    else push('ShowPagePage', {showId, title, from: {kind: 'episode', id: episode.id}});
  }
  return (
    <OpacityTouchable label={title} onPress={open} style={styles.row}>
      {hasPoster && (
        <ImageShowPoster
          id={showId}
          width={30}
          height={45}
          onFail={() => setHasPoster(false)}
          style={styles.poster}
        />
      )}
      <View style={styles.texts}>
        <TextLabel numberOfLines={2}>{title}</TextLabel>
        {user?.remaining ? (
          <TextDetail>
            {`(${readableNumber(user.remaining)} ${getString('EpisodesList.remaining.ep.to.watch')})`}
          </TextDetail>
        ) : (
          <Stars rating={notes?.mean ?? 0} />
        )}
      </View>
      <Icon name="chevronRight" size={20} color={Colors.greyText} />
    </OpacityTouchable>
  );
}

/**
 * The minimum height equals the poster's, so the row doesn't shrink when the poster is gone.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 45, marginHorizontal: MARGIN},
  poster: {borderRadius: Corners.small},
  texts: {flex: 1, gap: 4},
});
