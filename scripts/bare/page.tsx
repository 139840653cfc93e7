/*
 * Leads from a poster to a page and back in a stack of two screens, both with the same picture,
 * whose address is the query parameter `page`.
 */
import {useNavigation} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {Image, Pressable, Text, View} from 'react-native';

/** The simplest page of a show: its picture, its title and some buttons. */
const picture = new URLSearchParams(globalThis.location?.search).get('page') ?? '';
const TITLE = 'Saltmarsh Creek';

/**
 * All four buttons go back, whatever their name, so each of them ends at the poster again.
 */
function Page() {
  const navigation = useNavigation();
  return (
    <View>
      <Image source={{uri: picture}} style={{width: '100%', height: 250}} />
      <Text role="heading">{TITLE}</Text>
      {['Archive', 'Favorite', 'Options', 'Back'].map(name => (
        <Pressable key={name} role="button" aria-label={name} onPress={() => navigation.goBack()}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * `Page` has to be the name that `PlainPages` gives the screen, as the type here accepts any
 * string.
 */
function Posters() {
  const navigation = useNavigation<{navigate(name: string): void}>();
  return (
    <Pressable role="button" aria-label={TITLE} onPress={() => navigation.navigate('Page')}>
      <Image source={{uri: picture}} style={{width: 100, height: 150}} />
    </Pressable>
  );
}

const Stack = createStackNavigator();

export const PlainPages = () => (
  <Stack.Navigator>
    <Stack.Screen name="Posters" component={Posters} />
    <Stack.Screen name="Page" component={Page} />
  </Stack.Navigator>
);
