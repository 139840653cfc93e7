import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Questions} from '#/app/modules/questions/Questions';
import {useEnterActive} from '#/app/services/appState';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {countTap} from '#/app/services/secondTap';
import {PushService} from '#/app/session/push';
import {AppStore, useSelector} from '#/app/store';
import {fetchEpisodesToSee, reloadNotifications, updateUserInfos} from '#/app/store/reloads';
import {getUser} from '#/sdk/members/selectors';
import {BadgeAlert} from './BadgeAlert';
import {ConnectionBanner} from './ConnectionBanner';
import {RootStack} from './stacks';
import {UpdateBox} from './UpdateBox';
import {ValidEmailProvider} from './ValidEmailAlert';

const {setTopLevelNavigator} = NavigationService;

/** The tabs, with the shell's banners and dialogs over them. */
export function MainNavigatorContainer() {
  const memberId = useSelector(state => (state.user.token ? getUser(state)?.id : undefined));
  // The event may have been emitted before this was mounted.
  const [isOffline, setIsOffline] = useState(() => ConnectivityMonitor.getConnectionType() === 'none');
  const [newVersion, setNewVersion] = useState<string | null>(null);
  useReloads(memberId);

  useEvent('showConnectionBanner', () => setIsOffline(true));
  useEvent('hideConnectionBanner', () => setIsOffline(false));
  // Once per run: an empty text means that it was closed.
  useEvent('updateBoxEvent', version => setNewVersion(state => state ?? version));

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={() => {
        // The first touch anywhere also closes the banner.
        if (isOffline) setIsOffline(false);
        return false;
      }}
    >
      <NavigationContainer
        ref={setTopLevelNavigator}
        onStateChange={countTap}
        theme={DarkTheme}
        documentTitle={{enabled: false}}
      >
        <ValidEmailProvider>
          <RootStack />
        </ValidEmailProvider>
      </NavigationContainer>
      {isOffline && <ConnectionBanner onClose={() => setIsOffline(false)} />}
      <BadgeAlert />
      <Questions />
      {memberId && newVersion && (
        <UpdateBox version={newVersion} delay={6000} onClose={() => setNewVersion('')} />
      )}
    </View>
  );
}

/**
 * Reloads the tab bar's counters at start, after signing in, and when the app or the connection comes back. The store
 * files the answers by member, so the member has to be known.
 */
function useReloads(memberId: number | undefined) {
  const reloadCounters = useEffectEvent(async () => {
    if (!memberId) return;
    await reloadNotifications(50);
    PushService.updateBadgeIcon();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another member has other counters
  useEffect(() => void reloadCounters(), [memberId]);

  // For a member who opens the tab without a connection. It asks by itself, and the first screen comes first.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (memberId && !AppStore.getState().episodesToWatch.ids) void fetchEpisodesToSee();
    }, 3000);
    return () => clearTimeout(timer);
  }, [memberId]);

  function comeBack() {
    if (AppStore.getState().user.token) void updateUserInfos();
    void reloadCounters();
  }
  useEnterActive(comeBack);
  useEvent('hideConnectionBanner', comeBack);
}

const styles = StyleSheet.create({fill: {flex: 1}});
