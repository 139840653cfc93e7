import type committed from '#/config/production.config.json';

/** The settings in which builds differ. A build may lack any of them. */
export type BuildConfig = Partial<typeof committed>;
