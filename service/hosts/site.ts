import {createHash} from 'node:crypto';
import {type Context, Hono} from 'hono';
import {html} from 'hono/html';
import settings from '../../config/production.config.json';
import type {Env} from './env';

/** The service's web site, as far as the app reads it or opens it in a browser. */
export const site = new Hono<Env>()
  /** Slug to show, for links into the app. */
  .get('/data/cache/urls.csv', ({text, var: {world}}) => {
    const rows = [...world.shows.values()].map(({id, slug, title}) => `${id},${slug},${quoted(title)}`);
    return text(['id,url,title', ...rows, ''].join('\n'), 200, {'Content-Type': 'text/csv; charset=UTF-8'});
  })
  /** Signs a member of the app in on the web site, then goes where the link led. */
  .get('/apps/xauth.php', c => {
    const {id = '', hash, path = '/'} = c.req.query();
    const secrets = [settings.API_KEY_IOS_SECRET, settings.API_KEY_ANDROID_SECRET];
    const isSigned = secrets.some(
      secret =>
        hash ===
        createHash('md5')
          .update(secret + id)
          .digest('hex'),
    );
    if (!isSigned)
      return c.html(page('This link is not signed', 'Its hash does not belong to the member.'), 403);
    const member = c.var.world.members.get(Number(id));
    return c.html(page(path, `Signed in as ${member?.login ?? `member ${id}`}.`));
  })
  /** Makes cards of the tweets in a page, as their host's own script does. */
  .get('/tweets.js', ({text}) => text(tweets, 200, {'Content-Type': 'text/javascript; charset=UTF-8'}))
  .get('/ip', ({text}) => text('203.0.113.7'))
  .get('/subtitles/:id/:file', ({text}) =>
    text('1\n00:00:01,000 --> 00:00:04,000\nPreviously …\n', 200, {'Content-Disposition': 'attachment'}),
  )
  /** Any other address that a browser opens is a page of the site. Requests of the app go on to their 404. */
  .get('*', (c, next) => (c.req.header('Accept')?.includes('text/html') ? sitePage(c) : next()));

const tweets = `
  for (const tweet of document.querySelectorAll('blockquote.twitter-tweet')) {
    tweet.style = 'margin: 0; padding: 16px; border: 1px solid #536471; border-radius: 12px; background: #15202b';
  }
`;

function sitePage(c: Context<Env>) {
  const path = c.req.path;
  const {shows, movies} = c.var.world;
  const record = [...shows.values(), ...movies.values()].find(({slug}) =>
    path.split('/').some(part => part.endsWith(slug)),
  );
  return c.html(page(record?.title ?? path, 'This page belongs to the web site.'));
}

const quoted = (text: string) => (/[",\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text);

const page = (title: string, text: string) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      body { margin: 0; min-height: 100vh; display: grid; place-content: center; padding: 24px; text-align: center;
        font: 17px/1.5 system-ui, sans-serif; color: #fff; background: linear-gradient(#2c1f5c, #0b0720); }
      h1 { margin: 0 0 8px; font-size: 28px; line-height: 1.25; }
      p { margin: 0; opacity: 0.75; }
    </style>
  </head>
  <body>
    <h1>${title}</h1>
    <p>${text}</p>
  </body>
</html>`;
