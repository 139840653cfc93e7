import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList, Text} from 'react-native';
import {getString} from '#/app/i18n';
import {useLoad} from '#/app/store/useLoad';
import {List} from './list';

type Answer = (names: string[] | undefined | Promise<never>) => Promise<void>;
let answers: Answer[] = [];
beforeEach(() => {
  answers = [];
});

/** A request that waits until the test answers it. */
const ask = () =>
  new Promise<string[] | undefined>(resolve => {
    answers.push(async names => act(async () => resolve(names)));
  });

function Cast({showId}: {showId: number}) {
  const {result = [], ...load} = useLoad(ask, [showId]);
  return (
    <List
      data={result}
      keyOf={name => name}
      renderItem={name => <Text>{name}</Text>}
      load={load}
      loading={<Text>Waiting</Text>}
      empty={<Text>Nobody</Text>}
    />
  );
}

test('a list shows that it loads, has failed or is empty, and tries again', async () => {
  render(<Cast showId={1} />);
  expect(screen.getByText('Waiting')).toBeTruthy();
  await answers[0]?.(undefined);
  expect(screen.queryByText('Nobody')).toBeNull();

  fireEvent.press(screen.getByText(getString('Modal.error.retry.button')));
  expect(screen.getByText('Waiting')).toBeTruthy();
  await answers[1]?.(Promise.reject(new Error('Network request failed')));

  fireEvent.press(screen.getByText(getString('Modal.error.retry.button')));
  await answers[2]?.([]);
  expect(screen.getByText('Nobody')).toBeTruthy();
});

test('a late answer for one show is not displayed for the next', async () => {
  render(<Cast showId={1} />);
  await answers[0]?.(['Ada']);
  expect(screen.getByText('Ada')).toBeTruthy();

  screen.rerender(<Cast showId={2} />);
  expect(screen.queryByText('Ada')).toBeNull();
  screen.rerender(<Cast showId={3} />);
  await answers[2]?.(['Cleo']);
  await answers[1]?.(['Ben']);
  expect(screen.getByText('Cleo')).toBeTruthy();
  expect(screen.queryByText('Ben')).toBeNull();
});

test('rows stay in place below a header that grows out of view, however often it is measured', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();
  render(<List data={[1, 2]} renderItem={() => null} header={<Text>Header</Text>} />);
  const measure = (height: number) =>
    fireEvent(screen.getByText('Header'), 'layout', {nativeEvent: {layout: {height}}});
  const goTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: {contentOffset: {y}, layoutMeasurement: {height: 700}},
    });
  measure(44);
  goTo(44);
  act(() => {
    measure(131);
    goTo(131);
    measure(130);
  });
  expect(scroll.mock.calls.map(([{offset}]) => offset)).toEqual([131, 130]);
});
