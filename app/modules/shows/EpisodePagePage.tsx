/*
 * Shows an episode's page: picture or video, actions, facts, and sections with the season's
 * episodes, comments and cast. The data is read from the store, which `visit` fills, so a stored
 * episode shows at once while it is loaded again. Until there is an episode, the page has only a
 * title and a blurred picture, and the other parts are left out. The page also works out whether
 * the picture could spoil the episode, and covers it until the member asks to see it.
 */
import {useState} from 'react';
import {useReducedMotion} from 'react-native-reanimated';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {titleOf} from '#/app/services/format';
import {getEpisodePictureUrl} from '#/app/services/pictures';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {AppStore, useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {getEpisode, getShow} from '#/sdk/shows/selectors';
import {AdBanner} from '../ads';
import {getPreviewImageUrl} from '../player/videoAddresses';
import {CastSection} from '../titles/CastSection';
import {CommentsSection} from '../titles/CommentsSection';
import {FriendsStrip} from '../titles/FriendsStrip';
import {PageBackdrop} from '../titles/PageBackdrop';
import {TitleHeader} from '../titles/TitleHeader';
import {TitlePage} from '../titles/TitlePage';
import {EpisodesCarousel} from './EpisodesCarousel';
import {EpisodeActions} from './episode/EpisodeActions';
import {EpisodeDetails} from './episode/EpisodeDetails';
import {ShowLink} from './episode/ShowLink';
import {SpoilerCover} from './episode/SpoilerCover';

/**
 * The key makes another id start a new page, so that an episode uncovered before doesn't leave the
 * next one uncovered.
 */
export const EpisodePagePage = ({route: {params}}: ScreenProps<'EpisodePagePage'>) => (
  <EpisodePage key={params.id} {...params} />
);

function EpisodePage({id, autoplay = false, from, ...params}: Routes['EpisodePagePage']) {
  const episode = useSelector(state => getEpisode(state, {episodeId: id}));
  const isOpenHearted = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_SPOILER);
  // When this setting is on, videos don't start by themselves.
  const wantsStills = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY);
  // Either the device's wish for less motion or the setting is enough to overrule `autoplay` from
  // the route.
  const isCalm = useReducedMotion() || wantsStills;
  const [isUncovered, setIsUncovered] = useState(false);
  const load = useLoad(() => visit(id), [id]);
  const of = {kind: 'episode', id} as const;
  // The route may bring a title along, which fills the header until the episode is stored.
  const title = episode?.title ?? params.title ?? '';
  // With a video, its preview takes the place of the episode's picture, and nothing is kept secret
  // once the episode is known.
  const video = episode?.youtube_id;
  /** Members who follow the show may not want to know yet what happens. Who does is known with the episode. */
  const isSecret = !episode || Boolean(episode.show.in_account && !episode.user?.seen && !video);
  // An unseen episode of a followed show, without a video, is covered unless the setting or a
  // press has lifted that. Before the episode is known the picture is blurred too, but the cover
  // with its button waits for the episode.
  const isCovered = isSecret && !isOpenHearted && !isUncovered;
  return (
    <TitlePage
      kind="episode"
      id={id}
      title={title}
      load={load}
      isCached={episode !== undefined}
      picture={(width, height) =>
        video ? getPreviewImageUrl(video) : getEpisodePictureUrl(id, width, height)
      }
      isBlurred={isCovered}
      cover={episode && isCovered && <SpoilerCover onUncover={() => setIsUncovered(true)} />}
      backdrop={<PageBackdrop {...of} />}
      address={episode?.resource_url}
      ads="fiche-episode"
      header={
        <TitleHeader
          name={`episode_${id}`}
          title={title}
          video={{slug: video ?? undefined}}
          autoplay={autoplay && !isCalm}
        />
      }
      actions={
        episode && (
          <>
            <ShowLink episode={episode} from={from} />
            <EpisodeActions episode={episode} />
          </>
        )
      }
      facts={
        episode && (
          <>
            <AdBanner view="fiche-episode" target="Mobile_Pos1" />
            <EpisodeDetails episode={episode} />
            <FriendsStrip of={of} friends={episode.user?.friends_watched ?? episode.watched_by} />
          </>
        )
      }
      sections={
        episode
          ? [
              {
                name: 'episodes',
                tab: titleOf('Onboarding.episodes.episode'),
                isFixed: true,
                content: (
                  <EpisodesCarousel
                    showId={episode.show.id}
                    season={episode.season}
                    current={episode.code}
                    from={of}
                  />
                ),
              },
              {
                name: 'comments',
                tab: getString('Router.comments.title'),
                isFixed: true,
                content: <CommentsSection of={of} count={episode.comments} />,
              },
              {name: 'actors', tab: getString('Show.actors'), content: <CastSection of={of} />},
            ]
          : []
      }
    />
  );
}

/** Reads the episode, and its show unless it is known how far the member is, and counts the visit. */
async function visit(episodeId: number) {
  // This has to come first, since the lines below read from the store what it brings.
  const answer = await orGone(attempt('shows').doFetchEpisode({episodeId}));
  // The episode may still be missing after a failed load. The empty defaults let the view be
  // counted even then.
  const {show, code} = getEpisode(AppStore.getState(), {episodeId}) ?? {};
  const {id: showId, title: showTitle = ''} = show ?? {};
  AnalyticsService.trackView(`Episode-${episodeId}-${showTitle}-${showId ?? ''}`, 'EpisodePage', {
    event: 'viewed episode page',
    params: {episodeId, ...(code && {episodeCode: code}), showId: showId ?? '', showTitle},
  });
  if (showId) {
    // Not awaited, so neither this nor the show holds up the page.
    void handle('shows').doAddShowReach({id: showId, source: 'episode', source_id: String(episodeId)});
    const {user} = getShow(AppStore.getState(), {showId});
    // The show is fetched if `user` or its `remaining` is undefined. A `remaining` of 0 is a known
    // value and needs no fetch, and neither does a `user` that is null.
    if (user !== null && user?.remaining === undefined) void handle('shows').doFetchShow({showId});
  }
  // Goes back to `useLoad`, so the page's load depends on the episode alone.
  return answer;
}
