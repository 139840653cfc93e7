import {existsSync} from 'node:fs';
import {homedir, networkInterfaces} from 'node:os';
import {join} from 'node:path';
import {bin, liveTogether, Problem, runCommand, startNode} from './lib/processes';
import {startService} from './lib/service';
import {readSettings} from './lib/settings';

/** `npm run ios`, `npm run android`: builds the phone's app and starts it there, with the local service beside it. */
export async function run([platform = 'ios', ...options]: string[]) {
  const {appPort, servicePort, env} = await readSettings(['--platform', platform]);
  // A simulator shares this computer's `localhost`, but an iPhone has its own.
  const isIPhone = platform === 'ios' && options.some(option => /^(-d|--device)\b/.test(option));
  const host = isIPhone ? ownAddress() : 'localhost';
  if (platform === 'android') setInterval(() => bringService(servicePort), 3000).unref();
  liveTogether([
    startService(servicePort, host),
    startNode([bin.expo, `run:${platform}`, '--port', `${appPort}`, ...options], {
      env: {...env, EXPO_PUBLIC_SERVICE: `${host}:${servicePort}`},
      stdio: 'inherit',
    }),
  ]);
}

function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap(each => each ?? []);
  const own = addresses.find(({family, internal}) => family === 'IPv4' && !internal);
  if (own) return own.address;
  throw new Problem('An iPhone reaches the local service through the network, and this computer is in none.');
}

/**
 * Lets Android phones and emulators find the service on their own `localhost`, as Expo does it for the app. Again and
 * again, since one may start or be connected at any time.
 */
async function bringService(port: number) {
  const {output} = await runCommand(adb(), ['devices']);
  for (const [, device = ''] of output.matchAll(/^(\S+)\tdevice$/gm)) {
    await runCommand(adb(), ['-s', device, 'reverse', `tcp:${port}`, `tcp:${port}`]);
  }
}

/** Android's tool, where its SDK usually lies. */
function adb(): string {
  const {ANDROID_HOME = '', ANDROID_SDK_ROOT = ''} = process.env;
  const usual = ['Library/Android/sdk', 'Android/Sdk', 'AppData/Local/Android/Sdk'];
  const folders = [ANDROID_HOME, ANDROID_SDK_ROOT, ...usual.map(folder => join(homedir(), folder))];
  const found = folders.find(folder => folder && existsSync(join(folder, 'platform-tools')));
  return found ? join(found, 'platform-tools/adb') : 'adb';
}
