import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {useNavigationState} from '@react-navigation/native';
import {
  createStackNavigator,
  Header,
  type StackHeaderProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorBoundary} from '#/app/components/ui/errorBoundary';
import {
  connectedCardStyle,
  HeaderBackImage,
  HeaderCloseOnboarding,
  useHeaderOptions,
} from '#/app/components/ui/headers';
import {screenReader} from '#/app/platform/screenReader';
import type {ScreenProps} from '#/app/services/routes';
import {useEdges, useWindow} from '#/app/theme/layout';
import {LazyScreen} from './LazyScreen';
import {findInTabs, findUnderModals, returnToCards} from './screenRouters';
import {routesOf, type ScreenName, screens, type TabName, tabNames, tabs} from './screens';
import {TabBar} from './TabBar';
import {setAtTop} from './TabBar/atTop';
import {useCardMotion} from './transitions';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Screen = LazyScreen as ComponentType<object>;

function useCards(): StackNavigationOptions {
  const usual = useHeaderOptions();
  return {
    ...usual,
    headerStyle: [usual.headerStyle, {height: useHeaderFrame()}],
    cardStyle: connectedCardStyle,
    header: props => <CardHeader {...props} />,
    // Covered cards neither render nor follow the store.
    freezeOnBlur: true,
  };
}

/**
 * The height of the clear frame around a bar. Where screen readers go by places, it is taller than the page that it
 * lies over, so that the bar comes first.
 */
function useHeaderFrame() {
  const {header} = useEdges();
  const {height} = useWindow();
  return screenReader.goesByPlace ? 2 * height : header;
}

/** What a screen puts into the bar may fail like the screen. The way back stays. */
function CardHeader({options, ...props}: StackHeaderProps) {
  const usual = useHeaderOptions();
  const {header} = useEdges();
  return (
    <View style={[styles.header, {height: useHeaderFrame()}]}>
      <ErrorBoundary
        fallback={() => (
          <Header {...props} options={{...usual, ...(!props.back && {headerLeft: undefined})}} />
        )}
      >
        <Header {...props} options={{...options, headerStyle: [options.headerStyle, {height: header}]}} />
      </ErrorBoundary>
    </View>
  );
}

function TabStack({tab}: {tab: TabName}) {
  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={() => {
        setAtTop(undefined);
        return false;
      }}
    >
      <Stack.Navigator
        initialRouteName={tabs[tab]}
        screenOptions={{...useCards(), ...useCardMotion('fromSide')}}
        UNSTABLE_router={returnToCards}
      >
        {routesOf(tab).map(name => (
          <Stack.Screen
            key={name}
            name={name}
            component={Screen}
            options={{
              headerShown: !screens[name].isBare,
              ...(name === tabs[tab] && {headerLeft: undefined}),
            }}
          />
        ))}
      </Stack.Navigator>
    </View>
  );
}
const stacks = tabNames.map(tab => [tab, () => <TabStack tab={tab} />] as const);

const Connected = () => (
  <Tabs.Navigator
    screenOptions={{headerShown: false, freezeOnBlur: true}}
    tabBar={props => <TabBar {...props} />}
    UNSTABLE_router={findInTabs}
  >
    {stacks.map(([tab, component]) => (
      <Tabs.Screen key={tab} name={tab} component={component} />
    ))}
  </Tabs.Navigator>
);

/** The tabs, and what rises over them. */
export const RootStack = () => (
  <Stack.Navigator
    screenOptions={{
      ...useCards(),
      ...useCardMotion('fromBelow'),
      headerShown: false,
    }}
    UNSTABLE_router={findUnderModals}
  >
    <Stack.Screen name="Connected" component={Connected} />
    {routesOf('modal').map(name => (
      <Stack.Screen key={name} name={name} component={Screen} />
    ))}
  </Stack.Navigator>
);

/** On the first card, a cross leaves the onboarding. */
const useOnboardingCards = (): StackNavigationOptions => ({
  ...useCards(),
  ...useCardMotion('fromSide'),
  headerLeft: ({canGoBack}) => (canGoBack ? <HeaderBackImage /> : <HeaderCloseOnboarding />),
});

/** Whoever continues has all pages up to there in the stack. Those far below load nothing until one comes near. */
function PageOfRun(props: ScreenProps<ScreenName>) {
  const isNear = useNavigationState(
    ({routes, index}) => routes.findIndex(({key}) => key === props.route.key) >= index - 1,
  );
  const [isDrawn, setIsDrawn] = useState(isNear);
  if (isNear && !isDrawn) setIsDrawn(true);
  return isDrawn && <LazyScreen {...props} />;
}

/** The screens of the first run, which has no tabs. */
export function OnboardingStack() {
  return (
    <Stack.Navigator screenOptions={useOnboardingCards()} UNSTABLE_router={returnToCards}>
      {routesOf('onboarding').map(name => (
        <Stack.Screen
          key={name}
          name={name}
          component={PageOfRun as ComponentType<object>}
          options={{headerShown: !screens[name].isBare}}
        />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}, header: {pointerEvents: 'box-none'}});
