/*
 * Drives the root stack with real navigation actions and compares where the member ends up. Each
 * table row is a string of steps, dispatched in order through one container ref; `whereAmI` then
 * reads the root state and puts it into words. Pages and tab bar are mocked to draw nothing, so
 * the outcome rests on the routers and on the places in `screens`.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {StoreProvider} from '#/app/store';
import {RootStack} from './stacks';

jest.mock('./LazyScreen', () => ({LazyScreen: () => null}));
jest.mock('./TabBar', () => ({TabBar: () => null}));

// Hidden cards freeze a moment after they are covered.
beforeEach(() => void jest.useFakeTimers());

const app = createNavigationContainerRef();

/** "profile: ProfilePage > FilterProfilePage", or what lies over the tabs: "modal: WelcomePage". */
function whereAmI() {
  const root = app.getRootState() as NavigationState;
  const namesOf = (routes: {name: string}[]) => routes.map(({name}) => name).join(' > ');
  // The tabs are always the root's first route, so an index above 0 means that something covers
  // them. Slicing from 1 leaves the covering cards alone.
  if (root.index > 0) return `modal: ${namesOf(root.routes.slice(1))}`;
  // Each tab route carries the state of its own stack, so the path is root, tabs, open tab, cards.
  const tabs = root.routes[0]?.state as NavigationState;
  const open = tabs.routes[tabs.index];
  return `${open?.name}: ${namesOf(open?.state?.routes ?? [])}`;
}

const ways = {
  '+': (name: string) => StackActions.push(name),
  '=': (name: string) => CommonActions.reset({routes: [{name}]}),
  '<': () => CommonActions.goBack(),
};

// "+" before a name pushes it, "=" leaves it alone on its stack, "<" is Android's way back; the other names are
// navigated to.
test.each`
  opened                                                       | where
  ${'AgendaPage ShowPagePage'}                                 | ${'agenda: AgendaPage > ShowPagePage'}
  ${'ProfilePage NotificationsPage'}                           | ${'home: HomePage > NotificationsPage'}
  ${'FeedPage FilterShowPage'}                                 | ${'modal: FilterShowPage'}
  ${'FeedPage ShowPagePage ActorPage ShowPagePage'}            | ${'feed: FeedPage > ShowPagePage'}
  ${'FeedPage ShowPagePage +ShowPagePage'}                     | ${'feed: FeedPage > ShowPagePage > ShowPagePage'}
  ${'FeedPage PollSinglePage FeedPage +PollSinglePage'}        | ${'home: HomePage > PollSinglePage > PollSinglePage'}
  ${'FeedPage ShowPagePage HomePage FeedPage'}                 | ${'feed: FeedPage'}
  ${'FeedPage ShowPagePage FeedPage'}                          | ${'feed: FeedPage'}
  ${'AgendaPage FilterAgendaPage MoviePagePage'}               | ${'agenda: AgendaPage > MoviePagePage'}
  ${'FilterAgendaPage MoviePagePage'}                          | ${'home: HomePage > MoviePagePage'}
  ${'AgendaPage FilterAgendaPage LoginPage FilterProfilePage'} | ${'profile: ProfilePage > FilterProfilePage'}
  ${'FeedPage LoginPage LostPasswordPage =WelcomePage'}        | ${'modal: WelcomePage'}
  ${'=WelcomePage <'}                                          | ${'home: HomePage'}
  ${'FeedPage =Connected FilterAgendaPage MoviePagePage'}      | ${'home: HomePage > MoviePagePage'}
  ${'=Connected =WelcomePage <'}                               | ${'home: HomePage'}
  ${'FeedPage ShowPagePage FilterShowPage <'}                  | ${'feed: FeedPage > ShowPagePage'}
  ${'FeedPage ShowPagePage < <'}                               | ${'home: HomePage'}
`('$opened leads to $where', ({opened, where}: {opened: string; where: string}) => {
  render(
    <StoreProvider>
      <NavigationContainer ref={app}>
        <RootStack />
      </NavigationContainer>
    </StoreProvider>,
  );
  for (const step of opened.split(' ')) {
    // A plain name has no entry for its first letter, so `way` is undefined and the whole step is
    // navigated to. "+ShowPagePage" finds "+" and pushes "ShowPagePage".
    const way = ways[step[0] as keyof typeof ways];
    // One `act` per step lets the navigators render the new state before the next action meets it.
    act(() => app.dispatch(way ? way(step.slice(1)) : CommonActions.navigate(step)));
  }
  // For "FilterAgendaPage MoviePagePage" the first step covers the tabs; the second is found in
  // home, the open tab, which closes the modal and leaves "home: HomePage > MoviePagePage".
  expect(whereAmI()).toBe(where);
});
