import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {StackNavigatorProps} from '@react-navigation/stack';
import {act, render} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {handInStore} from '#/sdk/testing';
import {HeaderTitle} from './components/ui/headers';
import {Overlays} from './components/ui/overlays';
import {screens} from './routers/screens';
import type {RouteName, Routes, ScreenProps} from './services/routes';
import {AppStore, StoreProvider} from './store';

handInStore(AppStore);

/** The app's own navigator has transitions that tests would wait for. */
function StillStack(props: StackNavigatorProps) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({key}, index) => {
        const {options, render} = descriptors[key] ?? {};
        return (
          <View key={key} aria-hidden={index !== state.index}>
            {options?.title && <HeaderTitle title={options.title} />}
            {options?.headerRight?.({})}
            {render?.()}
          </View>
        );
      })}
    </NavigationContent>
  );
}
const Stack = createNavigatorFactory(StillStack)();
const Nothing = () => null;

/**
 * Shows a screen, or a part of one, as it stands in the app: with the store, a header, room for sheets and dialogs, a
 * way back, and other screens to open. `where()` tells which one is open now, and what it was told.
 *
 *     const {where} = openScreen(ActorPage, {actor});
 *     fireEvent.press(await screen.findByLabelText('The Tidewater Ledger'));
 *     expect(where()).toMatchObject({name: 'ShowPagePage', params: {showId: 1}});
 */
export function openScreen<R extends RouteName>(Screen: ComponentType<ScreenProps<R>>, params?: Routes[R]) {
  const app = createNavigationContainerRef<Routes>();
  const {name} = Screen;
  const others = ['Connected', ...Object.keys(screens)].filter(other => other !== name);
  render(
    <StoreProvider>
      <Overlays>
        <NavigationContainer
          ref={app}
          initialState={{index: 1, routes: [{name: 'Connected'}, {name, params}]}}
        >
          <Stack.Navigator>
            <Stack.Screen name={name} component={Screen as ComponentType} />
            {others.map(other => (
              <Stack.Screen key={other} name={other} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Overlays>
    </StoreProvider>,
  );
  return {where: () => app.getCurrentRoute(), goBack: () => act(() => app.goBack())};
}
