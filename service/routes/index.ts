import type {Routes} from '../route';
import {account} from './account';
import {badges} from './badges';
import {episodes} from './episodes';
import {friends} from './friends';
import {members} from './members';
import {push} from './push';
import {seasons} from './seasons';
import {shows} from './shows';
import {subtitles} from './subtitles';
import {sync} from './sync';
import {tags} from './tags';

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
};
