import {type ComponentType, useDeferredValue, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeaderModal} from '#/app/components/ui/headers';
import type {RouteName, ScreenProps} from '#/app/services/routes';
import {TextRegular} from '#/app/theme/typography';
import {screens, type TabName, tabNames, tabs} from './screens';

type AnyScreen = ComponentType<ScreenProps<RouteName>>;

const loaded = new Map<RouteName, AnyScreen>();

async function prepare(name: RouteName) {
  const screen = loaded.has(name) ? undefined : await screens[name].load?.();
  if (screen) loaded.set(name, screen as AnyScreen);
}

/** From the first drawing on. That one shows everything at once. */
let isUnderWay = false;

const nothingToDo = () => new Promise(resolve => requestIdleCallback(resolve));

/**
 * Gets the tabs' own pages ready, so that they are there at the first touch. The open one is by the first drawing: on
 * phones its code only has to run.
 */
export async function prepareTabs(open: TabName = 'home') {
  await prepare(tabs[open]);
  for (const tab of tabNames) {
    await nothingToDo();
    isUnderWay = true;
    await prepare(tabs[tab]);
  }
}

/** The screen of a route, whose code comes when it is first opened. */
export function LazyScreen(props: ScreenProps<RouteName>) {
  const {name} = props.route;
  const [Screen, setScreen] = useState(() => loaded.get(name));
  useEffect(() => {
    if (!Screen) void prepare(name).then(() => setScreen(() => loaded.get(name)));
  }, [name, Screen]);

  // The tab lights up and the card begins to slide under the finger, however much there is to draw on the screen.
  const Drawn = useDeferredValue(Screen, isUnderWay ? null : Screen);
  if (Drawn) return <Drawn {...props} />;
  return screens[name].load ? null : <Placeholder {...props} />;
}

/** Keeps the place of a screen that is still to come: developers read its name, and everybody finds the way back. */
function Placeholder({navigation, route: {name}}: ScreenProps<RouteName>) {
  const isModal = navigation.getState()?.routeNames.includes('Connected');
  const drawsHeader = isModal || screens[name].isBare;
  return (
    <>
      {drawsHeader && <HeaderModal title="" />}
      <View style={styles.placeholder}>
        {__DEV__ && (
          <TextRegular fontSize={15} moreStyle={styles.name}>
            {name}
          </TextRegular>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: {opacity: 0.5},
});
