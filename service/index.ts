import {Hono} from 'hono';
import {cors} from 'hono/cors';
import {answerAll, refuse} from './api';
import {BrokenConnection, createControl, type Start} from './control';
import {blog} from './hosts/blog';
import type {Env} from './hosts/env';
import {search} from './hosts/search';
import {site} from './hosts/site';
import {sound} from './hosts/sound';
import {videos} from './hosts/videos';
import {loosely, refuseLoosely} from './loose';
import {pictures} from './pictures';
import {Refusal} from './route';
import {routes} from './routes';
import {triggers} from './triggers';
import {createWorld} from './world';

/**
 * All hosts that the app speaks to: the API, the web site with its blog, the search engine, the pictures. `fetch` has
 * the signature of the platform's, so that tests can replace that one.
 */
export function createService({host, ...start}: Start & {host?: string} = {}) {
  let clock: string | undefined;
  function worldAt({seed = 'default', now}: Start) {
    clock = now;
    return createWorld({seed, host, now: () => (clock ? Date.parse(clock) : Date.now())});
  }
  let world = worldAt(start);
  let isLoose = start.loose;
  const control = createControl(
    next => {
      world = worldAt(next);
      isLoose = next.loose;
    },
    now => {
      clock = now;
    },
  );

  const app = new Hono<Env>()
    .use((c, next) => {
      c.set('world', world);
      return next();
    })
    // No web page may read its log, which holds the passwords that developers type.
    .route('/__control', control.routes)
    .route('/__control', triggers)
    .all('/__control/*', c => c.notFound())
    .use(cors({maxAge: 86_400}))
    .use(control.watch)
    .use((c, next) => (isLoose ? loosely(c, next) : next()))
    .route('/', answerAll(routes))
    .route('/', pictures)
    .route('/', blog)
    .route('/', search)
    .route('/', sound)
    .route('/', videos)
    .route('/', site)
    .notFound(({req}) => refuse(new Refusal(404, `Nobody answers ${req.method} ${req.path}.`, 404)))
    .onError(error => {
      if (error instanceof BrokenConnection) throw error;
      if (!(error instanceof Refusal)) return refuse(new Refusal(500, error.stack ?? error.message, 500));
      return isLoose ? refuseLoosely(error) : refuse(error);
    });

  return {
    fetch: async (input: string | URL | Request, init?: RequestInit): Promise<Response> =>
      app.fetch(new Request(input, init)),
  };
}
