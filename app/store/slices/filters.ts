/*
 * Keeps the app's settings in sections such as `shows`, `search` and `profile`. `FILTER_INIT` lays
 * the stored settings over the defaults, then `FETCH_USER` lays the member's record over the
 * `profile` section, and later changes of options, language and push subscriptions update that
 * section. The order matters: `restore` rebuilds the sections from defaults and storage alone, so
 * running it after `FETCH_USER` would drop what the record brought. Handlers for a single section
 * go through `change`, which leaves the other section objects as they are.
 */
import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {
  getDefaultFilters,
  type PushKind,
  type SearchChoice,
  type FilterSections as Sections,
  type StoredFilters,
} from '#/app/services/storage/filters';
import type {Member, MemberOptions} from '#/sdk/members/types';
import {slice} from '../slice';

/**
 * The sections lie directly beside the two fields below. `change` accepts only section names, so
 * these two are set by spreading the state.
 */
interface FiltersState extends Sections {
  /** Whether the account's settings have been read. */
  initialized: boolean;
  /** The results tab of the search. */
  selectedTab: number;
}

/** The settings of a section that are on or off. */
type Switch<S extends keyof Sections> = {
  /**
   * Each boolean setting maps to its own name and the others to `never`, which vanishes from the
   * union when the mapped type is indexed. A setting typed `boolean | null` would therefore not
   * count as a switch.
   */
  [K in keyof Sections[S]]: Sections[S][K] extends boolean ? K : never;
}[keyof Sections[S]];
/**
 * `FILTER_SEARCH_REMOVE` writes an empty array to any of these, so a search setting that isn't a
 * list has to be excluded here too.
 */
type SearchList = Exclude<keyof Sections['search'], 'FILTER_SEARCH_ENABLED'>;
export type ShowSwitch = Switch<'shows'>;
export type MovieSwitch = Switch<'movies'>;
export type ProfileSwitch = Switch<'profile'>;

/** The settings for the lists of titles on a profile. */
export type ListSettings = Pick<Sections, 'shows' | 'movies'>;

/** Its other settings. The action that changes one has its name. */
type Choices<S extends keyof Sections> = Omit<Sections[S], Switch<S> | `${string}_ID`>;

/**
 * The inherited keys are setting names and action names at once, with the bare new value as
 * payload. On/off settings and `_ID` fields are left out, so they don't become actions by
 * themselves.
 */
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
  /**
   * `value` is the complete new list and replaces the held one; nothing is appended.
   */
  FILTER_SEARCH_ADD: {filter: SearchList; value: SearchChoice[]};
  FILTER_SEARCH_REMOVE: {filter: SearchList};
  FILTER_SEARCH_SELECTED_TAB: {selectedTab: number};
}

/** Changes one section and keeps the other objects. */
function change<S extends keyof Sections>(
  state: FiltersState,
  section: S,
  changes: Partial<Sections[S]>,
): FiltersState {
  // The result is a new object even if `changes` repeats the held values. A key that is present
  // with `undefined` overwrites its setting, because spreading copies it.
  return {...state, [section]: {...state[section], ...changes}};
}

/** For actions named after the setting that they change. */
const choose =
  <S extends keyof Sections, K extends keyof Sections[S]>(section: S, name: K) =>
  (state: FiltersState, value: Sections[S][K]) =>
    change(state, section, {[name]: value} as unknown as Partial<Sections[S]>);

/** For actions that switch one of a section's settings. */
const flip =
  <S extends keyof Sections>(section: S, isOn: boolean) =>
  (state: FiltersState, name: Switch<S>) =>
    change(state, section, {[name]: isOn} as Partial<Sections[S]>);

/**
 * The previous state is ignored. With `stored` null the result is the plain defaults, still marked
 * as initialized.
 */
function restore(_: FiltersState, stored: StoredFilters | null): FiltersState {
  const defaults = getDefaultFilters();
  const sections = Object.keys(defaults) as (keyof Sections)[];
  // Merging goes one level deep: a setting missing from storage keeps its default, while a stored
  // array replaces the default array whole. Names come from the defaults, so a stored section
  // unknown there is dropped.
  const laidOver = sections.map(name => [name, {...defaults[name], ...stored?.[name]}]);
  return {...(Object.fromEntries(laidOver) as Sections), initialized: true, selectedTab: 0};
}

/** "site_locale" stands for the language of the interface. */
const commentLang = (language: string | null | undefined, locale: string | null | undefined) =>
  (language === 'site_locale' ? locale : language) ?? null;

function withMember(state: FiltersState, {member}: {member?: Member}): FiltersState {
  if (!member) return state;
  const {options = {}, locale = null} = member;
  const {profile} = state;
  // With `??` an explicit `false` from the member wins and only a missing option keeps the held
  // switch. Country, content language and newsletters don't fall back on held values. One switch
  // covers two mailings: `mail_hebdo` on and `mail_mois` off gives off. A comment language of
  // "site_locale" with locale "fr" becomes "fr"; with no locale it becomes null, and
  // `getCurrentLang` decides.
  return change(state, 'profile', {
    FILTER_PROFILE_OPTION_NOTATION: options.notation ?? profile.FILTER_PROFILE_OPTION_NOTATION,
    FILTER_PROFILE_EPISODE_SPECIALS: options.specials ?? profile.FILTER_PROFILE_EPISODE_SPECIALS,
    FILTER_PROFILE_EPISODE_GLOBAL: options.global ?? profile.FILTER_PROFILE_EPISODE_GLOBAL,
    FILTER_PROFILE_NOTIF_NEWS: options.notification_news ?? profile.FILTER_PROFILE_NOTIF_NEWS,
    FILTER_PROFILE_NEWSLETTERS: Boolean(options.mail_hebdo && options.mail_mois),
    FILTER_PROFILE_COUNTRY: options.country || DeviceConfig.getDeviceCountry(),
    FILTER_PROFILE_CONTENT_LANG: options.language || 'original',
    FILTER_PROFILE_UI_LANG: locale,
    FILTER_PROFILE_COMMENT_LANG: commentLang(options.comment_language, locale) || getCurrentLang(),
  });
}

