import type {MiddlewareHandler} from 'hono';
import type {Env} from './hosts/env';
import type {Refusal} from './route';

/**
 * The real service is less tidy than this one. Here each answer takes the forms that it may have there: numbers as
 * texts, "1" for true, null for what is missing, a list for an empty record, status 200 for a refusal.
 */
export const loosely: MiddlewareHandler<Env> = async (c, next) => {
  const {json} = c;
  const path = c.req.path.slice(1);
  // The search engine is another company's.
  if (path !== 'multi_search') {
    const loose = (answer: object) => json(loosen(odd[path]?.(answer as never) ?? answer) as object);
    c.json = loose as typeof json;
  }
  await next();
};

export const refuseLoosely = ({code, message}: Refusal): Response =>
  Response.json({errors: [{code: String(code), text: message}]});

function loosen(value: unknown): unknown {
  if (value === undefined || value === '') return null;
  if (typeof value === 'number') return String(value);
  if (typeof value === 'boolean') return value ? '1' : '0';
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(loosen);
  const fields = Object.entries(value);
  if (fields.length === 0) return [];
  return Object.fromEntries(fields.map(([name, field]) => [name, (oddFields[name] ?? loosen)(field)]));
}

const oddFields: Record<string, (field: unknown) => unknown> = {
  /** A show that was watched to its end has no next episode. */
  next: field => loosen(field ?? {id: null, title: null, code: null, date: null}),
  /** What the editor of an article left empty. */
  acf: field =>
    field && {
      podcast_url: '',
      podcast_is_live: false,
      podcast_title: null,
      podcast_picture: false,
      timecode: '',
      external_link: '',
      youtube_url: null,
      comments: false,
      ...field,
    },
};

type Fields = Record<string, unknown>;

const withoutId = ({member: {id, ...member}}: {member: Fields}) => ({member});

/** Whole answers, by path. */
const odd: Record<string, (answer: never) => unknown> = {
  'members/locale': withoutId,
  'members/avatar': withoutId,
  'members/banner': withoutId,
  'members/notifications': ({notifications}: {notifications: Fields[]}) => ({
    notifications: notifications.map(({text, html, seen, ...rest}) => ({
      ...rest,
      text: sentence(text),
      html: sentence(html),
      seen: seen || '0',
    })),
  }),
  'home/popular_articles': ({articles}: {articles: Fields[]}) => ({
    articles: articles.map(({content, excerpt, ...article}) => article),
  }),
  'shows/posters': ({posters}: {posters: string[]}) => ({posters: posters.map(poster => ({poster}))}),
};

/** The names in it are written otherwise than in the records. */
const sentence = (text: unknown) => String(text).replaceAll('’', '&#039;').replaceAll(' & ', ' &amp; ');
