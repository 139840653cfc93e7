import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {reportMovedRows, WatchedCheckBox} from './watchedCheckBox';

/** The next title takes the place of the one that was marked. */
function Row({onMark}: {onMark: (id: number) => void}) {
  const [id, setId] = useState(1);
  const mark = () => {
    onMark(id);
    setId(id + 1);
  };
  return <WatchedCheckBox label="Watched" of={id} onPress={mark} />;
}

test('however often somebody touches a tick in a row, it marks one title', async () => {
  const marked: number[] = [];
  jest.useFakeTimers();
  render(<Row onMark={id => marked.push(id)} />);
  const touch = (timestamp: number, pageY = 300) =>
    act(async () => {
      jest.setSystemTime(timestamp);
      fireEvent.press(screen.getByRole('checkbox'), {nativeEvent: {timestamp, pageX: 20, pageY}});
    });
  for (let at = 5000; at <= 6200; at += 300) await touch(at);
  expect(marked).toEqual([1]);
  await touch(6300, 400);
  await touch(7000);
  // The clock was set back.
  await touch(4000);
  expect(marked).toEqual([1, 2, 3, 4]);
});

test('a touch on a row that has just come there marks nothing', async () => {
  const marked: number[] = [];
  jest.useFakeTimers();
  render(<Row onMark={id => marked.push(id)} />);
  const touch = async () => {
    fireEvent(screen.getByRole('checkbox'), 'pressIn');
    await act(async () => fireEvent.press(screen.getByRole('checkbox')));
  };
  reportMovedRows();
  jest.advanceTimersByTime(300);
  await touch();
  expect(marked).toEqual([]);
  jest.advanceTimersByTime(300);
  await touch();
  expect(marked).toEqual([1]);
});
