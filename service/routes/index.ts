import type {Routes} from '../route';
import {account} from './account';
import {badges} from './badges';
import {comments} from './comments';
import {episodes} from './episodes';
import {friends} from './friends';
import {home} from './home';
import {members} from './members';
import {movies} from './movies';
import {persons} from './persons';
import {planning} from './planning';
import {platforms} from './platforms';
import {polls} from './polls';
import {push} from './push';
import {radio} from './radio';
import {reports} from './reports';
import {searchs} from './searchs';
import {seasons} from './seasons';
import {shows} from './shows';
import {subtitles} from './subtitles';
import {sync} from './sync';
import {tags} from './tags';
import {timelines} from './timelines';

/** Everything the remote API answers: one file per resource. */
export const routes: Routes = {
  ...account,
  ...members,
  ...friends,
  ...badges,
  ...push,
  ...sync,
  ...shows,
  ...seasons,
  ...episodes,
  ...subtitles,
  ...tags,
  ...movies,
  ...persons,
  ...planning,
  ...platforms,
  ...searchs,
  ...timelines,
  ...comments,
  ...polls,
  ...home,
  ...radio,
  ...reports,
};
