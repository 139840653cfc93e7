/*
 * Lists the facts of one episode: ratings, dates, code, makers and description. Everything is
 * derived from the episode passed in, except its code, which comes from the store. A rating goes
 * out through the store's handle and isn't kept here.
 */
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {capitalize, isDateInFuture, titleOf} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getEpisodeCode} from '#/app/store/selectors/episodes';
import {MARGIN} from '#/app/theme/layout';
import type {Episode} from '#/sdk/shows/types';
import {Dates} from '../../titles/Dates';
import {Description} from '../../titles/Description';
import {type InfoLine, InfoLines} from '../../titles/InfoLines';
import {RatingsRow} from '../../titles/RatingsRow';

/** What there is to know about an episode. Those who have watched it can rate it. */
export function EpisodeDetails({episode}: {episode: Episode}) {
  const {id: episodeId, date, special, director, writers = [], user, note, seen_total} = episode;
  const place = useSelector(state => getEpisodeCode(state, episode));
  // Needs the date as well as the mark, because the date is what the row of dates shows.
  const isWatched = Boolean(user?.seen && user.seen_date);
  // Looser than isWatched about the date of watching, but stricter about the release: an episode
  // marked before it is out can't be rated yet.
  const canRate = user?.seen && !isDateInFuture(date);
  // Left out for specials further down. Without writers the joined text is an empty string.
  const makers: InfoLine[] = [
    [getString('Episode.director'), director],
    [titleOf('Episode.writers', writers.length), capitalize(writers.join(', '))],
  ];
  return (
    <View style={styles.details}>
      <RatingsRow
        mean={note?.mean || undefined}
        rating={isWatched ? Number(note?.user ?? 0) : undefined}
        question={getString('Modal.episode.rating.title')}
        onRate={canRate ? stars => void handle('shows').doRateEpisode({episodeId, note: stars}) : undefined}
      />
      <Dates date={date} watched={isWatched ? user?.seen_date : undefined} views={seen_total} />
      <InfoLines
        lines={[
          [titleOf('Feed.episode.type', 1), special ? `★ ${place}` : place],
          ...(special ? [] : makers),
        ]}
      />
      <Description>{episode.description}</Description>
    </View>
  );
}

/**
 * The gap separates the blocks, so none of them needs a margin of its own for that.
 */
const styles = StyleSheet.create({details: {gap: 14, paddingHorizontal: MARGIN}});
