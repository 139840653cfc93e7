import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {useLayoutEffect, useState} from 'react';
import {useEnterBackground} from '#/app/services/appState';
import {NavigationService} from '#/app/services/navigation';
import {type ResumePage, resume, savePicks} from '#/app/session/onboardingProgress';
import {OnboardingStack} from './stacks';

const {setTopLevelNavigator} = NavigationService;

/** The first run, or an account that is being added. It continues where it was left. */
export function OnboardingContainer() {
  const [first, setFirst] = useState<ResumePage>();
  useLayoutEffect(() => setFirst(resume()), []);
  useEnterBackground(savePicks);
  if (!first) return null;
  return (
    <NavigationContainer ref={setTopLevelNavigator} theme={DarkTheme} documentTitle={{enabled: false}}>
      <OnboardingStack first={first} />
    </NavigationContainer>
  );
}
