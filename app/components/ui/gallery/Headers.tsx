/*
 * Shows the header options on real navigators, one for each entry of `headers`, and the moving
 * text below them. The options from `useHeaderOptions` apply to the whole navigator, and those of
 * the entry to its screen, where they win. Each navigator needs an independent tree, because the
 * gallery already stands in a `NavigationContainer` and a second one inside it is otherwise
 * refused.
 */
import {NavigationContainer, NavigationIndependentTree} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TLContainer} from '../container';
import {connectedCardStyle, HeaderBackImage, HeaderRight, HeaderTitle, useHeaderOptions} from '../headers';
import {MarqueeText} from '../marquee';
import {Section} from './Section';

const Stack = createStackNavigator();
/**
 * Kept outside the render, since a new function as `component` would remount the screen each time.
 */
const Screen = () => <TLContainer hideTabBar />;
const nothing = () => {};
const long = 'The extraordinarily long journey of a small town detective';

/**
 * Each key serves as React key, section title and route name. 'Two names' isn't seen in its
 * header, because `headerTitle` draws the title there.
 */
const headers = {
  Short: {title: 'Home'},
  Long: {title: long, headerRight: () => <HeaderRight icon="share" title="Share" onPress={nothing} />},
  'Two names': {headerTitle: () => <HeaderTitle title="The Bridge" otherTitle="Bron/Broen" />},
  Modal: {
    title: 'Write a comment',
    // Set by hand, as a stack gives its first screen no back button.
    headerLeft: () => <HeaderBackImage modal />,
    headerRight: () => <HeaderRight title="Send" onPress={nothing} />,
  },
};

export function Headers() {
  // Called once here and shared, because a hook may not be called inside the `map` callback below.
  const usual = useHeaderOptions();
  return (
    <>
      {Object.entries(headers).map(([name, options]) => (
        <Section key={name} title={name} file="headers">
          <View style={{height: 96}}>
            <NavigationIndependentTree>
              <NavigationContainer>
                <Stack.Navigator screenOptions={{...usual, cardStyle: connectedCardStyle}}>
                  <Stack.Screen name={name} component={Screen} options={options} />
                </Stack.Navigator>
              </NavigationContainer>
            </NavigationIndependentTree>
          </View>
        </Section>
      ))}
      <Section title="MarqueeText" file="marquee">
        <View style={{backgroundColor: Colors.darkGrey, padding: 10, gap: 10}}>
          <MarqueeText>{long}</MarqueeText>
          <MarqueeText isRound>{long}</MarqueeText>
          <MarqueeText>Short</MarqueeText>
        </View>
      </Section>
    </>
  );
}
