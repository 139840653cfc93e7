import {type Context, Hono} from 'hono';
import type {Env} from './hosts/env';
import {type Call, Refusal, type Routes} from './route';

/** Behaves like the remote API: its headers, several ids in one parameter, its errors. */
export function answerAll(routes: Routes): Hono<Env> {
  const api = new Hono<Env>();
  for (const [route, answer] of Object.entries(routes)) {
    const [method = '', path] = route.split(' ');
    api.on(method, `/${path}`, async c => {
      const record = await answer(await readCall(c));
      return record === undefined || record === null ? c.body(null, 204) : c.json(record);
    });
  }
  return api;
}

export function refuse({code, message, status}: Refusal): Response {
  return Response.json({errors: [{code, text: message}]}, {status});
}

async function readCall(c: Context<Env>): Promise<Call> {
  if (!c.req.header('X-Tellvantis-Key')) throw new Refusal(1001, 'Invalid API key.');
  if (!c.req.header('X-Tellvantis-Version')) throw new Refusal(1002, 'Invalid API version.');

  const {world} = c.var;
  const token = c.req.header('X-Tellvantis-Token');
  const memberId = token ? (world.tokens.get(token) ?? null) : null;
  if (token && memberId === null) throw new Refusal(2001, 'Invalid token.');

  const query = c.req.query();
  const isForm = c.req.header('Content-Type')?.startsWith('multipart/') ?? false;
  const body = isForm ? await c.req.parseBody() : await readJson(c);
  const ids = String(query.id ?? body.id ?? '')
    .split(',')
    .map(Number)
    .filter(id => id > 0);
  return {world, memberId, query, ids, body};
}

async function readJson(c: Context): Promise<Record<string, unknown>> {
  const text = await c.req.text();
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    throw new Refusal(1003, 'The body is not valid JSON.');
  }
}
