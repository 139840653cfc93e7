import {useEffect} from 'react';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {capitalize, counted} from '#/app/services/format';
import {NavigationService} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {uniqueById} from '#/sdk/core/records';
import {getShow} from '#/sdk/shows/selectors';
import type {Season, Show} from '#/sdk/shows/types';
import {Cards, useCardSize} from './Cards';
import {EndCard} from './EndCard';
import {RatingCard} from './RatingCard';
import {useCards, useUnsent} from './useCards';
import {WaitingCard} from './WaitingCard';

const PER_PAGE = 10;

async function fetchUnrated(page?: number) {
  const wanted = page ? ({date: 'all', nbpp: PER_PAGE, page} as const) : ({date: 'month'} as const);
  return (await handle('shows').doFetchUnratedShows(wanted))?.payload.shows;
}

interface ShowCardsProps {
  isAll: boolean;
  onClose: (then?: () => void) => void;
}

/** What the member thought of the shows that they have finished, one card after the other. */
export function ShowCards({onClose, ...props}: ShowCardsProps) {
  const {batches, load, cards, hasEnd, isComplete, isAll, loadMore, goOn, lookAhead} = useCards({
    isAll: props.isAll,
    perPage: PER_PAGE,
    fetch: fetchUnrated,
  });
  const titles = uniqueById([...useUnsent<Show>('show'), ...batches.flat()]);
  useEffect(() => {
    AnalyticsService.trackView('RatingShowCarousel', 'RatingCarouselShows', {
      event: 'viewed rating shows page',
    });
  }, []);
  if (load.state !== 'ready') return <WaitingCard load={load} />;

  function arrive(index: number) {
    if (index !== titles.length - 1 && titles.length > 1) return;
    if (isAll) return void loadMore();
    AnalyticsService.trackEvent('RatingShowCarousel', 'rated_everything_today');
    void lookAhead();
  }
  return (
    <Cards
      ref={cards}
      data={[...titles, ...(hasEnd ? ['end' as const] : [])]}
      keyOf={card => (card === 'end' ? card : String(card.id))}
      onCard={arrive}
      renderItem={card =>
        card === 'end' ? (
          <EndCard
            of="shows"
            onMore={isComplete ? undefined : () => goOn(titles.length)}
            onClose={() => onClose()}
          />
        ) : (
          <ShowCard show={card} onClose={onClose} />
        )
      }
    />
  );
}

/**
 * The comment stands on the show's page. Alone, the card asks about a show that the member has just finished. If they
 * have put it into the archive, the comment joins that in the feed and, if they wish, stands on the page too.
 */
export function ShowCard({show, onClose}: {show: Show} & Partial<Pick<ShowCardsProps, 'onClose'>>) {
  const {id: showId, title, status} = show;
  const {width, height} = useCardSize();
  const isInFeed = useSelector(state => !onClose && getShow(state, {showId}).user?.archived === true);
  const visit = () => NavigationService.push('ShowPagePage', {showId, title});
  const of = {kind: 'show', id: showId} as const;
  return (
    <RatingCard
      draft={`show ${showId}`}
      about={{id: showId, title, status}}
      width={width}
      height={height}
      show={show}
      question={getString(
        status === 'Ended' ? 'Modal.show.rating.title' : 'Modal.show.rating.title.continue',
      )}
      onRate={async note => Boolean(await handle('shows').doRateShow({showId, note}))}
      commentOn={isInFeed ? {type: 'archive', element_id: showId} : of}
      page={isInFeed ? {of, text: getString('Modal.rating.show.publish')} : undefined}
      onPoster={onClose && (() => onClose(visit))}
    />
  );
}

/** A season that the member has just watched to its end. */
export function SeasonCard({show, season: {number: season, episodes}}: {show: Show; season: Season}) {
  const {id: showId} = show;
  const {width, height} = useCardSize();
  async function rate(note: number) {
    const rated = await handle('shows').doMarkSeasonAsWatched({showId, season, note});
    if (rated) void handle('shows').doFetchShowSeasons({showId});
    return rated !== undefined;
  }
  const length = counted('Onboarding.episodes.episode', Number(episodes));
  return (
    <RatingCard
      draft={`season ${showId}.${season}`}
      width={width}
      height={height}
      show={show}
      season={season}
      subject={`${capitalize(getString('Feed.season.type'))}\u00a0${season} - ${length}`}
      onRate={rate}
      commentOn={{type: 'season_watched', element_id: `${showId}.${season}`}}
      page={{of: {kind: 'show', id: showId}, text: getString('Modal.rating.show.publish')}}
    />
  );
}
