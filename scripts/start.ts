import {bin, liveTogether, startNode} from './lib/processes';
import {announce, startService} from './lib/service';
import {readSettings} from './lib/settings';

/** Serves the local service, and the app in the browser, updated at every change of its files. */
export async function run(options: string[]) {
  const {appPort, servicePort, env} = await readSettings(options);
  liveTogether([startService(servicePort), startNode([bin.expo, 'start', '--port', `${appPort}`], {env})]);
  await announce(appPort, servicePort);
}
