import {DarkTheme, NavigationContainer, type NavigationState} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useEnterActive} from '#/app/services/appState';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import {PushService} from '#/app/store/push';
import {fetchEpisodesToSee, reloadNotifications, updateUserInfos} from '#/app/store/reloads';
import {BadgeAlert} from './BadgeAlert';
import {ConnectionBanner} from './ConnectionBanner';
import {RootStack} from './stacks';
import {UpdateBox} from './UpdateBox';
import {ValidEmailAlert} from './ValidEmailAlert';

/** The tabs, and what the shell itself lays over them. */
export function MainNavigatorContainer() {
  const memberId = useSelector(({user}) => (user.token ? user.data?.id : undefined));
  const [isOnFirstPage, setIsOnFirstPage] = useState(true);
  // An app that starts offline knows so before anybody listens.
  const [isOffline, setIsOffline] = useState(() => ConnectivityMonitor.getConnectionType() === 'none');
  const [newVersion, setNewVersion] = useState<string | null>(null);
  useReloads(memberId);

  useEvent('showConnectionBanner', () => setIsOffline(true));
  useEvent('hideConnectionBanner', () => setIsOffline(false));
  // Only the first of a run: an empty text has been closed.
  useEvent('updateBoxEvent', version => setNewVersion(held => held ?? version));

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={() => {
        // The first touch anywhere takes the banner away, and still does what it was meant for.
        if (isOffline) setIsOffline(false);
        return false;
      }}
    >
      <NavigationContainer
        ref={NavigationService.setTopLevelNavigator}
        theme={DarkTheme}
        documentTitle={{enabled: false}}
        onStateChange={state => setIsOnFirstPage(isFirstPage(state))}
      >
        <RootStack />
      </NavigationContainer>
      <ValidEmailAlert isHidden={!isOnFirstPage} />
      {isOffline && <ConnectionBanner onClose={() => setIsOffline(false)} />}
      <BadgeAlert />
      {memberId && newVersion && (
        <UpdateBox version={newVersion} delay={6000} onClose={() => setNewVersion('')} />
      )}
    </View>
  );
}

/** Of a tab. The way back, which every other page has in its header, must stay free. */
function isFirstPage(state: NavigationState | undefined): boolean {
  const tabs = state?.routes[0]?.state as NavigationState | undefined;
  const stack = tabs?.routes[tabs.index]?.state as NavigationState | undefined;
  return !state?.index && !stack?.index;
}

/**
 * What the tab bar counts is asked for at start, after signing in, and at each return to the app or of the connection.
 * Before the member is known, nobody could say whose answer it is.
 */
function useReloads(memberId: number | undefined) {
  const reloadCounters = useEffectEvent(async () => {
    if (!memberId) return;
    void fetchEpisodesToSee();
    await reloadNotifications(50);
    PushService.updateBadgeIcon();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another member has other counters
  useEffect(() => void reloadCounters(), [memberId]);

  function comeBack() {
    if (AppStore.getState().user.token) void updateUserInfos();
    void reloadCounters();
  }
  useEnterActive(comeBack);
  useEvent('hideConnectionBanner', comeBack);
}

const styles = StyleSheet.create({fill: {flex: 1}});
