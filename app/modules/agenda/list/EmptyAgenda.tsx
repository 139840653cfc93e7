/*
 * Fills an agenda that has no rows with an icon and a title joined from two strings, and offers
 * two ways on: a button that gives a haptic tap and then opens the search list, and the
 * recommendation button below it.
 */
import {useNavigation} from '@react-navigation/native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {RecommendationButton} from '../../recommendations/RecommendationButton';

/** Shown when nothing that the member follows is announced. */
export function EmptyAgenda() {
  const navigation = useNavigation();
  function search() {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage');
  }
  return (
    <EmptyState
      icon="agenda"
      title={`${getString('Agenda.agenda.emptyState')} ${getString('Agenda.agenda.emptyState2')}`}
      action={{title: sentenceCase(getString('EpisodesList.emptyState.button')), onPress: search}}
    >
      <RecommendationButton />
    </EmptyState>
  );
}
