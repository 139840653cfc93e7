import {exportApp} from './lib/build';
import {liveTogether} from './lib/processes';
import {announce, startService} from './lib/service';
import {readSettings} from './lib/settings';
import {serveSite} from './lib/site';

/** Serves the production build and the local service, for measuring and for demos. */
export async function run(options: string[]) {
  const {appPort, servicePort, env} = await readSettings(options);
  await exportApp('dist/preview', ['web'], {env});
  await serveSite('dist/preview', appPort);
  liveTogether([startService(servicePort)]);
  await announce(appPort, servicePort);
}
