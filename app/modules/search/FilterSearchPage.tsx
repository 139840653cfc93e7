import {useNavigation} from '@react-navigation/native';
import {type ComponentProps, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {addEntry, type Choice, FilterChoices, lastOfEach} from '#/app/components/ui/filterChoices';
import {FilterRow} from '#/app/components/ui/filterRow';
import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {HapticsHelper} from '#/app/components/ui/haptics';
import type {IconName} from '#/app/components/ui/icon';
import {LoadSign} from '#/app/components/ui/list';
import {PlatformChoices} from '#/app/components/ui/platforms';
import {Segments} from '#/app/components/ui/segments';
import {getCountryNames, getString, type TranslationKey} from '#/app/i18n';
import {events, useEvent} from '#/app/services/events';
import {titleOf} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import type {SearchChoice} from '#/app/services/storage/filters';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {type Load, useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getMovieGenres} from '#/sdk/movies/selectors';
import {getPlatformsServices, getPlatformsSVOD} from '#/sdk/platforms/selectors';
import type {Platform} from '#/sdk/platforms/types';
import {getShowGenres} from '#/sdk/shows/selectors';
import {countries, diffusions, durations, networks, others, sorts, years} from './filters/options';
import {countFilters, type FilterList, getFilters, type Kind, type SearchFilters} from './filters/params';

const kinds = ['SHOWS', 'MOVIES'] as const;

function choose(filter: FilterList, value: readonly object[]) {
  return AppStore.dispatch({type: 'FILTER_SEARCH_ADD', payload: {filter, value: value as SearchChoice[]}});
}

type Choices = Partial<Record<FilterList, readonly object[]>>;
type Change = (filter: FilterList, value: readonly object[]) => void;

function chooseAll(choices: Choices) {
  for (const [filter, value] of Object.entries(choices)) void choose(filter as FilterList, value);
}

/** With platforms go the most popular titles that the member doesn't have yet. */
const withPlatforms = (kind: Kind, platforms: readonly Platform[]): Choices => ({
  [`FILTER_SEARCH_${kind}_PLATFORMS`]: platforms,
  [`FILTER_SEARCH_${kind}_OPTIONS`]: others[kind].slice(0, 1),
  [`FILTER_SEARCH_${kind}_SORT`]: sorts[kind].slice(0, 1),
});

/** Narrows the search. Each choice counts at once, and the search runs again when the page is left. */
export function FilterSearchPage({route, navigation}: ScreenProps<'FilterSearchPage'>) {
  const filters = useSelector(getFilters);
  /** The member's own platforms, chosen as soon as they touch something: many just have a look. */
  const [suggested, setSuggested] = useState<Choices>({});
  const selected = useSelector(state => state.filters.selectedTab);
  const isMember = useSelector(({user}) => Boolean(user.token));
  const [resets, setResets] = useState(0);
  const [hasChangedKind, setHasChangedKind] = useState(false);
  const kind = kinds[selected] ?? 'SHOWS';

  const load = useLoad(async () => {
    const state = AppStore.getState();
    const subscribed = getPlatformsServices(state).filter(service => service.subscribed);
    if (subscribed.length > 0 && countFilters(filters, kind) === 0) {
      setSuggested(withPlatforms(kind, subscribed));
    }
    const country = state.filters.profile.FILTER_PROFILE_COUNTRY;
    const answers = await Promise.all([
      !isMember || handle('platforms').doFetchPlatformsServices(),
      handle('platforms').doFetchPlatformsList({country}),
      handle('shows').doFetchShowGenres(),
      handle('movies').doFetchMovieGenres(),
    ]);
    const offered = getPlatformsSVOD(AppStore.getState(), {country});
    const linked = (route.params?.platforms ?? []).flatMap(
      name => offered.find(platform => platform.name.toLowerCase() === name) ?? [],
    );
    if (linked.length > 0) {
      setSuggested({});
      chooseAll(withPlatforms('SHOWS', linked));
    }
    return answers.every(Boolean) || undefined;
  }, []);

  // However the page is left, the search hears of it once it is in front again.
  const [before] = useState(filters);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (getFilters(AppStore.getState()) !== before) setTimeout(() => events.emit('onCloseFilterModale'));
      }),
    [navigation, before],
  );
  function accept() {
    chooseAll(suggested);
    setSuggested({});
  }
  function reset() {
    HapticsHelper.runHapticImpact();
    setSuggested({});
    for (const name of Object.keys(filters)) {
      if (name === 'FILTER_SEARCH_ENABLED') continue;
      void AppStore.dispatch({type: 'FILTER_SEARCH_REMOVE', payload: {filter: name as FilterList}});
    }
    setHasChangedKind(false);
    setResets(resets + 1);
  }
  function changeKind(selectedTab: number) {
    HapticsHelper.runHapticImpact();
    setHasChangedKind(true);
    void AppStore.dispatch({type: 'FILTER_SEARCH_SELECTED_TAB', payload: {selectedTab}});
  }
  const isOn = filters.FILTER_SEARCH_ENABLED;
  return (
    <FilterPage
      title={getString('Search.filters.title')}
      rightTitle={getString('Search.filters.reset')}
      onRight={reset}
    >
      {isMember && (
        <FilterRow
          type="switch"
          title={getString('Search.filters.enabled')}
          selected={isOn}
          onPress={() => {
            if (!isOn) accept();
            void AppStore.dispatch({type: 'FILTER_SEARCH_ENABLED', payload: {enabled: !isOn}});
          }}
        />
      )}
      <View style={!isOn && styles.off}>
        <View style={styles.kinds}>
          <Segments
            titles={[titleOf('Feed.show.type'), titleOf('Feed.movie.type')]}
            selected={selected}
            onSelect={changeKind}
          />
        </View>
        <Sections
          key={`${kind} ${resets}`}
          kind={kind}
          startsOpen={!hasChangedKind}
          load={load}
          filters={filters}
          onChange={(filter, value) => {
            accept();
            void choose(filter, value);
          }}
        />
      </View>
    </FilterPage>
  );
}

