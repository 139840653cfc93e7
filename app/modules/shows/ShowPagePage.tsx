/*
 * Builds the page of a show, alone or as a modal over the tabs. The store gives the record at once
 * as far as it is known, while `useLoad` fetches it anew. The chosen season is shared state:
 * `SeasonsSection` changes it, and `EpisodesCarousel` shows that season's episodes. When the load
 * has left its loading state, `useVisit` reports the visit. `TitlePage` arranges all parts, and
 * some of them are there only when the member's own data calls for them.
 */
import {useEffect, useEffectEvent} from 'react';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {titleOf} from '#/app/services/format';
import {getShowPictureUrl} from '#/app/services/pictures';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {getShow} from '#/sdk/shows/selectors';
import {AdBanner} from '../ads';
import {offerReview} from '../ratings';
import {CastSection} from '../titles/CastSection';
import {CommentsSection} from '../titles/CommentsSection';
import {FriendsStrip} from '../titles/FriendsStrip';
import {NewsSection} from '../titles/NewsSection';
import {PageBackdrop} from '../titles/PageBackdrop';
import {PhotosSection} from '../titles/PhotosSection';
import {SimilarsSection} from '../titles/SimilarsSection';
import {TitleHeader} from '../titles/TitleHeader';
import {TitlePage} from '../titles/TitlePage';
import {VideosSection} from '../titles/VideosSection';
import {EpisodesCarousel} from './EpisodesCarousel';
import {MarkAllButton} from './MarkAllButton';
import {ShowDetails} from './ShowDetails';
import {NextEpisode} from './show/NextEpisode';
import {SeasonsSection} from './show/SeasonsSection';
import {ShowActions} from './show/ShowActions';
import {useCurrentSeason} from './show/useCurrentSeason';
import {useSeasons} from './useSeasons';
import {isOut} from './watched';

/**
 * The key makes another show a new page, so the chosen season and the counted visit don't carry
 * over from the last one.
 */
export const ShowPagePage = ({route: {params}}: ScreenProps<'ShowPagePage'>) => (
  <ShowPage key={params.showId} {...params} />
);

/** A show's page over the tabs, from where it leads to other shows alone. */
export const ShowModalPagePage = ({route: {params}}: ScreenProps<'ShowModalPagePage'>) => (
  <ShowPage key={params.showId} {...params} modal />
);

function ShowPage({
  showId,
  modal,
  from,
  forceTrailerSlug,
  forceTrailerHost,
  ...params
}: Routes['ShowPagePage']) {
  const show = useSelector(state => getShow(state, {showId}));
  const seasons = useSeasons(showId);
  const {user} = show;
  const title = show.title ?? params.title ?? '';
  // Undefined as long as there is no season to show, and then the section of episodes is left out
  // below.
  const [season, selectSeason] = useCurrentSeason(seasons, user);
  // Fetches also when the store already has the show, unlike the season's page, so progress and
  // counts are renewed on each new page.
  const load = useLoad(() => orGone(attempt('shows').doFetchShow({showId})), [showId]);
  // A failed load counts as an answer too, so the visit is reported even then, with the title that
  // the route gave or an empty one.
  useVisit(showId, title, load.state !== 'loading');

  const name = `show_${showId}` as const;
  const of = {kind: 'show', id: showId} as const;
  // Before the first answer the record may lack its id, so the one from the route is put in.
  const record = {...show, id: showId};
  // The slug and the host are taken from the same source, since a slug means nothing on the
  // other's host. A trailer forced by the route also plays by itself.
  const video = forceTrailerSlug
    ? {slug: forceTrailerSlug, host: forceTrailerHost}
    : {slug: show.next_trailer, host: show.next_trailer_host};
  // The button for marking all needs a member's part, a show that is out for them, and progress
  // below 100: 99 shows it, 100 doesn't, and a missing status counts as 0. The review is offered
  // from its `onMarked`, thus after the marking. The section of episodes is tested against
  // undefined and not for truth, so a season numbered 0 would keep it.
  return (
    <TitlePage
      kind="show"
      id={showId}
      title={title}
      load={load}
      // Friends' lists bring it without the member's own part, on which the facts above the sections wait.
      isCached={show.seasons_details !== undefined && user !== undefined}
      picture={(width, height) => getShowPictureUrl(showId, width, height)}
      backdrop={<PageBackdrop {...of} />}
      address={show.resource_url}
      ads="fiche-serie"
      isModal={modal}
      header={
        <TitleHeader
          name={name}
          title={title}
          poster={(width, height) => getShowPictureUrl(showId, width, height)}
          video={video}
          autoplay={forceTrailerSlug !== undefined}
          progress={user ? user.status : undefined}
        />
      }
      actions={
        <>
          <NextEpisode show={show} from={from} />
          <ShowActions show={show} />
        </>
      }
      facts={
        <>
          <AdBanner view="fiche-serie" target="Mobile_Pos1" />
          <ShowDetails show={show} />
          <FriendsStrip of={of} friends={user?.friends_watching} />
          {user && isOut(user) && (user.status ?? 0) < 100 && (
            <MarkAllButton showId={showId} onMarked={() => offerReview({type: 'show', id: showId, title})} />
          )}
        </>
      }
      asksAtOnce
      sections={[
        {
          name: 'seasons',
          tab: titleOf('Feed.season.type'),
          content: (
            <SeasonsSection show={record} seasons={seasons} selected={season} onSelect={selectSeason} />
          ),
        },
        season !== undefined && {
          name: 'episodes',
          tab: titleOf('Feed.episode.type'),
          content: <EpisodesCarousel showId={showId} season={season} from={of} />,
        },
        {name: 'news', tab: getString('Home.news.title'), content: <NewsSection of={of} />},
        {
          name: 'comments',
          tab: getString('Router.comments.title'),
          isFixed: true,
          content: <CommentsSection of={of} count={show.comments} />,
        },
        {name: 'actors', tab: getString('Show.actors'), content: <CastSection of={of} />},
        {name: 'videos', tab: getString('Show.videos'), content: <VideosSection showId={showId} />},
        {name: 'photos', tab: getString('Show.photos'), content: <PhotosSection showId={showId} />},
        {name: 'similars', tab: getString('Show.similars'), content: <SimilarsSection of={of} />},
      ]}
    />
  );
}

/** Counts the visit once it is known what was visited, or that it can't be known. */
function useVisit(showId: number, showTitle: string, hasAnswer: boolean) {
  // An effect event reads the title of the latest render without being a dependency. Listed as
  // one, a title that changes after the answer would count the same visit again.
  const visit = useEffectEvent(() => {
    AnalyticsService.trackView(`Show-${showId}-${showTitle}`, 'ShowPage', {
      event: 'viewed show page',
      params: {showId, showTitle},
    });
    // Runs on without being awaited, so the page doesn't depend on how it ends.
    void handle('shows').doAddShowReach({id: showId, source: 'show', source_id: String(showId)});
  });
  useEffect(() => {
    // The first render is usually still loading and reports nothing; the change to true does. If
    // the state went back to loading and ended again, that would count as another visit.
    if (hasAnswer) visit();
  }, [hasAnswer]);
}
