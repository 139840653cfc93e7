import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ChosenTags, TagChoices} from '#/app/components/ui/filterChoices';
import {FilterRow, RadioRows} from '#/app/components/ui/filterRow';
import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {ThumborImage} from '#/app/components/ui/picture';
import {getString, type TranslationKey} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import type {FilterSections} from '#/app/services/storage/filters';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {MovieSwitch} from '#/app/store/slices/filters';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import type {Member} from '#/sdk/members/types';
import {getTagsList} from '#/sdk/movies/selectors';

type Order = FilterSections['movies']['FILTER_MOVIE_ORDER'];

/** The switches: the setting for the member's own list, and the one for others' lists. */
const parts: [own: MovieSwitch, others: MovieSwitch, TranslationKey][] = [
  ['FILTER_MOVIE_COMING_SOON', 'FILTER_USER_MOVIE_COMING_SOON', 'Profile.movies.comingSoon'],
  ['FILTER_MOVIE_NOT_SEEN', 'FILTER_USER_MOVIE_NOT_SEEN', 'Profile.movies.toWatch'],
  ['FILTER_MOVIE_SEEN', 'FILTER_USER_MOVIE_SEEN', 'Profile.movies.watched'],
];

const orders: [Order, TranslationKey][] = [
  ['FILTER_MOVIE_ADDED', 'Filters.movies.added'],
  ['FILTER_MOVIE_REVERSED_ADDED', 'Filters.movies.added-'],
  ['FILTER_MOVIE_ALPHA', 'Filters.episodes.alpha'],
  ['FILTER_MOVIE_REVERSED_ALPHA', 'Filters.episodes.alpha-'],
  ['FILTER_MOVIE_RECENT_RELEASE', 'Filters.movies.release'],
  ['FILTER_MOVIE_OLD_RELEASE', 'Filters.movies.release-'],
  ['FILTER_MOVIE_MORE_LENGTH', 'Filters.movies.length'],
  ['FILTER_MOVIE_LESS_LENGTH', 'Filters.movies.length-'],
  ['FILTER_MOVIE_SVOD', 'Filters.episodes.svod'],
];

/** Which movies a list shows, and their order. Changes are saved when the page closes. */
export function FilterMoviePage({route}: ScreenProps<'FilterMoviePage'>) {
  const {
    title = getString('Movies.filter.title'),
    user,
    sortOrder: isOwn = true,
    displayOrder: isOnProfile = false,
  } = route.params ?? {};
  const [{movies: held, profile}] = useState(() => AppStore.getState().filters);
  const [shown, setShown] = useState(held);
  const switches = parts.map(([own, others, text]) => ({name: isOwn ? own : others, text}));
  const [order, setOrder] = useState(held.FILTER_MOVIE_ORDER);
  const [tags, setTags] = useState<ChosenTags>({
    included: held.FILTER_MOVIE_TAGS_INCLUDED,
    excluded: held.FILTER_MOVIE_TAGS_EXCLUDED,
  });

  const offeredTags = useSelector(state => getTagsList(state));
  const hasTags = isOwn && isOnProfile;
  const fetchTags = useEffectEvent(() => {
    if (hasTags && offeredTags.length === 0) void handle('movies').doFetchTagsList();
  });
  useEffect(() => fetchTags(), []);

  const save = useEffectEvent(() => {
    for (const {name} of switches) {
      const type = shown[name] ? 'FILTER_MOVIE_ADD' : 'FILTER_MOVIE_REMOVE';
      if (shown[name] !== held[name]) void AppStore.dispatch({type, payload: name});
    }
    if (tags.included !== held.FILTER_MOVIE_TAGS_INCLUDED) {
      void AppStore.dispatch({type: 'FILTER_MOVIE_TAGS_INCLUDED', payload: tags.included});
    }
    if (tags.excluded !== held.FILTER_MOVIE_TAGS_EXCLUDED) {
      void AppStore.dispatch({type: 'FILTER_MOVIE_TAGS_EXCLUDED', payload: tags.excluded});
    }
    if (order !== held.FILTER_MOVIE_ORDER) {
      void AppStore.dispatch({type: 'FILTER_MOVIE_ORDER', payload: order});
    }
  });
  useEffect(() => () => save(), []);

  return (
    <FilterPage title={title} picture={isOnProfile && <Background user={user} />} testID="MovieFiltersView">
      {isOnProfile && (
        <FilterSearchSection
          title={sentenceCase(getString('Filters.movies.display.title'))}
          icon="options"
          startsOpen
        >
          {switches.map(({name, text}, index) => (
            <FilterRow
              key={name}
              type="switch"
              title={getString(text)}
              selected={shown[name]}
              withSeparator={index < switches.length - 1}
              isClear
              onPress={() => setShown({...shown, [name]: !shown[name]})}
            />
          ))}
        </FilterSearchSection>
      )}
      {isOwn && (
        <FilterSearchSection
          title={sentenceCase(getString('Filters.sort.title'))}
          icon="sort"
          startsOpen={!isOnProfile || order !== 'FILTER_MOVIE_ADDED'}
        >
          <RadioRows
            choices={orders
              .filter(([name]) => name !== 'FILTER_MOVIE_SVOD' || profile.FILTER_PROFILE_COUNTRY === 'fr')
              .map(([name, text]) => [name, getString(text)])}
            selected={order}
            onSelect={setOrder}
          />
        </FilterSearchSection>
      )}
      {hasTags && offeredTags.length > 0 && (
        <FilterSearchSection
          title={getString('Filters.tags.title')}
          icon="tag"
          startsOpen={tags.included.length + tags.excluded.length > 0}
          testID="filters_tag_section"
        >
          <TagChoices tags={offeredTags} chosen={tags} onChange={setTags} />
        </FilterSearchSection>
      )}
    </FilterPage>
  );
}

const Background = ({user}: {user?: Pick<Member, 'avatar' | 'profile_banner'>}) => (
  <ThumborImage
    {...useWindow()}
    source={user?.profile_banner || user?.avatar}
    blurRadius={20}
    style={StyleSheet.absoluteFill}
  >
    <View style={styles.veil} />
  </ThumborImage>
);

// White letters can be read on any picture.
const styles = StyleSheet.create({
  veil: {position: 'absolute', inset: 0, backgroundColor: Colors.pictureVeil},
});
