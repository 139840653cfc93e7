import {StatusBar} from 'expo-status-bar';
import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Logo} from '#/app/components/ui/icon';
import {Overlays} from '#/app/components/ui/overlays';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {useIncomingLinks} from './incomingLinks';
import {MainNavigatorContainer} from './MainNavigatorContainer';
import {OnboardingContainer} from './OnboardingContainer';

/** The whole window: the onboarding while one is under way, else the tabs, signed in or not. */
export function AppContainer({onDrawn}: {onDrawn: () => void}) {
  // Updates wait until the first screen is complete.
  useEffect(() => void requestIdleCallback(onDrawn, {timeout: 1000}), [onDrawn]);
  return (
    <BelowStatusBar>
      <Overlays>
        <Shown />
      </Overlays>
    </BelowStatusBar>
  );
}

function Shown() {
  const {onboardingStarted, onboardingCompleted, logoutEvent} = useSelector(state => state.user);
  const isOnboarding = onboardingStarted && !onboardingCompleted;
  useIncomingLinks(!isOnboarding);
  if (isOnboarding) return <OnboardingContainer />;
  return logoutEvent ? <LoggingOut /> : <MainNavigatorContainer />;
}

/** Hides the account until the app has restarted. */
const LoggingOut = () => (
  <View style={styles.leaving}>
    <Logo size={96} accent={Colors.text} />
    <ActivitySpinner big />
    <TextBody>{getString('Incentive.logout.placeholder')}</TextBody>
  </View>
);

/** On Android the window includes the status bar, so the app starts below it and colours it. */
function BelowStatusBar({children}: {children: ReactNode}) {
  const {top} = useSafeAreaInsets();
  const tab = useSelector(state => state.router.currentTab);
  const isDark = tab === 'AgendaPage' || tab === 'ProfilePage';
  const strip = {paddingTop: top, backgroundColor: isDark ? Colors.darkBackground : Colors.darkNavBar};
  return (
    <View style={[styles.fill, platformKind === 'android' && strip]}>
      <StatusBar style="light" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A page on its way in would widen the window of a browser.
  fill: {flex: 1, overflow: 'hidden'},
  leaving: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: MARGIN,
    backgroundColor: Colors.darkNavBar,
  },
});
