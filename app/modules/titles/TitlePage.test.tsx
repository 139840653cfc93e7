/*
 * Checks when the sections of a TitlePage send their requests and whether its tabs appear, for
 * each state of the page's record. Each row sets the shared given, which Page reads as it renders,
 * and the sections write their names into asked.
 */
import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {Load} from '#/app/store/useLoad';
import {openScreen} from '#/app/testing';
import {TitlePage, useSection} from './TitlePage';

/**
 * Shared by all rows, so it is emptied before each one.
 */
const asked: string[] = [];
/**
 * Reports no items. The comments still have a tab because they are fixed, while news has none.
 */
function Section({name}: {name: string}) {
  useSection(0, [], async () => asked.push(name));
  return <Text>{name}</Text>;
}

let given: {state?: Load['state']; isCached?: boolean; asksAtOnce?: boolean};
const Page = () => (
  <TitlePage
    kind="show"
    id={1}
    title="Fjellheim"
    load={{state: given.state ?? 'loading', again: async () => {}}}
    isCached={given.isCached ?? false}
    picture={() => null}
    backdrop={null}
    header={null}
    facts={null}
    asksAtOnce={given.asksAtOnce}
    sections={[
      {name: 'news', content: <Section name="news" />},
      {name: 'comments', tab: 'Comments', isFixed: true, content: <Section name="comments" />},
    ]}
  />
);

const all = ['news', 'comments'];

// Each row holds a name, the page's state, the requests expected in order, and whether there are
// tabs.
test.each<[string, typeof given, string[], boolean]>([
  ['of a title that isn’t known wait for it', {}, [], false],
  ['that need no more than its id don’t', {asksAtOnce: true}, all, false],
  ['of a known one ask at once', {isCached: true}, all, true],
  ['miss no field of an answer', {state: 'ready'}, all, true],
  ['of what can’t be read are left out', {asksAtOnce: true, state: 'failed'}, [], false],
])('sections %s', async (_, page, requests, hasTabs) => {
  // Comes before the page opens, because its sections wait for an animation frame that the clock
  // must control.
  jest.useFakeTimers();
  given = page;
  asked.length = 0;
  openScreen(Page);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked).toEqual(requests);
  // One tab or none: true becomes 1.
  expect(screen.queryAllByRole('tab')).toHaveLength(Number(hasTabs));
});
