import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {plural} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {fetchUnratedShows} from '#/app/store/reloads';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getUnratedShows} from '#/sdk/shows/selectors';
import {RatingBanner} from './RatingBanner';

/** A banner over the member's shows, if it was known before they opened that finished ones aren't rated yet. */
export function RatingShowsHeader({onPress}: {onPress: () => void}) {
  useLoad(fetchUnratedShows, []);
  const total = useSelector(state => getUnratedShows(state)?.[0]?.totalShows ?? 0);
  const [wasKnown] = useState(total > 0);
  if (!wasKnown || total === 0) return null;
  return (
    <RatingBanner
      screen="ShowsListPage"
      subtitle={plural('Unrated.header.shows.text', total)}
      style={styles.banner}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({banner: {marginHorizontal: MARGIN, marginTop: (2 * MARGIN) / 3}});
