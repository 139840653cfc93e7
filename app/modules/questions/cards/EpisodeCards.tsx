import {useEffect, useEffectEvent} from 'react';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {capitalize, dashed, inSentence, ownMediumDate, titleOf} from '#/app/services/format';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getEpisodeCode} from '#/app/store/selectors/episodes';
import {uniqueBy} from '#/sdk/core/records';
import type {Episode} from '#/sdk/shows/types';
import {watchedWord} from '../../titles/Dates';
import {Cards, useCardSize} from './Cards';
import {EndCard} from './EndCard';
import {groupEpisodes} from './groupEpisodes';
import {RatingCard} from './RatingCard';
import {useCards, useUnsent} from './useCards';
import {WaitingCard} from './WaitingCard';

interface EpisodeCardsProps {
  isAll: boolean;
  /** Closes the sheet, and then does something else. */
  onClose: (then?: () => void) => void;
}

const PER_PAGE = 100;

async function fetchUnrated(page?: number) {
  const wanted = page ? ({date: 'all', nbpp: PER_PAGE, page} as const) : ({date: 'yesterday'} as const);
  return (await handle('shows').doFetchUnratedEpisodes(wanted))?.payload.episodes;
}

/** What the member thought of the episodes that they have watched, one card after the other. */
export function EpisodeCards({onClose, ...props}: EpisodeCardsProps) {
  const {batches, load, cards, hasEnd, isComplete, isAll, loadMore, goOn} = useCards({
    isAll: props.isAll,
    perPage: PER_PAGE,
    fetch: fetchUnrated,
  });
  const unsent = useUnsent<readonly Episode[]>('episodes');
  const found = batches.flatMap((batch, index) =>
    groupEpisodes(batch, props.isAll || index > 0 ? 'all' : 'latest'),
  );
  const groups = uniqueBy([...unsent, ...found], keyOf);
  useEffect(() => {
    AnalyticsService.trackView('RatingEpisodeCarousel', 'RatingCarouselEpisodes', {
      event: 'viewed rating episodes page',
    });
  }, []);
  const isReady = load.state === 'ready';
  const isAlone = isReady && isAll && groups.length === 1;
  const goOnAlone = useEffectEvent(() => void loadMore());
  // A whole page may be one season, and nobody arrives at a card that is the only one.
  useEffect(() => {
    if (isAlone) goOnAlone();
  }, [isAlone]);
  if (!isReady) return <WaitingCard load={load} />;

  function arrive(index: number) {
    if (index !== groups.length - 1 && groups.length > 1) return;
    if (isAll) return void loadMore();
    AnalyticsService.trackEvent('RatingEpisodeCarousel', 'rate_everything_today');
  }
  return (
    <Cards
      ref={cards}
      data={[...groups, ...(hasEnd ? ['end' as const] : [])]}
      keyOf={card => (card === 'end' ? card : keyOf(card))}
      onCard={arrive}
      renderItem={card =>
        card === 'end' ? (
          <EndCard
            of="episodes"
            onMore={isComplete ? undefined : () => goOn(groups.length)}
            onClose={() => onClose()}
          />
        ) : (
          <EpisodeCard episodes={card} onClose={onClose} />
        )
      }
    />
  );
}

/** Without what the card doesn't show, since it is kept on the phone while a comment waits. */
const shownOf = ({
  id,
  title,
  code,
  season,
  episode,
  global,
  special,
  date,
  show,
  user,
}: Episode): Episode => ({
  ...{id, title, code, season, episode, global, special, date},
  show: {id: show.id, title: show.title},
  user: {seen_date: user?.seen_date},
});
const keyOf = (episodes: readonly Episode[]) => episodes.map(({id}) => id).join(' ');

function EpisodeCard({
  episodes,
  onClose,
}: {episodes: readonly Episode[]} & Pick<EpisodeCardsProps, 'onClose'>) {
  const {width, height} = useCardSize();
  const last = episodes.at(-1);
  if (!last) return null;
  const {id: episodeId, show, user} = last;
  const seenOn = ownMediumDate(user?.seen_date);

  async function rate(note: number) {
    const rated = await Promise.all(
      episodes.map(({id}) => handle('shows').doRateEpisode({episodeId: id, note})),
    );
    return rated.some(answer => answer !== undefined);
  }
  const visit = () => NavigationService.push('ShowPagePage', {showId: show.id, title: show.title});
  return (
    <RatingCard
      draft={`episodes ${keyOf(episodes)}`}
      about={episodes.map(shownOf)}
      width={width}
      height={height}
      show={show}
      subject={subjectOf(episodes)}
      detail={seenOn && capitalize(`${watchedWord()} ${seenOn}`)}
      onRate={rate}
      commentOn={{type: 'markas', element_id: episodeId}}
      page={{of: {kind: 'episode', id: episodeId}, text: getString('Modal.episode.rating.publish')}}
      onPoster={() => onClose(visit)}
    />
  );
}

/** "#112 - S02E05 - The Sound of One Shoe", "Season 2 - Episodes 1 to 5". */
function subjectOf([first, ...others]: readonly Episode[]): string {
  if (!first) return '';
  const last = others.at(-1);
  if (last) {
    const [season, episodes] = [getString('Feed.season.type'), titleOf('Onboarding.episodes.episode')];
    const range = `${first.episode} ${getString('Modal.episode.rating.to')} ${last.episode}`;
    return `${capitalize(season)} ${first.season} - ${inSentence(episodes)} ${range}`;
  }
  return `${first.special ? '★ ' : ''}${dashed(getEpisodeCode(AppStore.getState(), first), first.title)}`;
}
