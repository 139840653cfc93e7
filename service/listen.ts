import {serve} from '@hono/node-server';
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import {createService} from '.';

type Report = (request: Request, status: number, milliseconds: number) => void;

interface Listening {
  /** Any free one, by default. */
  port?: number;
  /** Only this machine reaches the service, unless this is the machine's address in its network. */
  host?: string;
  /** Called with each answer; status 0 is a broken connection. */
  report?: Report;
}

/** Starts a new service. */
export function listen({port = 0, host = 'localhost', report = () => undefined}: Listening = {}) {
  return new Promise<{port: number; fetch: typeof fetch; close(): void}>((resolve, reject) => {
    let answer: typeof fetch;
    const server = serve(
      {
        port,
        hostname: host === 'localhost' ? '127.0.0.1' : host,
        fetch: async (request, {outgoing}) => {
          const began = performance.now();
          try {
            const answered = await answer(request);
            report(request, answered.status, performance.now() - began);
            return answered;
          } catch {
            report(request, 0, performance.now() - began);
            outgoing.destroy();
            return RESPONSE_ALREADY_SENT;
          }
        },
      },
      // The records hold absolute addresses of pictures, so the port must be known first.
      ({port}) => {
        answer = createService({host: `http://${host}:${port}`}).fetch;
        resolve({port, fetch: answer, close: () => server.close()});
      },
    ).on('error', reject);
  });
}
