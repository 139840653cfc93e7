import {
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type Router,
  type RouterConfigOptions,
  type StackNavigationState,
  StackRouter,
  TabActions,
  type TabNavigationState,
  TabRouter,
} from '@react-navigation/native';
import {AppStore} from '#/app/store';
import {routesOf, type TabName, tabNames, tabs} from './screens';

/*
 * Screens are opened by name alone: in the open tab if it has the screen, otherwise in the first tab that does,
 * otherwise over the tabs. `navigate` returns to an open card of that name, `push` always adds one.
 */

type StackState = StackNavigationState<ParamListBase>;
type TabState = TabNavigationState<ParamListBase>;
type AnyRouter<S extends NavigationState> = Router<S, NavigationAction>;
type Overrides<S extends NavigationState> = <A extends NavigationAction>(
  original: Router<S, A>,
) => Partial<Router<S, A>>;

/** The screen that `navigate` or `push` asks for. Other actions name none. */
function nameIn({type, payload}: NavigationAction): string | undefined {
  return type === 'NAVIGATE' || type === 'PUSH' ? (payload as {name: string}).name : undefined;
}

/** React Navigation's own `navigate` would add a second card. */
const returning = <A extends NavigationAction>(action: A): A =>
  action.type === 'NAVIGATE' ? {...action, payload: {...action.payload, pop: true, merge: true}} : action;

export const returnToCards: Overrides<StackState> = original => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(state, returning(action), options),
});

const optionsOf = (routeNames: string[]): RouterConfigOptions => ({
  routeNames,
  routeParamList: {},
  routeGetIdList: {},
});

/** The open tab: at start, the one that the member chose in the settings. */
export const getCurrentTab = () => tabNames.find(tab => tabs[tab] === AppStore.getState().router.currentTab);

/** Each tab with its first page. */
function beginTabs(): TabState {
  const state = TabRouter({initialRouteName: getCurrentTab()}).getInitialState(optionsOf(tabNames));
  return {
    ...state,
    routes: state.routes.map(route => ({...route, state: beginStack(route.name as TabName)})),
  };
}

const beginStack = (tab: TabName) =>
  StackRouter({initialRouteName: tabs[tab]}).getInitialState(optionsOf(routesOf(tab)));

/** Opens a screen in the first tab that holds it, trying the open tab first. */
function openInTabs(state: TabState, action: NavigationAction): TabState | null {
  const name = nameIn(action);
  const open = state.routes[state.index]?.name as TabName;
  const tab = [open, ...tabNames].find(each => routesOf(each).some(route => route === name));
  if (!tab) return null;

  const router = TabRouter({}) as AnyRouter<TabState>;
  const next = router.getStateForAction(state, TabActions.jumpTo(tab), optionsOf(tabNames)) as TabState;
  return {
    ...next,
    routes: next.routes.map(route =>
      route.name === tab ? {...route, state: openInStack(tab, route.state as StackState, action)} : route,
    ),
  };
}

function openInStack(tab: TabName, state: StackState, action: NavigationAction) {
  const router = StackRouter({}) as AnyRouter<StackState>;
  return router.getStateForAction(state, returning(action), optionsOf(routesOf(tab))) ?? state;
}

export const findInTabs: Overrides<TabState> = original => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(state, action, options) ?? openInTabs(state, action),
});

/** Workaround until React Navigation keeps a state of new tabs before their first change: a modal may come earlier. */
const withTabs = (state: StackState): StackState => ({
  ...state,
  routes: state.routes.map(route =>
    route.name === 'Connected' && !route.state ? {...route, state: beginTabs()} : route,
  ),
});

/** Closes a modal when it opens a screen in a tab, and never lets it replace the tabs. */
export const findUnderModals: Overrides<StackState> = original => ({
  getInitialState: options => withTabs(original.getInitialState(options)),
  // After a reset, which also begins the tabs anew if it leads to them.
  getRehydratedState: (state, options) => withTabs(original.getRehydratedState(state, options)),
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, returning(action), options);
    const connected = state.routes[0];
    if (!connected?.state) return next;
    if (next) return next.routes[0]?.name === connected.name ? next : withTabsBelow(next, connected);
    const found = openInTabs(connected.state as TabState, action);
    return found && {...state, index: 0, routes: [{...connected, state: found}]};
  },
});

const withTabsBelow = <S extends {routes: object[]}>(state: S, connected: object): S => ({
  ...state,
  index: state.routes.length,
  routes: [connected, ...state.routes],
});
