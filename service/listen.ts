import {serve} from '@hono/node-server';
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import {createService} from '.';

type Report = (request: Request, status: number, milliseconds: number) => void;

/**
 * Starts a new service on a port, by default any free one. `report` is called with each answer; status 0 is a broken
 * connection.
 */
export function listen(port = 0, report: Report = () => undefined) {
  return new Promise<{port: number; fetch: typeof fetch; close(): void}>((resolve, reject) => {
    let answer: typeof fetch;
    const server = serve(
      {
        port,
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
        answer = createService({host: `http://localhost:${port}`}).fetch;
        resolve({port, fetch: answer, close: () => server.close()});
      },
    ).on('error', reject);
  });
}