/** The switches of options that the service keeps too, by its names. */
const optionSwitches = {
  specials: 'FILTER_PROFILE_EPISODE_SPECIALS',
  global: 'FILTER_PROFILE_EPISODE_GLOBAL',
  notation: 'FILTER_PROFILE_OPTION_NOTATION',
  notification_news: 'FILTER_PROFILE_NOTIF_NEWS',
  mail_hebdo: 'FILTER_PROFILE_NEWSLETTERS',
  mail_mois: 'FILTER_PROFILE_NEWSLETTERS',
} as const satisfies Partial<Record<keyof MemberOptions, ProfileSwitch>>;

/** An option stands as the member has chosen it, unless the service refuses. */
function withOptions(state: FiltersState, options: MemberOptions = {}): FiltersState {
  const {country, language, comment_language} = options;
  const names = Object.keys(optionSwitches) as (keyof typeof optionSwitches)[];
  let next = names.reduce((switched, option) => {
    const name = optionSwitches[option];
    // An option that the change doesn't name keeps its held value. When nothing differs, the same
    // state object is passed on, so `{specials: true}` with that switch already on causes no
    // update.
    const isOn = options[option] ?? switched.profile[name];
    return isOn === switched.profile[name] ? switched : change(switched, 'profile', {[name]: isOn});
  }, state);
  if (country) next = change(next, 'profile', {FILTER_PROFILE_COUNTRY: country});
  if (language) next = change(next, 'profile', {FILTER_PROFILE_CONTENT_LANG: language});
  // Resolved against the interface language held in the state, so "site_locale" is never stored as
  // such.
  return comment_language ? chooseCommentLang(next, comment_language) : next;
}
const chooseCommentLang = (state: FiltersState, language: string | null) =>
  change(state, 'profile', {
    FILTER_PROFILE_COMMENT_LANG: commentLang(language, state.profile.FILTER_PROFILE_UI_LANG),
  });

/** Each kind of messages with its switch. The id of its subscription has the same name with `_ID`. */
export const pushSettings = {
  notifications: 'FILTER_PROFILE_OPTION_PUSH_NOTIF',
  unread: 'FILTER_PROFILE_OPTION_PUSH_UNREAD',
  unseen: 'FILTER_PROFILE_OPTION_PUSH_UNSEEN',
} as const satisfies Record<PushKind, ProfileSwitch>;

/**
 * A null `id` means that the subscription has ended. The general push switch goes on with any
 * subscription of a known kind. Ending "unread" leaves it as it was, and ending "notifications"
 * turns it off.
 */
function withPush(state: FiltersState, kind: string, id: number | null): FiltersState {
  const name = pushSettings[kind as PushKind];
  // `kind` is a plain string here, so one without an entry in `pushSettings` must be caught before
  // its name is used to build keys.
  if (!name) return state;
  // Turning off the badge doesn't turn off the messages.
  const isPushed = id !== null || (kind !== 'notifications' && state.profile.FILTER_PROFILE_OPTION_PUSH);
  // Written together so that the kind's switch is on exactly when its id is not null.
  return change(state, 'profile', {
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
    // Options of a member other than the signed-in one return the state untouched.
    MEMBER_CHANGED: (state, {memberId, options}, me) =>
      memberId === me ? withOptions(state, options) : state,
    UPDATE_LOCALE: (state, {locale}) => change(state, 'profile', {FILTER_PROFILE_UI_LANG: locale}),

    FILTER_LISTS: (state, {kind, changes}) => change(state, kind, changes),
    // The tags lie in two sections, so both are replaced in one new state instead of two calls of
    // `change`.
    FILTER_TAGS_RESET: state => ({
      ...state,
      shows: {...state.shows, FILTER_SHOW_TAGS_INCLUDED: [], FILTER_SHOW_TAGS_EXCLUDED: []},
      movies: {...state.movies, FILTER_MOVIE_TAGS_INCLUDED: [], FILTER_MOVIE_TAGS_EXCLUDED: []},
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
    FILTER_PROFILE_ENABLED_BADGE: state => change(state, 'profile', {FILTER_PROFILE_OPTION_PUSH_BADGE: true}),
    FILTER_PROFILE_DISABLED_BADGE: state =>
      change(state, 'profile', {FILTER_PROFILE_OPTION_PUSH_BADGE: false}),
    // Without an id there is nothing to end later, so such an answer is ignored.
    PUSH_SUBSCRIBED: (state, {subscription}) =>
      subscription?.id ? withPush(state, subscription.type, subscription.id) : state,
    PUSH_ENDED: (state, {subscription}) => (subscription ? withPush(state, subscription.type, null) : state),

    FILTER_SEARCH_ENABLED: (state, {enabled}) => change(state, 'search', {FILTER_SEARCH_ENABLED: enabled}),
    FILTER_SEARCH_ADD: (state, {filter, value}) => change(state, 'search', {[filter]: value}),
    FILTER_SEARCH_REMOVE: (state, {filter}) => change(state, 'search', {[filter]: []}),
    FILTER_SEARCH_SELECTED_TAB: (state, {selectedTab}) => ({...state, selectedTab}),
  },
);
