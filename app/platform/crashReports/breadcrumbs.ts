interface Crumb {
  message?: string;
  data?: Record<string, unknown>;
}

/** Without the query, which may contain tokens, passwords and e-mail addresses. */
function withoutQueries(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(/(https?:[^\s?#]*)[?#]\S*/gi, '$1');
  return Array.isArray(value) ? value.map(withoutQueries) : value;
}

/** A request's query by itself, as the phones' own part of the crash reporter notes it: "http.query". */
const QUERY = /query|fragment/i;

export function cleaned<T extends Crumb>(breadcrumb: T): T {
  const data = Object.entries(breadcrumb.data ?? {}).flatMap(([name, value]) =>
    QUERY.test(name) ? [] : [[name, withoutQueries(value)]],
  );
  return {...breadcrumb, message: withoutQueries(breadcrumb.message), data: Object.fromEntries(data)};
}
