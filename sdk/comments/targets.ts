/** What can be commented on: its parameter here, and the service's name for it. */
export const targets = {
  SHOW: {id: 'showId', type: 'show'},
  EPISODE: {id: 'episodeId', type: 'episode'},
  MOVIE: {id: 'movieId', type: 'movie'},
  MEMBER: {id: 'memberId', type: 'member'},
  POLL: {id: 'pollId', type: 'sondage'},
  EVENT: {id: 'eventId', type: 'event'},
  ARTICLE: {id: 'articleId', type: 'article'},
} as const;

export type Target = keyof typeof targets;
/** The id of a target by its name: `{showId: number}` for a show, and so on. */
export type IdOf<T extends Target> = Record<(typeof targets)[T]['id'], number>;
