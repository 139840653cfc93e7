import {useNavigation} from '@react-navigation/native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {EmptyState} from '#/app/components/ui/emptyState';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {ratings} from '../ratings';

const words = {
  episodes: {
    icon: 'toWatch',
    done: 'EpisodesList.noMore.ep.emptyState',
    none: 'EpisodesList.zero.ep.emptyState',
    action: 'EpisodesList.emptyState.button',
  },
  movies: {
    icon: 'movie',
    done: 'Movies.noMore.emptyState',
    none: 'Movies.zero.emptyState',
    action: 'Movies.emptyState.button',
  },
} as const;

/** Shown when everything is watched, or when there is nothing to watch yet. */
export function EmptyToWatch({of, isDone}: {of: keyof typeof words; isDone: boolean}) {
  const navigation = useNavigation();
  const {icon, done, none, action} = words[of];
  function search() {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage');
  }
  return (
    <EmptyState
      icon={isDone ? 'checkCircle' : icon}
      title={getString(isDone ? done : none)}
      action={{title: sentenceCase(getString(action)), onPress: search}}
    >
      {of === 'episodes' && (
        <ButtonStandard
          title={getString('Unrated.footer.action')}
          onPress={ratings.loadMoreUnratedEpisodes}
        />
      )}
    </EmptyState>
  );
}
