import {type BadgesPayloads, badges} from './badges';
import {type BlogPayloads, blog} from './blog';
import {type CommentsPayloads, comments} from './comments';
import {type HomePayloads, home} from './home';
import {type MembersPayloads, members} from './members';
import {type MoviesPayloads, movies} from './movies';
import {type PersonsPayloads, persons} from './persons';
import {type PlanningPayloads, planning} from './planning';
import {type PlatformsPayloads, platforms} from './platforms';
import {type PollsPayloads, polls} from './polls';
import {type ReportsPayloads, reports} from './reports';
import {type SearchsPayloads, searchs} from './searchs';
import {type ShowsPayloads, shows} from './shows';
import {type SubtitlesPayloads, subtitles} from './subtitles';
import {type TimelinesPayloads, timelines} from './timelines';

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
  extends BadgesPayloads,
    BlogPayloads,
    CommentsPayloads,
    HomePayloads,
    MembersPayloads,
    MoviesPayloads,
    PersonsPayloads,
    PlanningPayloads,
    PlatformsPayloads,
    PollsPayloads,
    ReportsPayloads,
    SearchsPayloads,
    ShowsPayloads,
    SubtitlesPayloads,
    TimelinesPayloads {}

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
