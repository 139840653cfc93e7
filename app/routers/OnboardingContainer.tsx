import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {NavigationService} from '#/app/services/navigation';
import {OnboardingStack} from './stacks';

const {setTopLevelNavigator} = NavigationService;

/** The first run, or an account that is being added. */
export const OnboardingContainer = () => (
  <NavigationContainer ref={setTopLevelNavigator} theme={DarkTheme}>
    <OnboardingStack />
  </NavigationContainer>
);
