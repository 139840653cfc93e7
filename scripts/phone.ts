import {bin, liveTogether, startNode} from './lib/processes';
import {startService} from './lib/service';
import {readSettings} from './lib/settings';

/** `npm run ios`, `npm run android`: builds the phone's app and starts it there, with the local service beside it. */
export async function run([platform = 'ios', ...options]: string[]) {
  const {appPort, servicePort, env} = await readSettings(['--platform', platform]);
  liveTogether([
    startService(servicePort, {isOpen: true}),
    startNode([bin.expo, `run:${platform}`, '--port', `${appPort}`, ...options], {env, stdio: 'inherit'}),
  ]);
}
