/*
 * Registers an app whose first tab is picked by the query of the page's address, around a store
 * that counts ticks. The query is read once, when the module loads, so another screen needs a new
 * load.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {configureStore} from '@reduxjs/toolkit';
import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';
import {Provider, useSelector} from 'react-redux';
import {PlainCards} from './cards';
import {PlainEvents} from './events';
import {PlainHome} from './home';
import {PlainPages} from './page';
import {PlainPicks} from './picks';
import {PlainReleases} from './releases';
import {PlainSearch} from './search';
import {PlainToWatch, tabOptions} from './toWatch';

/** A minimal app with the same packages: what `npm run bench` compares ours to. */
const store = configureStore({
  // Maps an id to its number of ticks, in a new object each time so that the change is noticed:
  // `{7: 1}` becomes `{7: 2}`. An action without an id, or with id 0, changes nothing.
  reducer: (watched: Record<number, number> = {}, {type, id}: {type: string; id?: number}) =>
    type === 'watched' && id ? {...watched, [id]: (watched[id] ?? 0) + 1} : watched,
});
const Tabs = createBottomTabNavigator();
const query = globalThis.location?.search ?? '';
/**
 * These two screens bring a stack header of their own, so `tabOptions` hides that of the tabs.
 */
const hasTabs = /toWatch|home/.test(query);
const screens = {
  toWatch: PlainToWatch,
  home: PlainHome,
  'releases=': PlainReleases,
  'page=': PlainPages,
  'events=': PlainEvents,
  'picks=': PlainPicks,
  'cards=': PlainCards,
  'search=': PlainSearch,
};
/**
 * The first name in the order of `screens` that occurs in the query wins; with none, `Home` is
 * drawn.
 */
const First = Object.entries(screens).find(([name]) => query.includes(name))?.[1] ?? Home;

function Home() {
  const watched = useSelector((state: Record<number, number>) => state[0] ?? 0);
  return (
    <View>
      <Text>{`Bare ${watched}`}</Text>
    </View>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Tabs.Navigator screenOptions={hasTabs ? tabOptions : undefined}>
        <Tabs.Screen name="Home" component={First} />
        {hasTabs &&
          ['Agenda', 'Feed', 'Profile', 'To watch'].map(name => (
            <Tabs.Screen key={name} name={name} component={Home} />
          ))}
      </Tabs.Navigator>
    </NavigationContainer>
  </Provider>
));
