import {
  CommonActions,
  type NavigationContainerRef,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import {createContext, use} from 'react';
import {events} from './events';
import type {Destination, RouteName, Routes} from './routes';

type Params<R extends keyof Routes> = undefined extends Routes[R]
  ? [params?: Routes[R]]
  : [params: Routes[R]];

/**
 * Gives the function that opens a screen. It always adds a card, also over one of the same name that shows another
 * title.
 */
export function usePush() {
  const navigation = useNavigation();
  return <R extends keyof Routes>(name: R, ...[params]: Params<R>) => {
    if (!isOpen(name, params)) navigation.dispatch(StackActions.push(name, params));
  };
}

/** Whether the page around came from below, over the tabs. */
export const OverTabs = createContext(false);

/**
 * Like `usePush`, for whatever may stand on a page that came from below. There it gives nothing: other pages open in
 * the tabs, which would close this one, and those under it.
 */
export function useOpen(): ReturnType<typeof usePush> | undefined {
  const push = usePush();
  return use(OverTabs) ? undefined : push;
}

let navigator: NavigationContainerRef<Routes> | null = null;

/** What the second touch of a double tap wants is on the screen already. */
function isOpen(name: string, params?: object) {
  const open = navigator?.getCurrentRoute();
  return open?.name === name && JSON.stringify(open.params) === JSON.stringify(params);
}

/** Opens screens for code outside of components. Does nothing while no navigator is mounted. */
export const NavigationService = {
  /** The ref of the mounted navigation container. */
  setTopLevelNavigator(next: NavigationContainerRef<Routes> | null) {
    navigator = next;
    // A real phone has none.
    if (!globalThis.tellvantis) return;
    tellvantis.push = NavigationService.push;
    tellvantis.leavePage = () => navigator?.canGoBack() && navigator.goBack();
  },
  /** Goes back to the page where it lies further down in its stack. */
  navigate<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    events.emit('pageOpened');
    navigator?.dispatch(CommonActions.navigate(name, params, {pop: true}));
  },
  /** Adds a card, as `usePush` does. */
  push<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    events.emit('pageOpened');
    if (!isOpen(name, params)) navigator?.dispatch(StackActions.push(name, params));
  },
  /** Adds a card for what was found, such as by a link. */
  open([name, params]: Destination) {
    NavigationService.push(name, ...([params] as [never]));
  },
  /** Leaves this route alone on the stack. */
  resetAt<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    // The second touch of a double tap would begin the page anew.
    if (navigator?.getCurrentRoute()?.name === name) return;
    navigator?.dispatch(CommonActions.reset({index: 0, routes: [{name, params}]}));
  },
  /** Whether the page is open in the tab in front, perhaps below others. */
  isInTab(name: RouteName): boolean {
    const tabs = navigator?.getRootState?.()?.routes[0]?.state;
    const stack = tabs?.routes[tabs.index ?? 0]?.state;
    return stack?.routes.some(route => route.name === name) ?? false;
  },
  /** Runs once a page over the tabs has closed: at once if it isn't open. */
  afterClosing(name: RouteName, run: () => void) {
    const isOpen = () => navigator?.getRootState()?.routes.at(-1)?.name === name;
    if (!isOpen()) return run();
    const stop = navigator?.addListener('state', () => {
      if (isOpen()) return;
      stop?.();
      run();
    });
  },
};
