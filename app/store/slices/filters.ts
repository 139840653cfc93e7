import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {
  getDefaultFilters,
  type PushKind,
  type SearchChoice,
  type FilterSections as Sections,
  type StoredFilters,
} from '#/app/services/storage/filters';
import type {Member} from '#/sdk/members/types';
import {slice} from '../slice';

interface FiltersState extends Sections {
  /** Whether the account's settings have been read. */
  initialized: boolean;
  /** The results tab of the search. */
  selectedTab: number;
}

/** The settings of a section that are on or off. */
type Switch<S extends keyof Sections> = {
  [K in keyof Sections[S]]: Sections[S][K] extends boolean ? K : never;
}[keyof Sections[S]];
type SearchList = Exclude<keyof Sections['search'], 'FILTER_SEARCH_ENABLED'>;
export type ShowSwitch = Switch<'shows'>;
export type MovieSwitch = Switch<'movies'>;
export type ProfileSwitch = Switch<'profile'>;

/** Of the lists of titles on a profile. */
export type ListSettings = Pick<Sections, 'shows' | 'movies'>;

/** Its other settings. The action that changes one has its name. */
type Choices<S extends keyof Sections> = Omit<Sections[S], Switch<S> | `${string}_ID`>;

export interface FiltersActions
  extends Choices<'episodes'>,
    Choices<'seasons'>,
    Choices<'comments'>,
    Choices<'agenda'>,
    Choices<'profile'> {
  /** The stored settings. The member's record overrides them later. */
  FILTER_INIT: StoredFilters | null;
  /** Several at once, since each change reads the lists again. */
  FILTER_LISTS: {kind: keyof ListSettings; changes: Partial<ListSettings[keyof ListSettings]>};
  FILTER_PROFILE_ADD: ProfileSwitch;
  FILTER_PROFILE_REMOVE: ProfileSwitch;
  FILTER_PROFILE_ENABLED_BADGE: undefined;
  FILTER_PROFILE_DISABLED_BADGE: undefined;
  FILTER_TAGS_RESET: undefined;
  FILTER_SEARCH_ENABLED: {enabled: boolean};
  FILTER_SEARCH_ADD: {filter: SearchList; value: SearchChoice[]};
  FILTER_SEARCH_REMOVE: {filter: SearchList};
  FILTER_SEARCH_SELECTED_TAB: {selectedTab: number};
}

/** Changes one section and keeps the other objects. */
function change<S extends keyof Sections>(
  held: FiltersState,
  section: S,
  changes: Partial<Sections[S]>,
): FiltersState {
  return {...held, [section]: {...held[section], ...changes}};
}

/** For actions named after the setting that they change. */
const choose =
  <S extends keyof Sections, K extends keyof Sections[S]>(section: S, name: K) =>
  (held: FiltersState, value: Sections[S][K]) =>
    change(held, section, {[name]: value} as unknown as Partial<Sections[S]>);

/** For actions that switch one of a section's settings. */
const flip =
  <S extends keyof Sections>(section: S, isOn: boolean) =>
  (held: FiltersState, name: Switch<S>) =>
    change(held, section, {[name]: isOn} as Partial<Sections[S]>);

function restore(_: FiltersState, stored: StoredFilters | null): FiltersState {
  const defaults = getDefaultFilters();
  const sections = Object.keys(defaults) as (keyof Sections)[];
  const laidOver = sections.map(name => [name, {...defaults[name], ...stored?.[name]}]);
  return {...(Object.fromEntries(laidOver) as Sections), initialized: true, selectedTab: 0};
}

/** "site_locale" stands for the language of the interface. */
const commentLang = (language: string | null | undefined, locale: string | null | undefined) =>
  (language === 'site_locale' ? locale : language) ?? null;

function withMember(held: FiltersState, {member}: {member?: Member}): FiltersState {
  if (!member) return held;
  const {options = {}, locale = null} = member;
  const {profile} = held;
  return change(held, 'profile', {
    FILTER_PROFILE_OPTION_NOTATION: options.notation ?? profile.FILTER_PROFILE_OPTION_NOTATION,
    FILTER_PROFILE_EPISODE_SPECIALS: options.specials ?? profile.FILTER_PROFILE_EPISODE_SPECIALS,
    FILTER_PROFILE_EPISODE_GLOBAL: options.global ?? profile.FILTER_PROFILE_EPISODE_GLOBAL,
    FILTER_PROFILE_NEWSLETTERS: Boolean(options.mail_hebdo && options.mail_mois),
    FILTER_PROFILE_COUNTRY: options.country || DeviceConfig.getDeviceCountry(),
    FILTER_PROFILE_CONTENT_LANG: options.language || 'original',
    FILTER_PROFILE_UI_LANG: locale,
    FILTER_PROFILE_COMMENT_LANG: commentLang(options.comment_language, locale) || getCurrentLang(),
  });
}