interface SectionsProps {
  kind: Kind;
  startsOpen: boolean;
  /** Of the platforms and genres. */
  load: Load;
  filters: SearchFilters;
  onChange: Change;
}

function Sections({kind, startsOpen, load, ...choice}: SectionsProps) {
  // Visitors have no services of their own, so they choose from all of their country.
  const platforms = useSelector(state =>
    state.user.token
      ? getPlatformsServices(state)
      : getPlatformsSVOD(state, {country: state.filters.profile.FILTER_PROFILE_COUNTRY}),
  );
  const showGenres = useSelector(getShowGenres);
  const movieGenres = useSelector(getMovieGenres);
  const genres = (kind === 'SHOWS' ? showGenres : movieGenres)
    .map(({key, value}) => ({key, text: value}))
    .sort((one, other) => one.text.localeCompare(other.text))
    .map((genre, id) => ({...genre, id}));
  const chosenPlatforms = choice.filters[`FILTER_SEARCH_${kind}_PLATFORMS`];
  const isOfShows = kind === 'SHOWS';
  // The first section is open. Those below it would move when it fills.
  if (platforms.length === 0 && load.state === 'loading') return <LoadSign {...load} />;
  return (
    <>
      <FilterSearchSection
        title={getString('Search.filters.type.platform')}
        icon="play"
        badge={chosenPlatforms.length}
        startsOpen={startsOpen}
      >
        {platforms.length > 0 ? (
          <PlatformChoices
            platforms={[...platforms].sort((one, other) => one.id - other.id)}
            chosen={chosenPlatforms as unknown as Platform[]}
            onChange={chosen => choice.onChange(`FILTER_SEARCH_${kind}_PLATFORMS`, chosen)}
          />
        ) : (
          <LoadSign {...load} />
        )}
      </FilterSearchSection>
      <Section
        {...choice}
        list={`FILTER_SEARCH_${kind}_GENRES`}
        title="Search.filters.type.genre"
        icon="tag"
        choices={genres}
        load={load}
        isGrid
      />
      <Section
        {...choice}
        list={`FILTER_SEARCH_${kind}_DIFFUSIONS`}
        title="Search.filters.type.diffusion"
        icon="show"
        choices={diffusions[kind]}
      />
      <Section
        {...choice}
        list={`FILTER_SEARCH_${kind}_YEARS`}
        title={isOfShows ? 'Search.filters.type.showYears' : 'Search.filters.type.movieYears'}
        icon="calendar"
        choices={years}
        entry="year"
      />
      {isOfShows ? (
        <>
          <Section
            {...choice}
            list="FILTER_SEARCH_SHOWS_CHAINES"
            title="Search.filters.type.chaines"
            icon="network"
            choices={networks}
            entry="network"
          />
          <Section
            {...choice}
            list="FILTER_SEARCH_SHOWS_DUREES"
            title="Search.filters.type.duration"
            icon="clock"
            choices={durations}
            isSingle
          />
          <Section
            {...choice}
            list="FILTER_SEARCH_SHOWS_COUNTRIES"
            title="Search.filters.type.country"
            icon="flag"
            choices={countries}
          />
        </>
      ) : (
        <Section
          {...choice}
          list="FILTER_SEARCH_MOVIES_CASTING"
          title="Search.filters.type.casting"
          icon="friends"
          choices={[]}
          entry="actor"
        />
      )}
      <Section
        {...choice}
        list={`FILTER_SEARCH_${kind}_OPTIONS`}
        title="Search.filters.type.options"
        icon="options"
        choices={others[kind]}
        isSingle
      />
      <Section
        {...choice}
        list={`FILTER_SEARCH_${kind}_SORT`}
        title="Search.filters.type.sort"
        icon="sort"
        choices={sorts[kind]}
        isSingle
      />
    </>
  );
}

