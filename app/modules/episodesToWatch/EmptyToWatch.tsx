/*
 * Fills the place of an empty list of episodes or movies with a drawing, a sentence and a button
 * to the search. Whether the member has finished or never begun picks the drawing and the
 * sentence; the button's text depends on the kind alone. Only the episodes add the ways to
 * recommendations and, for those who have seen some, to rating.
 */
import {useNavigation} from '@react-navigation/native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {EmptyState} from '#/app/components/ui/emptyState';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {getUser} from '#/sdk/members/selectors';
import {ratings} from '../ratings';
import {RecommendationButton} from '../recommendations/RecommendationButton';

/**
 * In each pair of pictures the happy one must come first, since index 0 is taken when all is
 * watched.
 */
const words = {
  episodes: {
    pictures: ['happyShows', 'sadShows'],
    done: 'EpisodesList.noMore.ep.emptyState',
    none: 'EpisodesList.zero.ep.emptyState',
    action: 'EpisodesList.emptyState.button',
  },
  movies: {
    pictures: ['happyMovies', 'sadMovies'],
    done: 'Movies.noMore.emptyState',
    none: 'Movies.zero.emptyState',
    action: 'Movies.emptyState.button',
  },
} as const;

/** Shown when everything is watched, or when there is nothing to watch yet. */
export function EmptyToWatch({of, isDone}: {of: keyof typeof words; isDone: boolean}) {
  const navigation = useNavigation();
  // Without a user or stats this is false, so the button for rating stays away until they are
  // known.
  const hasSeen = useSelector(state => Boolean(getUser(state)?.stats?.episodes));
  const {pictures, done, none, action} = words[of];
  function search() {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage');
  }
  return (
    <EmptyState
      drawing={pictures[isDone ? 0 : 1]}
      title={getString(isDone ? done : none)}
      action={{title: sentenceCase(getString(action)), onPress: search}}
    >
      {of === 'episodes' && hasSeen && (
        <ButtonStandard title={getString('Unrated.footer.action')} onPress={ratings.askAboutAllEpisodes} />
      )}
      {of === 'episodes' && <RecommendationButton />}
    </EmptyState>
  );
}
