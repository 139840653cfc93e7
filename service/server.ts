/*
 * Starts the service on the port and host of the environment, or on localhost:4010, and prints a
 * line for the requests worth seeing.
 */
import {listen} from './listen';

const {SERVICE_PORT = 4010, SERVICE_HOST: host = 'localhost'} = process.env;
void listen({port: Number(SERVICE_PORT), host, report}).then(({port}) =>
  say(`The service answers on http://${host}:${port}`),
);

/** Only logged if they fail: pictures, and requests that control the service. */
const QUIET = /^\/(pictures|resized|images|beam|platforms\/\d|__control)/;

/** Logs one line per request, failures in red. */
function report({method, url}: Request, status: number, ms: number): void {
  const {pathname, searchParams} = new URL(url);
  const isFine = status >= 200 && status < 400;
  // A picture that answers 404 stays silent, one that answers 500 is logged. Elsewhere only
  // successful OPTIONS requests are left out.
  if (QUIET.test(pathname) ? isFine || status === 404 : isFine && method === 'OPTIONS') return;
  // `SECRET` matches anywhere in a name, so `user_email` is masked because it contains "mail".
  const query = [...searchParams]
    .map(([name, value]) => ` ${name}=${SECRET.test(name) ? '…' : value}`)
    .join('');
  const line = `${method.padEnd(6)} ${String(status).padStart(3)} ${ms.toFixed(0).padStart(4)} ms  ${pathname.slice(1)}${query}`;
  say(isFine ? line : `\u001b[31m${line}${status === 404 ? '  (nobody answers this)' : ''}\u001b[0m`);
}

const SECRET = /pass|token|key|mail|find|cookie|nonce|hash/i;

function say(line: string): void {
  process.stdout.write(`${line}\n`);
}
