import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {getString, type TranslationKey} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {ListSettings} from '#/app/store/slices/filters';
import {getTagsList} from '#/sdk/movies/selectors';
import {Background, Orders, Switches, Tags, useListSettings} from './listFilters';
import {movieSections} from './sections';

const orders: [ListSettings['movies']['FILTER_MOVIE_ORDER'], TranslationKey][] = [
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

/** Which movies a list shows, and their order. */
export function FilterMoviePage({route}: ScreenProps<'FilterMoviePage'>) {
  const {
    title = getString('Movies.filter.title'),
    user,
    sortOrder: isOwn = true,
    displayOrder: isOnProfile = false,
  } = route.params ?? {};
  const [settings, change] = useListSettings('movies');
  const country = useSelector(state => state.filters.profile.FILTER_PROFILE_COUNTRY);
  const tags = useSelector(getTagsList);
  const {FILTER_MOVIE_ORDER: order} = settings;
  return (
    <FilterPage title={title} picture={isOnProfile && <Background user={user} />} testID="MovieFiltersView">
      {isOnProfile && (
        <FilterSearchSection
          title={sentenceCase(getString('Filters.movies.display.title'))}
          icon="options"
          startsOpen
        >
          <Switches
            sections={Object.values(movieSections)}
            isOwn={isOwn}
            settings={settings}
            onChange={change}
          />
        </FilterSearchSection>
      )}
      {isOwn && (
        <Orders
          orders={orders
            .filter(([name]) => name !== 'FILTER_MOVIE_SVOD' || country === 'fr')
            .map(([name, text]) => [name, getString(text)])}
          selected={order}
          startsOpen={!isOnProfile || order !== 'FILTER_MOVIE_ADDED'}
          onSelect={chosen => change({FILTER_MOVIE_ORDER: chosen})}
        />
      )}
      {isOwn && isOnProfile && (
        <Tags
          tags={tags}
          chosen={{
            included: settings.FILTER_MOVIE_TAGS_INCLUDED,
            excluded: settings.FILTER_MOVIE_TAGS_EXCLUDED,
          }}
          fetch={() => void handle('movies').doFetchTagsList()}
          onChange={({included, excluded}) =>
            change({FILTER_MOVIE_TAGS_INCLUDED: included, FILTER_MOVIE_TAGS_EXCLUDED: excluded})
          }
        />
      )}
    </FilterPage>
  );
}
