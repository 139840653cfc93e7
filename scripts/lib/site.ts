import type {AddressInfo} from 'node:net';
import {serve} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';
import {Hono} from 'hono';
import {compress} from 'hono/compress';

/** Serves an exported browser build. Port 0 is any free one. Addresses without a file get the app. */
export function serveSite(folder: string, port: number): Promise<number> {
  const site = new Hono()
    .use(compress())
    .use('/_expo/*', async (c, next) => {
      await next();
      c.header('Cache-Control', 'public, max-age=31536000, immutable');
    })
    .use(serveStatic({root: folder}))
    .get('*', serveStatic({root: folder, path: 'index.html'}));
  return new Promise(resolve => {
    serve({fetch: site.fetch, port}, address => resolve((address as AddressInfo).port));
  });
}
