import * as badges from './badges';
import * as blog from './blog';
import * as comments from './comments';
import * as home from './home';
import * as members from './members';
import * as movies from './movies';
import * as persons from './persons';
import * as planning from './planning';
import * as platforms from './platforms';
import * as polls from './polls';
import * as reports from './reports';
import * as searchs from './searchs';
import * as shows from './shows';
import * as subtitles from './subtitles';
import * as timelines from './timelines';

/**
 * Every resource of the service, by name. Its folder has the records (`types`), the requests (`actions`), the state
 * (`reducers`) and its selectors. New ones are only registered here.
 */
export const SdkRegistry = {
  badges,
  blog,
  comments,
  home,
  members,
  movies,
  persons,
  planning,
  platforms,
  polls,
  reports,
  searchs,
  shows,
  subtitles,
  timelines,
};

/** The payload of each action of the SDK, by type. */
export interface SdkPayloads
  extends badges.BadgesPayloads,
    blog.BlogPayloads,
    comments.CommentsPayloads,
    home.HomePayloads,
    members.MembersPayloads,
    movies.MoviesPayloads,
    persons.PersonsPayloads,
    planning.PlanningPayloads,
    platforms.PlatformsPayloads,
    polls.PollsPayloads,
    reports.ReportsPayloads,
    searchs.SearchsPayloads,
    shows.ShowsPayloads,
    subtitles.SubtitlesPayloads,
    timelines.TimelinesPayloads {}

/** The SDK's slices of the store, by resource. */
export const sdkReducers = {
  ...blog.reducers,
  ...comments.reducers,
  ...home.reducers,
  ...members.reducers,
  ...movies.reducers,
  ...persons.reducers,
  ...planning.reducers,
  ...platforms.reducers,
  ...polls.reducers,
  ...reports.reducers,
  ...searchs.reducers,
  ...shows.reducers,
  ...subtitles.reducers,
  ...timelines.reducers,
};

type Slices = {[Name in keyof typeof sdkReducers]: ReturnType<(typeof sdkReducers)[Name]>};
export interface SdkState extends Slices {}
