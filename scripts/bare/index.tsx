import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {configureStore} from '@reduxjs/toolkit';
import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';
import {Provider, useSelector} from 'react-redux';
import {PlainList} from './list';
import {PlainPages} from './page';
import {PlainReleases} from './releases';

/** A minimal app with the same packages: what `npm run bench` compares ours to. */
const store = configureStore({
  reducer: (watched: Record<number, number> = {}, {type, id}: {type: string; id?: number}) =>
    type === 'watched' && id ? {...watched, [id]: (watched[id] ?? 0) + 1} : watched,
});
const Tabs = createBottomTabNavigator();
const query = globalThis.location?.search ?? '';
const lists = [PlainList, PlainReleases, PlainPages];
const List = lists[['list=', 'releases=', 'page='].findIndex(name => query.includes(name))];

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
      <Tabs.Navigator>
        <Tabs.Screen name="Home" component={List ?? Home} />
      </Tabs.Navigator>
    </NavigationContainer>
  </Provider>
));