interface SectionProps extends Omit<ComponentProps<typeof FilterChoices>, 'chosen' | 'onChange'> {
  filters: SearchFilters;
  onChange: Change;
  list: FilterList;
  title: TranslationKey;
  icon: IconName;
  /** Of the choices, where these aren't always the same. */
  load?: Load;
}

function Section({filters, onChange, list, title, icon, choices, load, ...props}: SectionProps) {
  // A stored genre's place is that in the language of then.
  const asOffered = (stored: Choice[]) =>
    stored.map(each => choices.find(({key}) => key !== undefined && key === each.key) ?? each);
  const chosen = asOffered(filters[list]);
  /** What was chosen stays on offer while the page is open, except for actors. */
  const [earlier, setEarlier] = useState<Choice[]>([]);
  const offered = [...choices, ...asOffered(earlier)];
  function change(next: Choice[]) {
    if (props.entry !== 'actor') setEarlier(lastOfEach([...earlier, ...chosen]));
    onChange(list, next);
  }
  const navigation = useNavigation();
  const isOfCountries = list === 'FILTER_SEARCH_SHOWS_COUNTRIES';
  useEvent('countryPicked', country => {
    if (isOfCountries) change(addEntry(offered, chosen, country));
  });
  const pickCountry = () =>
    navigation.navigate('FilterCountryModalPage', {
      title: getString(title),
      modal: true,
      isSearchFilter: true,
    });
  const shown = (all: typeof choices) =>
    isOfCountries
      ? all.map(each => ({...each, text: getCountryNames()[each.key?.toUpperCase() ?? ''] ?? each.text}))
      : all;
  return (
    <FilterSearchSection title={getString(title)} icon={icon} badge={chosen.length}>
      {load && choices.length + chosen.length === 0 ? (
        <LoadSign {...load} />
      ) : (
        <FilterChoices
          {...props}
          choices={shown(offered)}
          chosen={shown(chosen)}
          onOther={isOfCountries ? pickCountry : undefined}
          onChange={next => change(asOffered(next))}
        />
      )}
    </FilterSearchSection>
  );
}

const styles = StyleSheet.create({
  off: {opacity: 0.5, pointerEvents: 'none'},
  kinds: {padding: MARGIN},
});
