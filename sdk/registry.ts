import * as account from './account';
import * as badges from './badges';
import * as blog from './blog';
import * as comments from './comments';
import type {Changes, ChangesPayloads} from './core/layers';
import * as device from './device';
import * as friends from './friends';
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
import * as sync from './sync';
import * as timelines from './timelines';

/**
 * The requests of every resource of the service, by name. A resource's folder has its records (`types`), its requests
 * (`actions`), the state (`reducers`) and how it is read (`selectors`). New ones are only registered here.
 */
export const operations = {
  account: account.actions,
  device: device.actions,
  friends: friends.actions,
  sync: sync.actions,
  badges: badges.actions,
  blog: blog.actions,
  comments: comments.actions,
  home: home.actions,
  members: members.actions,
  movies: movies.actions,
  persons: persons.actions,
  planning: planning.actions,
  platforms: platforms.actions,
  polls: polls.actions,
  reports: reports.actions,
  searchs: searchs.actions,
  shows: shows.actions,
  subtitles: subtitles.actions,
  timelines: timelines.actions,
};

/** The payload of each action of the SDK, by type. */
export interface SdkPayloads
  extends ChangesPayloads,
    account.AccountPayloads,
    device.DevicePayloads,
    friends.FriendsPayloads,
    sync.SyncPayloads,
    badges.BadgesPayloads,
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
  ...badges.reducers,
  ...friends.reducers,
  ...sync.reducers,
  ...blog.reducers,
  ...comments.reducers,
  ...home.reducers,
  ...members.reducers,
  ...movies.reducers,
  ...persons.reducers,
  ...planning.reducers,
  ...platforms.reducers,
  ...polls.reducers,
  ...shows.reducers,
  ...subtitles.reducers,
  ...timelines.reducers,
};

type Slices = {[Name in keyof typeof sdkReducers]: ReturnType<(typeof sdkReducers)[Name]>};
export interface SdkState extends Slices {
  changes: Changes;
}
