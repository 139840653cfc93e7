import {badges} from './badges';
import {blog} from './blog';
import {comments} from './comments';
import {home} from './home';
import {members} from './members';
import {movies} from './movies';
import {persons} from './persons';
import {planning} from './planning';
import {platforms} from './platforms';
import {polls} from './polls';
import {reports} from './reports';
import {searchs} from './searchs';
import {shows} from './shows';
import {subtitles} from './subtitles';
import {timelines} from './timelines';

/** Every resource of the service, by its name. */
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
