/*
 * Lists a member's shows in sections, from the store's filters to a grid of posters. The filters
 * choose the sections, useCollection reads them through ask, and each cell finds its show in the
 * store by id. The own list adds the chosen order and tags, a header that leads to rating all
 * shows, and the progress on each poster.
 */
import {EmptyState} from '#/app/components/ui/emptyState';
import {ShowPosterCell} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import type {FilterSections} from '#/app/services/storage/filters';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getShow} from '#/sdk/shows/selectors';
import {ratings} from '../ratings';
import {RatingShowsHeader} from '../ratings/RatingShowsHeader';
import {CollectionGrid} from './CollectionGrid';
import {showSections, titlesOf} from './sections';
import {joinTags} from './tags';
import {TITLES_PER_PAGE, useCollection} from './useCollection';

/** What most members look for comes first. */
const readingOrder: (keyof typeof showSections)[] = [
  'current',
  'active',
  'not_started',
  'completed',
  'stopped',
  'archived',
  'archived_and_completed',
  'archived_and_not_started',
];

/** The service's names. Settings of another version may have unknown values. */
const orders: Record<FilterSections['shows']['FILTER_SHOW_ORDER'], string> = {
  FILTER_SHOW_LAST_SEEN: 'last_seen',
  FILTER_SHOW_PERCENT: 'progression',
  FILTER_SHOW_TIME: 'remaining_time',
  FILTER_SHOW_EPISODE: 'remaining_episodes',
  FILTER_SHOW_ALPHA: 'alphabetical',
  FILTER_SHOW_LAST_ADDED: 'last_added',
  FILTER_SHOW_MEMBER_RATING: 'rating',
  FILTER_SHOW_RATING: 'avg_rating',
};

interface ShowListProps {
  userId: number;
  isMainUser: boolean;
}

/** All shows of a member. Their own list has settings and shows how far they are. */
export function ShowList({userId, isMainUser}: ShowListProps) {
  const filters = useSelector(state => state.filters.shows);
  // Picks which of a section's two switches counts, so hiding a section in the own list leaves it
  // in the lists of others.
  const whose = isMainUser ? 'own' : 'others';
  const settings = isMainUser
    ? {
        order: orders[filters.FILTER_SHOW_ORDER] ?? 'last_seen',
        tags: joinTags(filters.FILTER_SHOW_TAGS_INCLUDED),
        excluded_tags: joinTags(filters.FILTER_SHOW_TAGS_EXCLUDED),
      }
    : {order: 'last_seen'};
  // Sections follow readingOrder, not showSections, which has not_started before active. With only
  // the switches of stopped and current on, this gives current, then stopped. A section missing
  // from readingOrder would not appear at all.
  const collection = useCollection({
    kind: 'shows',
    userId,
    sections: readingOrder.filter(name => filters[showSections[name][whose]]),
    settings,
    // The section's name is sent as the status unchanged, which is why the keys of showSections
    // must be the service's names.
    async ask(status, offset) {
      const answer = await handle('shows').doFetchMemberShows({
        memberId: userId,
        summary: isMainUser ? 0 : 1,
        limit: TITLES_PER_PAGE,
        offset,
        status,
        ...settings,
      });
      // No answer is returned as such, since an empty page would look like the end of the section.
      return answer && {titles: answer.payload.shows, total: answer.payload.total};
    },
  });

  // The translation holds a title and a text with an empty line between them. Without that line
  // the text is undefined, and anything after a second one is dropped.
  const [title = '', text] = getString(
    isMainUser ? 'Profile.shows.emptyState' : 'Profile.shows.emptyState.visited',
  ).split('\n\n');
  return (
    <CollectionGrid
      collection={collection}
      titles={titlesOf(showSections)}
      renderTitle={(id, index) => <ShowCell key={id} id={id} index={index} hasProgress={isMainUser} />}
      header={isMainUser && <RatingShowsHeader onPress={ratings.askAboutAllShows} />}
      empty={<EmptyState drawing="sadShows" title={title} text={text} />}
      testID="ShowsListView"
    />
  );
}

interface ShowCellProps {
  id: number;
  index: number;
  hasProgress: boolean;
}

function ShowCell({id, index, hasProgress}: ShowCellProps) {
  // The store may not have the show's title yet, so an empty one stands in for it.
  const {title = '', images, user} = useSelector(state => getShow(state, {showId: id}));
  // Another member's list passes a progress of 0. On the own list it is the status, or undefined
  // while the show has no user data.
  return (
    <ShowPosterCell
      id={id}
      title={title}
      index={index}
      imageUrl={images?.poster}
      progress={hasProgress ? user?.status : 0}
      testID={`show_item_${index}`}
    />
  );
}
