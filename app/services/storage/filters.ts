import type {StoredFilters} from '#/app/store/slices/filters';

type ProfileSetting = keyof NonNullable<StoredFilters['profile']>;

/** Settings of the profile that have always lain under the names of the service's options and kinds of push. */
const storedNames: {[K in ProfileSetting]?: string} = {
  FILTER_PROFILE_EPISODE_SPECIALS: 'specials',
  FILTER_PROFILE_EPISODE_GLOBAL: 'global',
  FILTER_PROFILE_OPTION_NOTATION: 'notation',
  FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY: 'youtube_autoplay',
  FILTER_PROFILE_OPTION_RADIO: 'radio',
  FILTER_PROFILE_OPTION_SPOILER: 'spoiler',
  FILTER_PROFILE_NEWSLETTERS: 'newsletters',
  FILTER_PROFILE_NOTIF_NEWS: 'notification_news',
  FILTER_PROFILE_OPTION_PUSH_NOTIF: 'notifications',
  FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: 'notifications_ID',
  FILTER_PROFILE_OPTION_PUSH_UNSEEN: 'unseen',
  FILTER_PROFILE_OPTION_PUSH_UNSEEN_ID: 'unseen_ID',
  FILTER_PROFILE_OPTION_PUSH_UNREAD: 'unread',
  FILTER_PROFILE_OPTION_PUSH_UNREAD_ID: 'unread_ID',
};
const names = Object.fromEntries(Object.entries(storedNames).map(([name, stored]) => [stored, name]));

function rename(filters: StoredFilters | null, to: Record<string, string>): StoredFilters | null {
  const profile = Object.entries(filters?.profile ?? {}).map(([name, value]) => [to[name] ?? name, value]);
  return filters && {...filters, profile: Object.fromEntries(profile)};
}

export const asFilters = {
  read: (text: string) => rename(JSON.parse(text), names),
  write: (filters: StoredFilters | null) => JSON.stringify(rename(filters, storedNames)),
};
