import {readAfterMarks, trackMark} from './marks';

test('lists wait for a mark, but not for one that hangs', async () => {
  jest.useFakeTimers();
  const read = jest.fn(async () => 'list');
  void trackMark(new Promise(() => {}));
  void readAfterMarks(read);
  await jest.advanceTimersByTimeAsync(3000);
  expect(read).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(7000);
  expect(read).toHaveBeenCalledTimes(1);
});
