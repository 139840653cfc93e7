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
  const isVisitor = state.user.token === false;
  const isEdited = isEditorial();
  const isTester = isEdited && !isVisitor && DeviceConfig.getIsHomeTester(getUser(state)?.id ?? 0);
  const [first, second, ...others] = getHomeBlocks(state);
  const blocks = [first, isEdited && 'poll', second, 'trending', ...others, isTester && testBlock] as const;
  const rows = [
    'search',
    (isVisitor || !isEdited) && 'welcome',
    isVisitor && 'signIn',
    isEdited ? 'featured' : 'firstAd',
    ...(isComposed ? blocks.map((row, place) => (typeof row === 'object' ? {block: row, place} : row)) : []),
    isComposed && !isEdited && 'news',
    isComposed && !isEdited && 'lastAd',
  ] as const;
  return rows.filter(row => row !== false && row !== undefined);
}

/** The key of a row, the same in another answer. Blocks of posts are kept under it. */
export function keyOf(row: HomeRow): string {
  // A tag may be called "news", too.
  if (typeof row === 'string') return `own ${row}`;
  const {type, id, slug = '', endpoint, config = {}} = row.block;
  if (type === 'category') return String(id);
  if (type === 'post') return `post ${id}`;
  if (type === 'custom') return `page ${slug}`;
  return type === 'meta' ? `${endpoint} ${config.platform_id ?? config.banner_id ?? ''}` : slug;
}
