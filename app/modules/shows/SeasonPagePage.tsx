/*
 * Builds the page of a single season out of the show's record, the list of its seasons and what
 * the route brought along. The store is read first, and the show and its seasons are fetched if
 * either is missing there. `TitlePage` then lays out the header, actions, facts and sections. The
 * episodes and videos are those of the season, while news, comments, cast and photos belong to the
 * whole show.
 */
import {getString} from '#/app/i18n';
import {capitalize, titleOf} from '#/app/services/format';
import {getSeasonPictureUrl, getShowPictureUrl} from '#/app/services/pictures';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {getShow, getShowSeasons} from '#/sdk/shows/selectors';
import {AdBanner} from '../ads';
import {CastSection} from '../titles/CastSection';
import {CommentsSection} from '../titles/CommentsSection';
import {NewsSection} from '../titles/NewsSection';
import {PageBackdrop} from '../titles/PageBackdrop';
import {PhotosSection} from '../titles/PhotosSection';
import {TitleHeader} from '../titles/TitleHeader';
import {TitlePage} from '../titles/TitlePage';
import {VideosSection} from '../titles/VideosSection';
import {ShowDetails} from './ShowDetails';
import {SeasonActions} from './season/SeasonActions';
import {SeasonEpisodesSection} from './season/SeasonEpisodes';

/**
 * The key holds both the show and the season, so going to another season mounts a new page instead
 * of carrying over the state of the last one.
 */
export const SeasonPagePage = ({route: {params}}: ScreenProps<'SeasonPagePage'>) => (
  <SeasonPage key={`${params.showId} ${params.currentSeason}`} {...params} />
);

/** The season is that of the store, or what the page that led here knows of it. */
function SeasonPage({showId, currentSeason: number = 1, seasonInfo, ...params}: Routes['SeasonPagePage']) {
  // The record may still be without its fields before the fetch, which is why the title below
  // falls back on the route and then on an empty text.
  const show = useSelector(state => getShow(state, {showId}));
  const seasons = useSelector(state => getShowSeasons(state, {showId}));
  // If neither the store nor the route knows the season, this is undefined. The details are then
  // left out, and the header still shows the number.
  const season = seasons?.find(one => one.number === number) ?? seasonInfo;
  const title = show.title ?? params.title ?? '';
  // The show's page has usually asked for all this.
  const load = useLoad(async () => {
    // Needs both the seasons and the show's id; with one of them missing, both are asked for
    // again. Otherwise the page is ready without a request.
    if (seasons && show.id) return true;
    // The two run side by side, and the show's answer alone decides what the load returns. The
    // seasons go to the store, from where the selector above picks them up. Both requests depend
    // on the show and not on the season, so `showId` is the one dependency.
    const [answer] = await Promise.all([
      orGone(attempt('shows').doFetchShow({showId})),
      handle('shows').doFetchShowSeasons({showId}),
    ]);
    return answer;
  }, [showId]);
  // `as const` keeps the kind as the literal `show` and not any string. The sections that get this
  // are about the show, also on a season's page.
  const of = {kind: 'show', id: showId} as const;
  // The id, address and picture given here are the show's. The season has a poster of its own in
  // the header, found by the show's id and the season's number. The count of comments is the
  // show's too, in keeping with the section it stands on.
  return (
    <TitlePage
      kind="season"
      id={showId}
      title={title}
      load={load}
      isCached={show.id !== undefined}
      picture={(width, height) => getShowPictureUrl(showId, width, height)}
      backdrop={<PageBackdrop {...of} />}
      address={show.resource_url}
      ads="fiche-saison"
      header={
        <TitleHeader
          name={`season_${showId}`}
          title={title}
          caption={`${capitalize(getString('Feed.season.type'))} ${number}`}
          poster={(width, height) => getSeasonPictureUrl(showId, number, width, height)}
          video={{slug: show.next_trailer, host: show.next_trailer_host}}
        />
      }
      actions={<SeasonActions show={show} season={season} />}
      facts={
        <>
          <AdBanner view="fiche-saison" target="Mobile_Pos1" />
          {season && <ShowDetails show={show} season={season} />}
        </>
      }
      asksAtOnce
      sections={[
        {
          name: 'episodes',
          tab: titleOf('Onboarding.episodes.episode'),
          isFixed: true,
          content: <SeasonEpisodesSection showId={showId} season={number} />,
        },
        {name: 'news', tab: getString('Home.news.title'), content: <NewsSection of={of} />},
        {
          name: 'comments',
          tab: getString('Router.comments.title'),
          isFixed: true,
          content: <CommentsSection of={of} count={show.comments} />,
        },
        {name: 'actors', tab: getString('Show.actors'), content: <CastSection of={of} />},
        {
          name: 'videos',
          tab: getString('Show.videos'),
          content: <VideosSection showId={showId} season={number} />,
        },
        {name: 'photos', tab: getString('Show.photos'), content: <PhotosSection showId={showId} />},
      ]}
    />
  );
}
