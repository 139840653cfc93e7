import {type ComponentType, useDeferredValue, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FailedState} from '#/app/components/ui/emptyState';
import {ErrorBoundary} from '#/app/components/ui/errorBoundary';
import {HeaderModal} from '#/app/components/ui/headers';
import {AgendaPage} from '#/app/modules/agenda/AgendaPage';
import {EpisodesListPage} from '#/app/modules/episodesToWatch/EpisodesListPage';
import {FeedPage} from '#/app/modules/feed/FeedPage';
import {HomePage} from '#/app/modules/home/HomePage';
import {ProfilePage} from '#/app/modules/profile/ProfilePage';
import type {ScreenProps} from '#/app/services/routes';
import {type ScreenName, screens, type TabName, tabNames, tabs} from './screens';
import {ValidEmailAlert} from './ValidEmailAlert';

type AnyScreen = ComponentType<ScreenProps<ScreenName>>;

/** They come with the app, so that the first one needn't be waited for. Each runs when it is prepared. */
const pagesOfTabs = {
  home: () => HomePage,
  agenda: () => AgendaPage,
  toWatch: () => EpisodesListPage,
  feed: () => FeedPage,
  profile: () => ProfilePage,
} satisfies Record<TabName, () => unknown>;

const loaded = new Map<ScreenName, AnyScreen>();

async function prepare(name: ScreenName) {
  const file = loaded.has(name) ? undefined : await screens[name].load();
  if (file) loaded.set(name, (file as Record<ScreenName, AnyScreen>)[name]);
}

/** True after the first render, which shows everything at once. */
let isUnderWay = false;

const nothingToDo = () => new Promise(resolve => requestIdleCallback(resolve));

/** The page of the open tab before the first render, and the others' before they are opened. */
export async function prepareTabs(open: TabName = 'home') {
  const prepareTab = (tab: TabName) => loaded.set(tabs[tab], pagesOfTabs[tab]() as AnyScreen);
  prepareTab(open);
  for (const tab of tabNames) {
    await nothingToDo();
    isUnderWay = true;
    prepareTab(tab);
  }
}

const firstPages: ScreenName[] = Object.values(tabs);

/** Loads the code of a screen when it is first opened. */
export function LazyScreen(props: ScreenProps<ScreenName>) {
  const {name} = props.route;
  const [Screen, setScreen] = useState(() => loaded.get(name));
  useEffect(() => {
    if (!Screen) void prepare(name).then(() => setScreen(() => loaded.get(name)));
  }, [name, Screen]);

  // Deferred, so that the tab or card responds before a heavy screen has rendered.
  const Drawn = useDeferredValue(Screen, isUnderWay && !screens[name].isLight ? null : Screen);
  if (Drawn) {
    return (
      <ErrorBoundary fallback={again => <FailedScreen {...props} again={again} />}>
        {firstPages.includes(name) && <ValidEmailAlert isFirst={screens[name].isBare} />}
        <Drawn {...props} />
      </ErrorBoundary>
    );
  }
  return null;
}

/** A screen whose code, record or params are wrong takes nothing else down. */
const FailedScreen = ({again, ...props}: ScreenProps<ScreenName> & {again: () => void}) => (
  <View style={styles.failed}>
    <WayBack {...props} />
    <View style={styles.middle}>
      <FailedState again={again} />
    </View>
  </View>
);

/** The bar, where screens draw their own. */
function WayBack({navigation, route: {name}}: ScreenProps<ScreenName>) {
  const isModal = navigation.getState()?.routeNames.includes('Connected');
  return (isModal || screens[name].isBare) && <HeaderModal title="" />;
}

const styles = StyleSheet.create({
  failed: {flex: 1},
  middle: {flex: 1, justifyContent: 'center'},
});
