import {createServer} from 'node:net';
import {parseArgs} from 'node:util';
import {Problem} from './processes';

/** The user's settings: the ports, and which phone the browser imitates. */
export async function readSettings(options: string[]) {
  const {platform} = parseArgs({args: options, options: {platform: {type: 'string', default: 'ios'}}}).values;
  if (platform !== 'ios' && platform !== 'android') {
    throw new Problem(`--platform is ios or android, not ${platform}.`);
  }
  const appPort = await portOf('APP_PORT', 8081);
  const servicePort = await portOf('SERVICE_PORT', 4010);
  return {
    appPort,
    servicePort,
    /** What the app's build reads of it. */
    env: {EXPO_PUBLIC_PLATFORM: platform, EXPO_PUBLIC_SERVICE: `localhost:${servicePort}`},
  };
}

async function portOf(setting: string, usual: number): Promise<number> {
  const port = Number(process.env[setting] || usual);
  // The service listens on this machine alone, the app everywhere. A Mac lets two programs share a port like that.
  if ((await isFree(port)) && (await isFree(port, '127.0.0.1'))) return port;
  throw new Problem(`Port ${port} is taken. Free it, or choose another one: ${setting}=${port + 1}`);
}

function isFree(port: number, host?: string): Promise<boolean> {
  return new Promise(resolve => {
    const server = createServer()
      .once('error', () => resolve(false))
      .listen(port, host, () => server.close(() => resolve(true)));
  });
}
