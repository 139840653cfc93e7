import type {BadgesPayloads} from './badges/types';
import type {BlogPayloads} from './blog/types';
import type {CommentsPayloads} from './comments/types';
import type {HomePayloads} from './home/types';
import type {MembersPayloads} from './members/types';
import type {MoviesPayloads} from './movies/types';
import type {PersonsPayloads} from './persons/types';
import type {PlanningPayloads} from './planning/types';
import type {PlatformsPayloads} from './platforms/types';
import type {PollsPayloads} from './polls/types';
import type {ReportsPayloads} from './reports/types';
import type {SearchsPayloads} from './searchs/types';
import type {ShowsPayloads} from './shows/types';
import type {SubtitlesPayloads} from './subtitles/types';
import type {TimelinesPayloads} from './timelines/types';

/** Every plain action of the SDK, by its type, with what it carries. Types are one name space for the whole store. */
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
