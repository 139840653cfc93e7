interface Crumb {
  data?: Record<string, unknown>;
}

/** Queries carry tokens, passwords and addresses of members; the path says enough. */
const withoutQuery = (value: unknown) =>
  typeof value === 'string' && /^https?:/.test(value) ? value.replace(/[?#].*$/s, '') : value;

export function cleaned<T extends Crumb>(breadcrumb: T): T {
  if (!breadcrumb.data) return breadcrumb;
  const data = Object.entries(breadcrumb.data).map(([name, value]) => [name, withoutQuery(value)]);
  return {...breadcrumb, data: Object.fromEntries(data)};
}
