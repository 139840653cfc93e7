import {useNavigation} from '@react-navigation/native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';

/** Leads to a few questions, and from there to a show that the member may like. */
export function RecommendationButton() {
  const navigation = useNavigation();
  async function open() {
    HapticsHelper.runHapticImpact();
    await handle('platforms').doFetchPlatformsServices({type: 'svod'});
    await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
    navigation.navigate('RecommendationModalePage');
  }
  return (
    <ButtonStandard
      title={getString('Recommendation.search.button')}
      icon="sparkles"
      leftIcon
      onPress={open}
    />
  );
}
