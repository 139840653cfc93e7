import type {ChildProcess} from 'node:child_process';
import {startNode} from './processes';

/** Starts the local service, anew when one of its files changes. Other machines reach it if `host` is our address. */
export function startService(port: number, host = 'localhost'): ChildProcess {
  const watching = ['--watch', '--watch-preserve-output'];
  return startNode([...watching, '--require', 'tsx/cjs', 'service/server.ts'], {
    env: {SERVICE_PORT: `${port}`, SERVICE_HOST: host},
  });
}

/** Waits until the app and the service answer, and says where. */
export async function announce(appPort: number, servicePort: number): Promise<void> {
  const app = `http://localhost:${appPort}`;
  const service = `http://localhost:${servicePort}`;
  await answerOf(`${service}/__control/requests`);
  const page = await (await answerOf(app)).text();
  // The first bundle takes a while, so it is requested before the address is printed.
  const script = /<script src="([^"]+)"/.exec(page)?.[1];
  if (script) await (await fetch(new URL(script, app))).arrayBuffer();
  process.stdout.write(`\n  The app      ${app}\n  The service  ${service}\n\n`);
}

async function answerOf(url: string): Promise<Response> {
  for (;;) {
    try {
      return await fetch(url);
    } catch {
      await new Promise(resolve => setTimeout(resolve, 200));
    }
  }
}
