import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {NavigationService} from '#/app/services/navigation';
import {OnboardingStack} from './stacks';

/** The first run, or an account that is being added. */
export const OnboardingContainer = () => (
  <NavigationContainer ref={NavigationService.setTopLevelNavigator} theme={DarkTheme}>
    <OnboardingStack />
  </NavigationContainer>
);
