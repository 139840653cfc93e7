import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {useLayoutEffect, useState} from 'react';
import {useEnterBackground} from '#/app/services/appState';
import {NavigationService} from '#/app/services/navigation';
import type {RouteName} from '#/app/services/routes';
import {countTap} from '#/app/services/secondTap';
import {resume, savePicks, wayTo} from '#/app/session/onboardingProgress';
import {OnboardingStack} from './stacks';

const {setTopLevelNavigator} = NavigationService;

/** The first run, or an account that is being added. It continues where it was left. */
export function OnboardingContainer() {
  const [pages, setPages] = useState<RouteName[]>();
  useLayoutEffect(() => setPages(wayTo(resume())), []);
  useEnterBackground(savePicks);
  if (!pages) return null;
  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      onStateChange={countTap}
      initialState={{routes: pages.map(name => ({name}))}}
      theme={DarkTheme}
      documentTitle={{enabled: false}}
    >
      <OnboardingStack />
    </NavigationContainer>
  );
}
