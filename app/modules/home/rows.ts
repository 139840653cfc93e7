import {DeviceConfig} from '#/app/services/deviceConfig';
import type {RootState} from '#/app/store';
import {getHomeBlocks} from '#/sdk/home/selectors';
import type {HomeBlock} from '#/sdk/home/types';
import {getUser} from '#/sdk/members/selectors';
import {isEditorial} from './language';

/** What the home has by itself. */
export type OwnRow =
  'search' | 'welcome' | 'signIn' | 'featured' | 'poll' | 'trending' | 'news' | 'firstAd' | 'lastAd';
/** What the service composes. Colours and ads follow its place. */
export interface BlockRow {
  block: HomeBlock;
  place: number;
}
export type HomeRow = OwnRow | BlockRow;

/** Editors try their articles on it. */
const testBlock: HomeBlock = {type: 'post', id: 14958, title: 'Admin'};

/** The home from its top to its end. Until the service has composed one, there is only what stands above its blocks. */
export function rowsOf(state: RootState, isComposed = getHomeBlocks(state).length > 0): HomeRow[] {
  const blocks = getHomeBlocks(state);
  const isVisitor = state.user.token === false;
  if (isEditorial()) {
    const opening: OwnRow[] = isVisitor
      ? ['search', 'welcome', 'signIn', 'featured']
      : ['search', 'featured'];
    const isTester = !isVisitor && DeviceConfig.getIsHomeTester(getUser(state)?.id ?? 0);
    return isComposed ? [...opening, ...mixed(isTester ? [...blocks, testBlock] : blocks, 'poll')] : opening;
  }
  const opening: OwnRow[] = isVisitor
    ? ['search', 'welcome', 'signIn', 'firstAd']
    : ['search', 'welcome', 'firstAd'];
  return isComposed ? [...opening, ...mixed(blocks), 'news', 'lastAd'] : opening;
}

/** Two rows of the home's own stand among the first blocks. */
const mixed = ([first, second, ...others]: readonly HomeBlock[], poll?: 'poll'): HomeRow[] =>
  [first, poll, second, 'trending' as const, ...others].flatMap((row, place) =>
    typeof row === 'object' ? {block: row, place} : (row ?? []),
  );

/** The same for the same row of another answer. Blocks of posts are kept under it. */
export function keyOf(row: HomeRow): string {
  if (typeof row === 'string') return row;
  const {type, id, slug = '', endpoint, config = {}} = row.block;
  if (type === 'category') return String(id);
  if (type === 'post') return `post ${id}`;
  return type === 'meta' ? `${endpoint} ${config.platform_id ?? config.banner_id ?? ''}` : slug;
}
