import type {Badge} from '#/sdk/badges/types';

/** What a member can win. */
export const BADGES: Pick<Badge, 'id' | 'name' | 'description'>[] = [
  {id: 1, name: 'First popcorn', description: 'Marked a first episode as watched.'},
  {id: 2, name: 'Night owl', description: 'Watched five episodes between midnight and five in the morning.'},
  {id: 3, name: 'One more episode', description: 'Watched eight episodes of one show in a day.'},
  {id: 4, name: 'Season finale', description: 'Finished a whole season.'},
  {id: 5, name: 'To the bitter end', description: 'Finished a show of at least ten seasons.'},
  {id: 6, name: 'Critic', description: 'Rated one hundred episodes.'},
  {id: 7, name: 'Hard to please', description: 'Gave a single star, and meant it.'},
  {id: 8, name: 'Wordsmith', description: 'Wrote one thousand words of comments.'},
  {id: 9, name: 'Good company', description: 'Made ten friends.'},
  {id: 10, name: 'Archivist', description: 'Put twenty shows away.'},
  {id: 11, name: 'Globetrotter', description: 'Watched shows from fifteen countries.'},
  {id: 12, name: 'Early bird', description: 'Watched an episode on the day it came out.'},
  {id: 13, name: 'Marathon', description: 'Watched something every day for thirty days.'},
  {id: 14, name: 'Matinée', description: 'Watched fifty movies.'},
  {id: 15, name: 'Double feature', description: 'Watched two movies in one day.'},
  {id: 16, name: 'Pollster', description: 'Answered twenty-five polls.'},
  {id: 17, name: 'Anniversary', description: 'Has been a member for a year.'},
  {id: 18, name: 'Old hand', description: 'Has been a member for ten years.'},
  {id: 19, name: 'Collector', description: 'Follows one hundred shows.'},
  {id: 20, name: 'Subtitled', description: 'Watched ten shows in a language of their own.'},
  {id: 21, name: 'Detective', description: 'Finished five crime shows.'},
  {id: 22, name: 'Stargazer', description: 'Finished five science fiction shows.'},
  {id: 23, name: 'Happy tears', description: 'Gave five stars to a drama.'},
  {id: 24, name: 'Going up', description: 'Found the elevator.'},
];

/** The badge that a hidden button gives. */
export const ELEVATOR_BADGE = 24;
