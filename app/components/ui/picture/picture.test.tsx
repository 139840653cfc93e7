import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {StoreProvider} from '#/app/store';
import {ImageShowPoster, ThumborImage, TitleTile} from '.';

const size = {width: 100, height: 150};
const pictures = () => screen.UNSAFE_root.findAll(({type}) => (type as unknown) === 'img');
const picture = () => pictures().at(-1);

test.each([
  [
    'signed',
    3,
    <ThumborImage
      key={1}
      source="https://a.b/c"
      fallback={<TitleTile title="Dark" width={100} />}
      {...size}
    />,
  ],
  ['plain', 2, <ImageShowPoster key={1} id={1} title="Dark" {...size} />],
])('a %s picture is tried %i times before the title takes its place', (_, tries, drawn) => {
  render(<StoreProvider>{drawn}</StoreProvider>);
  for (let time = 1; time <= tries; time++) {
    expect(screen.queryByText('Dark')).toBeNull();
    const before = picture();
    fireEvent(before as never, 'error');
    // Only a new view asks again.
    expect(picture()).not.toBe(before);
  }
  expect(screen.getByText('Dark')).toBeTruthy();
  expect(pictures()).toHaveLength(0);
});

test('a picture that had no connection comes when it is back', () => {
  const leave = ConnectivityMonitor.initialize();
  const onFail = jest.fn();
  render(
    <StoreProvider>
      <ImageShowPoster id={1} title="Dark" onFail={onFail} {...size} />
    </StoreProvider>,
  );
  act(() => fakePhone.goOffline());
  for (let time = 1; time <= 2; time++) fireEvent(picture() as never, 'error');
  expect(screen.getByText('Dark')).toBeTruthy();
  act(() => fakePhone.goOnline());
  expect(pictures()).toHaveLength(1);
  expect(onFail).not.toHaveBeenCalled();
  leave();
});
