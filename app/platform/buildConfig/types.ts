import type committed from '#/config/production.config.json';

/** What differs between builds. A build may lack any of it. */
export type BuildConfig = Partial<typeof committed>;
