/*
 * Plays reports of the network to `ConnectivityMonitor` and checks the events, the connection the
 * client knows at that moment, and the answers of the getters. `open` builds a fresh app for each
 * test and returns `report`, the monitor's own listener.
 */
import type {NetworkState} from '#/app/platform/network';

jest.mock('#/app/platform/network', () => ({network: {read: jest.fn(), subscribe: jest.fn()}}));

const wifi = {type: 'wifi', isConnected: true, isInternetReachable: true, ipAddress: '10.0.0.2'};
const cellular = {...wifi, type: 'cellular'};
const none = {type: 'none', isConnected: false, isInternetReachable: false, ipAddress: null};
/**
 * The nulls matter: `hasNetwork` counts only a clear false as disconnected.
 */
const unknown = {type: 'unknown', isConnected: null, isInternetReachable: null, ipAddress: null};

beforeEach(() => jest.useFakeTimers());

/** The app, just opened: nothing is known of the network yet. */
function open(page = 'HomePage') {
  // The monitor keeps its state in module variables, so only a new copy begins without any. The
  // modules are required after this, so that the test and the monitor share the same copies.
  jest.resetModules();
  // Makes a new response for each call, as a body can be read only once. The line break has to be
  // trimmed from the address.
  globalThis.fetch = jest.fn(async () => new Response('81.2.69.142\n'));
  const {network} = jest.requireMock<typeof import('#/app/platform/network')>('#/app/platform/network');
  const {ConnectivityMonitor} = require('./connectivity') as typeof import('./connectivity');
  const {AppStateTracker} = require('./appState') as typeof import('./appState');
  const {events} = require('./events') as typeof import('./events');
  const {ApiSdk} = require('#/sdk') as typeof import('#/sdk');
  AppStateTracker.setPage(page);

  const heard: string[] = [];
  const names = ['showConnectionBanner', 'hideConnectionBanner', 'refreshHomeEvent'] as const;
  // A tab that refreshes asks the service at once, so the client has to know the connection first.
  for (const name of names) events.on(name, () => heard.push(`${name} on ${ApiSdk.getUserConnection()}`));
  ConnectivityMonitor.initialize();
  const report = jest.mocked(network.subscribe).mock.lastCall?.[0] as (state: NetworkState) => void;
  return {ConnectivityMonitor, network: jest.mocked(network), heard, report};
}

// From Wi-Fi to cellular no banner is up, so nothing is heard. A second "none" finds the banner
// raised already, and a second "cellular" finds it gone.
test.each([
  ['is there', [wifi, cellular], []],
  ['is lost', [wifi, none, none], ['showConnectionBanner on none']],
  [
    'comes back',
    [wifi, none, cellular, cellular],
    ['showConnectionBanner on none', 'hideConnectionBanner on cellular', 'refreshHomeEvent on cellular'],
  ],
])('the connection %s', (_, reports, expected) => {
  const {heard, report} = open();
  for (const state of reports) report(state);
  expect(heard).toEqual(expected);
});

test('an app opened without a connection shows the banner late, and hides it again', async () => {
  const {ConnectivityMonitor, heard, network, report} = open('AgendaPage');
  expect(ConnectivityMonitor.hasNetwork()).toBe(true);
  report(unknown);
  network.read.mockResolvedValue(unknown);
  // Reaches the monitor's first look after three seconds and lets its reading of the network
  // settle.
  await jest.advanceTimersByTimeAsync(3000);
  expect(ConnectivityMonitor.hasNetwork()).toBe(false);
  // Still not connected, so the banner has to stay until Wi-Fi is reported.
  report(unknown);
  report(wifi);
  // The first look doesn't tell the client, which therefore still says "wifi" when the banner
  // appears. The agenda isn't refreshed on return.
  expect(heard).toEqual(['showConnectionBanner on wifi', 'hideConnectionBanner on wifi']);
});

test('a network without a way to Google is as good as any, as long as the service answers', async () => {
  const {ConnectivityMonitor, report} = open();
  const {api} = require('#/sdk/core/client') as typeof import('#/sdk/core/client');
  report({...wifi, isInternetReachable: false});
  // The failure itself is of no interest here, only what the client learns from it about the
  // service.
  const ask = () => api.get('shows/display').catch(() => undefined);
  await ask();
  expect([ConnectivityMonitor.hasNetwork(), ConnectivityMonitor.isOffline()]).toEqual([true, false]);
  // The network is still there, but the service no longer answers, and that alone makes the app
  // offline.
  jest.mocked(fetch).mockRejectedValue(new TypeError('Failed to fetch'));
  await ask();
  expect([ConnectivityMonitor.hasNetwork(), ConnectivityMonitor.isOffline()]).toEqual([true, true]);
});

test('the public address is asked for once, and replaces the local one', async () => {
  const {ConnectivityMonitor, report} = open();
  report(wifi);
  // The first request is still under way, so this report must not start another.
  report(wifi);
  expect(ConnectivityMonitor.getIp()).toBe('10.0.0.2');
  // No time has to pass; this only lets the pending answer arrive.
  await jest.advanceTimersByTimeAsync(0);
  expect(ConnectivityMonitor.getIp()).toBe('81.2.69.142');
  expect(fetch).toHaveBeenCalledTimes(1);
});
