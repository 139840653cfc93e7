import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {configureStore} from '@reduxjs/toolkit';
import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';
import {Provider, useSelector} from 'react-redux';

/** An app of the same stack that does next to nothing: what `npm run bench` compares ours to. */
const store = configureStore({reducer: (title = 'Bare') => title});
const Tabs = createBottomTabNavigator();

function Home() {
  const title = useSelector((state: string) => state);
  return (
    <View>
      <Text>{title}</Text>
    </View>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Tabs.Navigator>
        <Tabs.Screen name="Home" component={Home} />
      </Tabs.Navigator>
    </NavigationContainer>
  </Provider>
));
