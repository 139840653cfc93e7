import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {getFocusedRouteNameFromRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {getString, type TranslationKey} from '#/app/i18n';
import {MiniPlayer} from '#/app/modules/player/MiniPlayer';
import {player} from '#/app/modules/player/player';
import {platformKind} from '#/app/platform/kind';
import {NavigationService} from '#/app/services/navigation';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {useEdges} from '#/app/theme/layout';
import {getUser} from '#/sdk/members/selectors';
import {type ScreenName, screens, type TabName, tabNames, tabs} from '../screens';
import {isAtTop, setAtTop} from './atTop';
import {useNews} from './news';
import {Tab} from './Tab';

const labels: Record<TabName, TranslationKey> = {
  home: 'Settings.tab.home',
  agenda: 'Settings.tab.agenda',
  toWatch: 'Settings.tab.list',
  feed: 'Settings.tab.feed',
  profile: 'Settings.tab.profile',
};

export function TabBar({state, navigation}: BottomTabBarProps) {
  const open = state.routeNames[state.index] as TabName;
  const isSignedIn = useSelector(root => Boolean(root.user.token));
  const hasSomethingToWatch = useSelector(getHasSomethingToWatch);
  const isHidden = useKeyboard();
  const news = useNews(open);
  useFollowedTab(open);

  const page = (getFocusedRouteNameFromRoute(state.routes[state.index] ?? {}) ?? tabs[open]) as ScreenName;
  const edges = useEdges();
  const slide = useAnimatedStyle(() => ({
    transform: [{translateY: withTiming(isHidden ? edges.tabBar : 0, {duration: 230})}],
  }));

  function press(tab: TabName) {
    if (!isSignedIn && tab !== 'home') return NavigationService.navigate('WelcomePage', {modal: true});
    const {key, state: stack} = state.routes[state.index] ?? {};
    const shown = stack?.routes.at(-1)?.key;
    // The open tab's list scrolls to its top on this.
    visit(tab);
    navigation.navigate(tab);
    if (tab !== open) return;
    // From there, the next press leads to the tab's first page.
    if (isAtTop(shown)) navigation.emit({type: 'tabPress', target: key, canPreventDefault: true});
    setAtTop(shown);
  }
  return (
    <>
      <MiniPlayer isShown={Boolean(screens[page].hasPlayer) && !isHidden} />
      <Animated.View
        style={[styles.bar, {height: edges.tabBar, paddingBottom: edges.bottom}, slide]}
        role="tablist"
      >
        {tabNames.map(tab => (
          <Tab
            key={tab}
            name={tab}
            label={getString(labels[tab])}
            testID={`${tabs[tab]}_tab`}
            isOpen={tab === open}
            color={tab === 'toWatch' && hasSomethingToWatch ? Colors.navBar : Colors.greyText}
            isDimmed={!isSignedIn && tab !== 'home'}
            news={isSignedIn ? news[tab] : undefined}
            onPress={() => press(tab)}
          />
        ))}
      </Animated.View>
    </>
  );
}

/** Of the list that the tab opens on: episodes, or movies. */
function getHasSomethingToWatch(state: RootState): boolean {
  const {episodes_to_watch = 0, movies_to_watch = 0} = getUser(state)?.stats ?? {};
  return Number(state.toWatchTab.selectedTab === 0 ? episodes_to_watch : movies_to_watch) > 0;
}

function visit(tab: TabName) {
  const {playing} = player.getPlayback();
  void AppStore.dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab: tabs[tab], playerProps: {playing}}});
}

/** Links, messages and other screens open tabs too. */
function useFollowedTab(open: TabName) {
  const follow = useEffectEvent((tab: TabName) => {
    if (AppStore.getState().router.currentTab !== tabs[tab]) visit(tab);
  });
  useEffect(() => follow(open), [open]);
}

/** On Android the keyboard shrinks the window, which would lift the bar. */
function useKeyboard(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (platformKind === 'ios') return;
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsShown(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isShown;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.darkGrey,
    backgroundColor: Colors.tabBar,
  },
});