function withOption(held: FiltersState, option: {name: string; value: unknown}): FiltersState {
  const value = String(option.value);
  if (option.name === 'country') return change(held, 'profile', {FILTER_PROFILE_COUNTRY: value});
  if (option.name === 'language') return change(held, 'profile', {FILTER_PROFILE_CONTENT_LANG: value});
  if (option.name === 'comment_language') return chooseCommentLang(held, value);
  return held;
}
const chooseCommentLang = (held: FiltersState, language: string | null) =>
  change(held, 'profile', {
    FILTER_PROFILE_COMMENT_LANG: commentLang(language, held.profile.FILTER_PROFILE_UI_LANG),
  });

/** Each kind of messages with its switch. The id of its subscription has the same name with `_ID`. */
export const pushSettings = {
  notifications: 'FILTER_PROFILE_OPTION_PUSH_NOTIF',
  unread: 'FILTER_PROFILE_OPTION_PUSH_UNREAD',
  unseen: 'FILTER_PROFILE_OPTION_PUSH_UNSEEN',
} as const satisfies Record<PushKind, ProfileSwitch>;

function withPush(held: FiltersState, kind: string, id: number | null): FiltersState {
  const name = pushSettings[kind as PushKind];
  if (!name) return held;
  // Turning off the badge doesn't turn off the messages.
  const isPushed = id !== null || (kind !== 'notifications' && held.profile.FILTER_PROFILE_OPTION_PUSH);
  return change(held, 'profile', {
    FILTER_PROFILE_OPTION_PUSH: isPushed,
    [name]: id !== null,
    [`${name}_ID`]: id,
  });
}

export const filters = slice<FiltersState>(
  {...getDefaultFilters(), initialized: false, selectedTab: 0},
  {
    FILTER_INIT: restore,
    FETCH_USER: withMember,
    UPDATE_OPTION: withOption,
    UPDATE_LOCALE: (held, {locale}) => change(held, 'profile', {FILTER_PROFILE_UI_LANG: locale}),

    FILTER_LISTS: (held, {kind, changes}) => change(held, kind, changes),
    FILTER_TAGS_RESET: held => ({
      ...held,
      shows: {...held.shows, FILTER_SHOW_TAGS_INCLUDED: [], FILTER_SHOW_TAGS_EXCLUDED: []},
      movies: {...held.movies, FILTER_MOVIE_TAGS_INCLUDED: [], FILTER_MOVIE_TAGS_EXCLUDED: []},
    }),

    FILTER_EPISODES_ORDER: choose('episodes', 'FILTER_EPISODES_ORDER'),
    FILTER_EPISODES_LIMIT: choose('episodes', 'FILTER_EPISODES_LIMIT'),
    FILTER_EPISODES_SORT_ORDER: choose('episodes', 'FILTER_EPISODES_SORT_ORDER'),
    FILTER_SEASON_ORDER: choose('seasons', 'FILTER_SEASON_ORDER'),
    FILTER_COMMENTS_ORDER: choose('comments', 'FILTER_COMMENTS_ORDER'),
    FILTER_AGENDA_ORDER: choose('agenda', 'FILTER_AGENDA_ORDER'),

    FILTER_PROFILE_ADD: flip('profile', true),
    FILTER_PROFILE_REMOVE: flip('profile', false),
    FILTER_TAB_ORDER: choose('profile', 'FILTER_TAB_ORDER'),
    FILTER_PROFILE_COUNTRY: choose('profile', 'FILTER_PROFILE_COUNTRY'),
    FILTER_PROFILE_UI_LANG: choose('profile', 'FILTER_PROFILE_UI_LANG'),
    FILTER_PROFILE_CONTENT_LANG: choose('profile', 'FILTER_PROFILE_CONTENT_LANG'),
    FILTER_PROFILE_COMMENT_LANG: chooseCommentLang,
    FILTER_BADGE_ORDER: choose('profile', 'FILTER_BADGE_ORDER'),
    FILTER_PROFILE_ENABLED_BADGE: held => change(held, 'profile', {FILTER_PROFILE_OPTION_PUSH_BADGE: true}),
    FILTER_PROFILE_DISABLED_BADGE: held => change(held, 'profile', {FILTER_PROFILE_OPTION_PUSH_BADGE: false}),
    PUSH_SUBSCRIBED: (held, {subscription}) =>
      subscription?.id ? withPush(held, subscription.type, subscription.id) : held,
    PUSH_ENDED: (held, {subscription}) => (subscription ? withPush(held, subscription.type, null) : held),

    FILTER_SEARCH_ENABLED: (held, {enabled}) => change(held, 'search', {FILTER_SEARCH_ENABLED: enabled}),
    FILTER_SEARCH_ADD: (held, {filter, value}) => change(held, 'search', {[filter]: value}),
    FILTER_SEARCH_REMOVE: (held, {filter}) => change(held, 'search', {[filter]: []}),
    FILTER_SEARCH_SELECTED_TAB: (held, {selectedTab}) => ({...held, selectedTab}),
  },
);
