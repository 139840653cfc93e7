import {useState} from 'react';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {getShowLeft, type ShowLeft} from '#/app/store/slices/episodesToWatch';
import type {Episode} from '#/sdk/shows/types';
import {tickEpisode} from '../../shows/marking';
import {NotWanted, useRowHeight} from '../RowFrame';
import {announceWatched} from '../WatchedBox';
import {EpisodeFrame, useEpisode} from './EpisodeFrame';
import {SeveralEpisodes} from './SeveralEpisodes';

/** The row of a show. It selects its own records, so that a tick renders this row only. */
export function ShowRow({showId, isFirst}: {showId: number; isFirst: boolean}) {
  const left = useSelector(state => getShowLeft(state, showId));
  const perShow = useSelector(({episodesToWatch}) => episodesToWatch.perShow);
  if (!left) return null;
  if (perShow === 1) return <NextEpisode left={left} />;
  return <SeveralEpisodes left={left} perShow={perShow} isFirst={isFirst} />;
}

/** One tick, and the next episode takes the row. */
function NextEpisode({left}: {left: ShowLeft}) {
  const [next] = left.episodeIds;
  // The last one stays until the row leaves the list, watched or not wanted.
  const [shown, setShown] = useState(next);
  if (left.status === 'toWatch' && shown !== next) setShown(next);
  const episode = useEpisode(shown);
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
      left={left}
      episode={episode}
      tick={
        episode.user?.hidden && !episode.user.seen ? (
          <NotWanted />
        ) : (
          <WatchedCheckBox
            label={`${getString('Episode.watched.action')}: ${title} ${episode.code}`}
            of={episode.id}
            isChecked={left.status !== 'toWatch'}
            onPress={() => watch(episode)}
          />
        )
      }
    />
  );
}
