import type {BlogState} from './blog/types';
import type {CommentsState} from './comments/types';
import type {HomeState} from './home/types';
import type {MembersState} from './members/types';
import type {MoviesState} from './movies/types';
import type {PersonsState} from './persons/types';
import type {PlanningState} from './planning/types';
import type {PlatformsState} from './platforms/types';
import type {PollsState} from './polls/types';
import type {ReportsState} from './reports/types';
import type {SearchsState} from './searchs/types';
import type {ShowsState} from './shows/types';
import type {SubtitlesState} from './subtitles/types';
import type {TimelinesState} from './timelines/types';

/** The SDK's slices, under the keys that the store mounts them at. */
export interface SdkState
  extends BlogState,
    CommentsState,
    HomeState,
    MembersState,
    MoviesState,
    PersonsState,
    PlanningState,
    PlatformsState,
    PollsState,
    ReportsState,
    SearchsState,
    ShowsState,
    SubtitlesState,
    TimelinesState {}
