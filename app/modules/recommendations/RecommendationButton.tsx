import {useNavigation} from '@react-navigation/native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';

/** Opens a few questions, which lead to a show that the member may like. */
export function useRecommendation() {
  const navigation = useNavigation();
  return async () => {
    HapticsHelper.runHapticImpact();
    await handle('platforms').doFetchPlatformsServices({type: 'svod'});
    await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
    navigation.navigate('RecommendationModalePage');
  };
}

export const RecommendationButton = ({title = getString('Recommendation.search.button')}) => (
  <ButtonStandard title={title} icon="sparkles" leftIcon onPress={useRecommendation()} />
);
