import {
  CommonActions,
  type NavigationContainerRef,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import type {Routes} from './routes';

type Params<R extends keyof Routes> = undefined extends Routes[R]
  ? [params?: Routes[R]]
  : [params: Routes[R]];

/** Opens a screen over the one that asks, even where that shows another title of the same kind. */
export function usePush() {
  const navigation = useNavigation();
  return <R extends keyof Routes>(name: R, ...[params]: Params<R>) =>
    navigation.dispatch(StackActions.push(name, params));
}

let navigator: NavigationContainerRef<Routes> | null = null;

/** Opens screens for code that is none. Without a navigator on screen nothing happens. */
export const NavigationService = {
  /** The root on screen hands itself in, and nothing when it goes. */
  setTopLevelNavigator(next: NavigationContainerRef<Routes> | null) {
    navigator = next;
    // Phones have no stage.
    if (globalThis.tellvantis) tellvantis.push = NavigationService.push;
  },
  navigate<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    navigator?.dispatch(CommonActions.navigate(name, params));
  },
  /** Always a new card, even where one of that name is held. */
  push<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    navigator?.dispatch(StackActions.push(name, params));
  },
  /** Leaves this route alone on the stack. */
  resetAt<R extends keyof Routes>(name: R, ...[params]: Params<R>) {
    navigator?.dispatch(CommonActions.reset({index: 0, routes: [{name, params}]}));
  },
  /** The topmost route, a dialog over the tabs included. */
  getTopRouter: (): string | null => navigator?.getRootState()?.routes.at(-1)?.name ?? null,
};
