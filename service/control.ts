import {Hono, type HonoRequest, type MiddlewareHandler} from 'hono';

/** Makes a path slow, failing or answering something else. */
export interface Rule {
  method?: string;
  /** Without a leading "/", as in "shows/display". A "*" at its end stands for anything. */
  path: string;
  /** 0 breaks the connection instead of answering. */
  status?: number;
  /** Records are sent as JSON, text as it is. Without a status or a body, the usual answer is sent. */
  body?: unknown;
  type?: string;
  /** Milliseconds that the answer is on its way. */
  delay?: number;
  /** How often the rule holds; always, without it. */
  times?: number;
}

export interface Asked {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

export interface Start {
  seed?: string;
  /** Stops the service's clock at this moment. Without it, the clock runs. */
  now?: string;
  /** Answers in all the forms that the real service may give them. */
  loose?: boolean;
}

const KEPT_REQUESTS = 5000;

/** For tests and developers: changes the service, and tells what it was asked. */
export function createControl(reset: (start: Start) => void, setClock: (now: string) => void) {
  let rules: Rule[] = [];
  let requests: Asked[] = [];

  const routes = new Hono()
    .post('/reset', async c => {
      reset(JSON.parse((await c.req.text()) || '{}'));
      rules = [];
      requests = [];
      return c.json({});
    })
    .post('/clock', async c => {
      setClock((await c.req.json()).now);
      return c.json({});
    })
    .post('/rules', async c => {
      rules = await c.req.json();
      return c.json({});
    })
    .get('/requests', c => c.json(requests))
    .delete('/requests', c => {
      requests = [];
      return c.json({});
    });

  /** Records requests, and applies the rules. */
  const watch: MiddlewareHandler = async (c, next) => {
    const {method} = c.req;
    const path = c.req.path.slice(1);
    const asked = {method, path, query: c.req.query(), headers: c.req.header(), body: await readBody(c.req)};
    const note = (status: number) => {
      requests.push({...asked, status});
      if (requests.length > KEPT_REQUESTS) requests.shift();
    };

    const rule = rules.find(each => holds(each, method, path));
    if (rule?.times) rule.times -= 1;
    if (rule?.status === undefined && rule?.body === undefined) await next();
    else if (rule.status !== 0) c.res = answerOf(rule);
    // Now the answer is on its way: what happens meanwhile, it doesn't know.
    if (rule?.delay) await new Promise(resolve => setTimeout(resolve, rule.delay));
    note(rule?.status ?? c.res.status);
    if (rule?.status === 0) throw new BrokenConnection();
  };

  return {routes, watch};
}

/** What `fetch` throws when nobody answers. */
export class BrokenConnection extends TypeError {
  constructor() {
    super('Failed to fetch');
  }
}

function holds(rule: Rule, method: string, path: string): boolean {
  if (rule.times === 0 || (rule.method && rule.method !== method)) return false;
  return rule.path.endsWith('*') ? path.startsWith(rule.path.slice(0, -1)) : rule.path === path;
}

/** The service says why it refuses. */
const usualBody = (status: number) =>
  status >= 400 && status < 500 ? {errors: [{code: 1, text: 'No.'}]} : {};

function answerOf({status = 200, body = usualBody(status), type}: Rule): Response {
  const isText = typeof body === 'string';
  if (status === 204) return new Response(null, {status});
  return new Response(isText ? body : JSON.stringify(body), {
    status,
    headers: {'Content-Type': type ?? (isText ? 'text/html' : 'application/json')},
  });
}

/** The body: JSON as a record, a form as its parts, anything else as text. The route can still read it. */
async function readBody(request: HonoRequest): Promise<unknown> {
  if (request.header('Content-Type')?.startsWith('multipart/')) return request.parseBody();
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
