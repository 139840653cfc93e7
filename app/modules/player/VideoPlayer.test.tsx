import {act, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import type {VideoProps, VideoReport} from '#/app/platform/video';
import {LinkOpener} from '#/app/services/links';
import {VideoPlayer, type VideoPlayerHandle} from './VideoPlayer';

let say: VideoProps['onReport'];
jest.mock('#/app/platform/video', () => ({
  Video({onReport, label}: VideoProps) {
    say = onReport;
    return label;
  },
}));

type States = VideoReport['state'][];

test.each<[States, isOpen: boolean]>([
  [['playing', 'paused'], false],
  [['playing', 'paused', 'playing'], true],
  [['playing', 'enlarged', 'paused'], true],
  [['playing', 'paused', 'enlarged'], true],
  [['playing', 'enlarged', 'paused', 'reduced'], false],
])('a while after %j, a video is still there: %j', (states, isOpen) => {
  jest.useFakeTimers();
  const video = createRef<VideoPlayerHandle>();
  render(<VideoPlayer ref={video} slug="a" />);
  act(() => video.current?.playVideo());
  for (const state of states) act(() => say({state}));
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.toJSON() !== null).toBe(isOpen);
});

test.each<[States, isOutside: boolean]>([
  [['failed'], true],
  [['ready', 'failed'], true],
  [['ready', 'paused'], true],
  [['ready', 'playing', 'failed'], false],
])('after %j, the next touch leads to YouTube: %j', (states, isOutside) => {
  jest.useFakeTimers();
  const leave = jest.spyOn(LinkOpener, 'openDeeplink').mockResolvedValue();
  const video = createRef<VideoPlayerHandle>();
  render(<VideoPlayer ref={video} slug="a" />);
  act(() => video.current?.playVideo());
  for (const state of states) {
    act(() => say({state}));
    // Some fail late, and one that is paused closes by itself.
    act(() => jest.advanceTimersByTime(5000));
  }
  act(() => video.current?.playVideo());
  expect(leave).toHaveBeenCalledTimes(isOutside ? 1 : 0);
  leave.mockRestore();
});
