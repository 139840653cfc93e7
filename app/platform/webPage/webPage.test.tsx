/*
 * Checks which links `WebPage` opens after a given series of touches, messages and attempts to
 * leave. Each row names a case, lists the events to fire in order, and ends with the links that
 * `onLink` should get. A row without links expects that nothing opens.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {WebPage} from './index';

// What phones show, in place of the browser's.
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));

const site = 'https://site.example';
const message = (data: object) => ['message', {nativeEvent: {data: JSON.stringify(data)}}] as const;
/**
 * With `isTopFrame` false it is a frame that loads, which the page allows without passing the link
 * on.
 */
const leave = (url: string, isTopFrame = true) => ['shouldStartLoadWithRequest', {url, isTopFrame}] as const;
const touch = ['touchEnd'] as const;

test.each<[name: string, happens: (readonly [string, object?])[], ...opened: string[]]>([
  ['a script sends a link', [message({link: 'https://a'})]],
  ['a script leaves the page', [leave('https://a')]],
  ['a link is touched', [touch, message({link: 'https://a'})], 'https://a'],
  ['a link in a frame is touched', [touch, leave('https://a')], 'https://a'],
  ['scripts wait for a touch', [touch, message({link: 'https://a'}), leave('https://b')], 'https://a'],
  ['frames load', [touch, leave('https://a', false)]],
])('what opens when %s', async (_, happens, ...opened) => {
  const links: string[] = [];
  render(<WebPage label="A post" source={{markup: '', site}} onLink={link => links.push(link)} />);
  for (const [event, data] of happens) fireEvent(screen.getByLabelText('A post'), event, data);
  // Without a recent touch, `open` first awaits the answer about screen readers, so waiting
  // promises get a turn before the links are compared.
  await Promise.resolve();
  expect(links).toEqual(opened);
});
