import {useNavigation} from '@react-navigation/native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {EmptyState} from '#/app/components/ui/emptyState';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';

/** Shown when nothing that the member follows is announced. */
export function EmptyAgenda() {
  const navigation = useNavigation();
  function search() {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage');
  }
  async function recommend() {
    HapticsHelper.runHapticImpact();
    await handle('platforms').doFetchPlatformsServices({type: 'svod'});
    await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
    navigation.navigate('RecommendationModalePage');
  }
  return (
    <EmptyState
      icon="agenda"
      title={`${getString('Agenda.agenda.emptyState')} ${getString('Agenda.agenda.emptyState2')}`}
      action={{title: sentenceCase(getString('EpisodesList.emptyState.button')), onPress: search}}
    >
      <ButtonStandard title={getString('Recommendation.search.button')} onPress={recommend} />
    </EmptyState>
  );
}
