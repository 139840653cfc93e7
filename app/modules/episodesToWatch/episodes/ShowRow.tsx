import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {getShowLeft, type ShowLeft} from '#/app/store/slices/episodesToWatch';
import type {Episode} from '#/sdk/shows/types';
import {tickEpisode} from '../../shows/marking';
import {useRowHeight} from '../RowFrame';
import {announceWatched} from '../WatchedBox';
import {EpisodeFrame, useEpisode} from './EpisodeFrame';
import {SeveralEpisodes} from './SeveralEpisodes';

/** A row selects its own records, so that a tick renders this row only. */
export function ShowRow({showId}: {showId: number}) {
  const left = useSelector(state => getShowLeft(state, showId));
  const perShow = useSelector(({episodesToWatch}) => episodesToWatch.perShow);
  if (!left) return null;
  return perShow === 1 ? <NextEpisode left={left} /> : <SeveralEpisodes left={left} perShow={perShow} />;
}

/** One tick, and the next episode takes the row. */
function NextEpisode({left}: {left: ShowLeft}) {
  const episode = useEpisode(left.episodeIds[0]);
  const height = useRowHeight();
  if (!episode) return null;
  const {title, remaining = 0} = left.show;
  async function watch(watched: Episode) {
    const takeBack = announceWatched({type: 'episode', id: watched.id, title, code: watched.code});
    const isMarked = await tickEpisode(watched, remaining);
    if (!isMarked) takeBack();
    return isMarked;
  }
  return (
    <EpisodeFrame
      height={height}
      show={left.show}
      episode={episode}
      tick={
        <WatchedCheckBox
          label={`${getString('Episode.watched.action')}: ${title} ${episode.code}`}
          of={episode.id}
          isChecked={left.isWatched}
          onPress={() => watch(episode)}
        />
      }
    />
  );
}
