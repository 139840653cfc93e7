import Module from 'node:module';
import {join} from 'node:path';

/** Node's module resolution. It has no public name, and is the only place to redirect packages. */
const loader = Module as unknown as {
  _resolveFilename(request: string, ...rest: unknown[]): string;
};
const find = loader._resolveFilename;

/** Lets Node load the app's files, with the browser's replacements for devices and vendors. */
export function playDevices() {
  Object.assign(globalThis, {__DEV__: false});
  process.env.EXPO_OS = 'web';
  loader._resolveFilename = function (request, ...rest) {
    const facility = /^#\/app\/platform\/\w+$/.test(request);
    if (facility) return find.call(this, join(process.cwd(), request.slice(2), 'index.web'), ...rest);
    if (request === 'expo-constants') return join(__dirname, 'noExpo.ts');
    return find.call(this, request === 'react-native' ? 'react-native-web' : request, ...rest);
  };
}
