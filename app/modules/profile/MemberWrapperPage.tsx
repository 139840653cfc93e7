/*
 * Shows one full list about a member, chosen by the mediaType of the route. That one value decides
 * the backdrop, the title, the filter button and the content, so a new kind of list needs its
 * place in each of them. Most lists load their code when first drawn, under a Suspense that shows
 * a spinner meanwhile. Friends take a way of their own, without the common bar.
 */
import {lazy, Suspense} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {TLContainer} from '#/app/components/ui/container';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {PageBar, type PageBarProps} from '#/app/components/ui/pageBar';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {inSentence, titleOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {useMyId, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {getMember} from '#/sdk/members/selectors';
import {BadgeGrid} from '../badges/lists';
import {FavoriteMovies, FavoriteShows} from '../discover/FavoriteListPage';
import {FriendSearch} from '../search/FriendSearch';
import {MemberBackdrop} from './MemberBackdrop';
import {MemberTimeline} from './MemberTimeline';

type Params = Routes['MemberWrapperPage'];

/** All of what a member's page shows in part, over the picture of that member. */
export function MemberWrapperPage({route: {params}}: ScreenProps<'MemberWrapperPage'>) {
  const {userId} = params;
  const isMainUser = useMyId() === userId;
  // What members did has pictures of its own.
  const backdrop = params.mediaType !== 'feed' && <MemberBackdrop userId={userId} />;
  // Called before the return for friends, since it uses hooks and these must run on every render.
  const filter = useFilter(params, isMainUser);
  // FriendSearch stands here without PageBar or TLContainer, and Content has no case for friends,
  // so this return must come before both.
  if (params.mediaType === 'friends') {
    return (
      <View style={styles.page}>
        {backdrop}
        <FriendSearch memberId={userId} isClear />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      {backdrop}
      <PageBar title={titleOfList(params)} backdrop={backdrop} action={filter} />
      <TLContainer>
        <Suspense fallback={<Waiting />}>
          <Content {...params} isMainUser={isMainUser} />
        </Suspense>
      </TLContainer>
    </View>
  );
}

/** Fades in late, since the code of a list is mostly there at once. */
const Waiting = () => (
  <AnimatedEntryView entering={FadeIn.delay(300)} style={styles.waiting}>
    <ActivitySpinner big />
  </AnimatedEntryView>
);

/**
 * React.lazy wants a module with a default export, so each named export is wrapped as one. These
 * belong outside the components: a lazy component made during a render would be a new type each
 * time, and its list would lose its state.
 */
const ShowList = lazy(async () => ({default: (await import('../collections/ShowList')).ShowList}));
const MovieList = lazy(async () => ({default: (await import('../collections/MovieList')).MovieList}));
const HistoryList = lazy(async () => ({default: (await import('../collections/HistoryList')).HistoryList}));
const Statistics = lazy(async () => ({default: (await import('../statistics/StatisticsPage')).Statistics}));

const CommentsList = lazy(async () => ({
  default: (await import('../comments/CommentsList')).CommentsList,
}));
const CommentThread = lazy(async () => ({
  default: (await import('../comments/CommentThread')).CommentThread,
}));

/** Each fills the space between the bar and the tabs. */
function Content({isMainUser, ...params}: Params & {isMainUser: boolean}) {
  const push = usePush();
  const {userId} = params;
  // What most of the lists need: whose titles they are, and whether that is oneself.
  const of = {userId, isMainUser};
  switch (params.mediaType) {
    case 'all':
      return params.type === 'shows' ? <ShowList {...of} /> : <MovieList {...of} />;
    case 'favorite':
      return params.type === 'shows' ? <FavoriteShows {...of} /> : <FavoriteMovies {...of} />;
    case 'history':
      return <HistoryList {...of} type={params.type} />;
    case 'stats':
      return <Statistics {...of} />;
    case 'comments':
      // An opened comment is pushed as another page of this same kind, with the same userId, so
      // the replies keep the member's backdrop and the way back leads to the comments.
      return (
        <CommentsList
          of={{kind: 'member', id: userId}}
          onOpen={commentId => push('MemberWrapperPage', {userId, mediaType: 'replies', commentId})}
        />
      );
    case 'replies':
      return <CommentThread commentId={params.commentId} />;
    case 'feed':
      return <MemberTimeline {...of} />;
    case 'badges':
      return <BadgeGrid userId={userId} />;
  }
}

/**
 * Must know the same kinds as Content; one without a case here would get the title for friends.
 */
function titleOfList(params: Params): string {
  switch (params.mediaType) {
    case 'all':
      return getString(params.type === 'shows' ? 'Profile.all.shows.section' : 'Profile.all.movies.section');
    case 'favorite':
      return getString(params.type === 'shows' ? 'Profile.summary.shows' : 'Profile.summary.movies');
    case 'history':
      return getString('Member.history.list');
    case 'stats':
      // Statistics and badges share a page, so both are named; the second goes through inSentence
      // as it doesn't begin the title.
      return `${getString('Profile.summary.stats')} & ${inSentence(getString('Profile.stat.badges'))}`;
    case 'badges':
      return titleOf('Feed.badge.type');
    case 'feed':
      return getString('Profile.summary.activities');
    case 'comments':
      return getString('Router.comments.title');
    case 'replies':
      return getString('Comments.answer.title');
    default:
      return getString('Show.friends');
  }
}

/** The list of all titles has filters. */
function useFilter(params: Params, isMainUser: boolean): PageBarProps['action'] {
  const push = usePush();
  const {avatar, profile_banner} = useSelector(state => getMember(state, {memberId: params.userId})) ?? {};
  // Comes after the hooks, which have to run for every kind of list. Without an action the bar
  // gets undefined.
  if (params.mediaType !== 'all') return undefined;
  const isOfShows = params.type === 'shows';
  // The pictures go along for the filter page, and sortOrder is true only for one's own list.
  const filters = {user: {avatar, profile_banner}, sortOrder: isMainUser};
  const titleOfShows = getString(
    isMainUser ? 'Shows.filter.connectedUser.title' : 'Shows.filter.anyUser.title',
  );
  return {
    icon: 'filter',
    label: getString('Search.filters.title'),
    // Shows and movies have separate filter pages. The title for shows depends on whose list it
    // is, while movies have one title for all and also pass displayOrder.
    onPress: () =>
      isOfShows
        ? push('FilterShowPage', {...filters, title: titleOfShows})
        : push('FilterMoviePage', {...filters, title: getString('Movies.filter.title'), displayOrder: true}),
  };
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  waiting: {padding: 2 * MARGIN},
});
