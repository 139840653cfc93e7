import {StatusBar} from 'expo-status-bar';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {Overlays} from '#/app/components/ui/overlays';
import {platformKind} from '#/app/platform/kind';
import type {RootState} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {refresh} from '../start';
import {MainNavigatorContainer} from './MainNavigatorContainer';
import {OnboardingContainer} from './OnboardingContainer';

/** The whole window: the onboarding while one is under way, else the tabs, signed in or not. */
export function AppContainer() {
  useEffect(() => void refresh(), []);
  return (
    <BelowStatusBar>
      <Overlays>
        <Shown />
      </Overlays>
    </BelowStatusBar>
  );
}

function Shown() {
  const {onboardingStarted, onboardingCompleted, logoutEvent} = useSelector((state: RootState) => state.user);
  if (onboardingStarted && !onboardingCompleted) return <OnboardingContainer />;
  // The app restarts in a moment, and whoever has left should see nothing more of the account.
  return logoutEvent ? null : <MainNavigatorContainer />;
}

/** Android draws behind its status bar, so the app begins under it, and paints it. */
function BelowStatusBar({children}: {children: React.ReactNode}) {
  const {top} = useSafeAreaInsets();
  const tab = useSelector((state: RootState) => state.router.currentTab);
  const isDark = tab === 'AgendaPage' || tab === 'ProfilePage';
  const strip = {paddingTop: top, backgroundColor: isDark ? Colors.darkBackground : Colors.darkNavBar};
  return (
    <View style={[styles.fill, platformKind === 'android' && strip]}>
      <StatusBar style="light" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
