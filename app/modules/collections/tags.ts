import type {Tag} from '#/sdk/shows/types';

/** Joins tags as the service takes them. */
export const joinTags = (tags: readonly Tag[]) => tags.map(({tag}) => tag).join(',') || undefined;
