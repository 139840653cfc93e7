import {type ComponentType, useDeferredValue, useEffect, useState} from 'react';
import {HeaderModal} from '#/app/components/ui/headers';
import {ToCome} from '#/app/components/ui/toCome';
import type {RouteName, ScreenProps} from '#/app/services/routes';
import {screens, type TabName, tabNames, tabs} from './screens';

type AnyScreen = ComponentType<ScreenProps<RouteName>>;

const loaded = new Map<RouteName, AnyScreen>();

async function prepare(name: RouteName) {
  const file = loaded.has(name) ? undefined : await screens[name].load?.();
  if (file) loaded.set(name, (file as Record<RouteName, AnyScreen>)[name]);
}

/** True after the first render, which shows everything at once. */
let isUnderWay = false;

const nothingToDo = () => new Promise(resolve => requestIdleCallback(resolve));

/** Loads the tabs' own pages before they are opened, and that of the open tab before the first render. */
export async function prepareTabs(open: TabName = 'home') {
  await prepare(tabs[open]);
  for (const tab of tabNames) {
    await nothingToDo();
    isUnderWay = true;
    await prepare(tabs[tab]);
  }
}

/** Loads the code of a screen when it is first opened. */
export function LazyScreen(props: ScreenProps<RouteName>) {
  const {name} = props.route;
  const [Screen, setScreen] = useState(() => loaded.get(name));
  useEffect(() => {
    if (!Screen) void prepare(name).then(() => setScreen(() => loaded.get(name)));
  }, [name, Screen]);

  // Deferred, so that the tab or card responds before a heavy screen has rendered.
  const Drawn = useDeferredValue(Screen, isUnderWay ? null : Screen);
  if (Drawn) return <Drawn {...props} />;
  return screens[name].load ? null : <Placeholder {...props} />;
}

/** For screens that don't exist yet: shows developers the name, and everybody a way back. */
function Placeholder({navigation, route: {name}}: ScreenProps<RouteName>) {
  const isModal = navigation.getState()?.routeNames.includes('Connected');
  const drawsHeader = isModal || screens[name].isBare;
  return (
    <>
      {drawsHeader && <HeaderModal title="" />}
      <ToCome name={name} />
    </>
  );
}
