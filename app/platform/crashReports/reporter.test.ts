import {NativeModules} from 'react-native';

const captureEnvelope = jest.fn();
const initNativeSdk = jest.fn(async () => true);

/** The reporter's own part on a phone, which has noted a request with its query. */
const known: Record<string, unknown> = {
  initNativeSdk,
  captureEnvelope,
  fetchNativeDeviceContexts: async () => ({
    breadcrumbs: [{data: {url: 'https://api.example/members/auth', 'http.query': 'password=1234'}}],
  }),
};
NativeModules.RNSentry = new Proxy(known, {get: (of, name: string) => of[name] ?? (async () => null)});
const {crashReports}: typeof import('./index') = require('./index');

test('a report lacks the queries of requests that the phone noted by itself', async () => {
  const sent = new Promise<string>(resolve => captureEnvelope.mockImplementation(resolve));
  crashReports.start({address: 'https://key@reports.example/1', release: 'ios-1.0.0', distribution: '1'});
  crashReports.report('A fault');
  const report = Buffer.from(await sent, 'base64').toString();
  expect(report).toContain('https://api.example/members/auth');
  expect(report).not.toContain('1234');
  // What the phone reports without us has only this.
  expect(initNativeSdk).toHaveBeenCalledWith(expect.objectContaining({enableNetworkBreadcrumbs: false}));
});
