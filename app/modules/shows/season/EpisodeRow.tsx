/*
 * Draws one episode of a season as a row of picture, name, dates and rating, which members who
 * follow the show can also tick. Outside the sheet, Link comes first in the row and fills it, so
 * it lies beneath the rest and catches each touch that the controls don't take. The check box
 * hands its press to watch, which ticks the episode and, in the sheet, may go on to the season.
 * The row itself remembers just whether its options are open; what it draws comes from its props,
 * the store and the window.
 */
import {memo, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Avatars, SMALL_AVATAR_SIZE} from '#/app/components/ui/avatars';
import {Icon} from '#/app/components/ui/icon';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {dashed, isDateInFuture, readableDecimal} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import {unlessSecond} from '#/app/services/secondTap';
import {AppStore, useSelector} from '#/app/store';
import {getEpisodeCode} from '#/app/store/selectors/episodes';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {TextLabel, TextSmall} from '#/app/theme/typography';
import {getShow} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';
import {offerReview} from '../../ratings';
import {Dates} from '../../titles/Dates';
import {EpisodeOptionsSheet} from '../EpisodeOptionsSheet';
import {EpisodePicture} from '../EpisodePicture';
import {isSeasonFinished, setSeasonWatched, tickEpisode} from '../marking';

interface EpisodeRowProps {
  episode: Episode;
  /**
   * Without it the row has no check box, avatars or options, and isHidden has no effect on the
   * picture.
   */
  isFollowed: boolean;
  isHidden: boolean;
  /**
   * The last row goes without the hairline that parts it from the next.
   */
  isLast: boolean;
  /** There it can only be ticked. */
  isInSheet?: boolean;
}

/**
 * Resolves to what tickEpisode gave, even where a whole season is sent along, so the check box
 * learns about its own episode alone.
 */
async function watch(episode: Episode, isInSheet: boolean) {
  const {id, title, date, show} = episode;
  // This comes before the await, so the offer neither waits for the tick nor depends on how it
  // ends.
  if (!isInSheet && !isDateInFuture(date)) offerReview({type: 'episode', id, title});
  // Read from the store at the moment of the touch, because the row doesn't subscribe to its show
  // and a count from an earlier render could be behind.
  const left = getShow(AppStore.getState(), {showId: show.id}).user?.remaining;
  // A count of 0 is passed on as 0, since ?? replaces only null and undefined. An unknown count
  // becomes infinity, so that it can't be mistaken for nothing left.
  const isMarked = await tickEpisode(episode, left ?? Number.POSITIVE_INFINITY);
  // In the sheet, the last tick ticks the season.
  if (isInSheet && isMarked && isSeasonFinished(episode)) {
    // Whether the season is finished is asked after the await, when this tick can already count.
    // The request for the season isn't awaited, so the check box doesn't wait for it.
    void setSeasonWatched({showId: show.id, season: episode.season}, true);
  }
  return isMarked;
}

/** An episode among those of its season, below each other. A tick renders its row alone. */
export const EpisodeRow = memo(
  ({episode, isFollowed, isHidden, isLast, isInSheet = false}: EpisodeRowProps) => {
    // memo compares props one by one by identity, so an episode that hasn't changed must come as
    // the same object, or its row renders again. Lists that are undefined count as empty.
    const {id, title, date, special, note, user, subtitles = [], watched_by = []} = episode;
    const code = useSelector(state => getEpisodeCode(state, episode));
    // The options sheet is mounted only while this is true, so a long season doesn't carry a
    // closed sheet for each row.
    const [isOpen, setIsOpen] = useState(false);
    const window = useWindow();
    // Share of the window's width, then height by width. A window 375 wide that isn't wide in
    // layout gives a picture of 122 by 69; a wide one of 750 gives 160 by 90.
    const [share, ratio] = window.isWide ? [80 / 375, 45 / 80] : [122 / 375, 69 / 122];
    const width = window.width * share;
    const name = dashed(code, title);
    // An episode without a rating gets 0: the stars are drawn for 0 and the figure in parentheses
    // is left out.
    const mean = note?.mean ?? 0;
    return (
      <View style={[styles.row, !isLast && styles.apart]}>
        {!isInSheet && <Link episode={episode} label={name} />}
        <View style={styles.still}>
          <EpisodePicture
            episode={episode}
            width={width}
            height={width * ratio}
            isSecret={isFollowed && !isInSheet}
            isHidden={isFollowed && isHidden}
          />
        </View>
        <View style={styles.column}>
          <View style={styles.top}>
            <View style={styles.texts}>
              <TextLabel numberOfLines={2}>
                {special > 0 && '★ '}
                {name}
              </TextLabel>
              <Dates date={date} watched={user?.seen ? user.seen_date : undefined} />
              <View style={styles.rating}>
                <Stars rating={mean} />
                {mean > 0 && <TextSmall>{`(${readableDecimal(mean)} / 5)`}</TextSmall>}
              </View>
            </View>
            {isFollowed && (
              <WatchedCheckBox
                label={`${getString('Episode.watched.action')}: ${name}`}
                of={id}
                isChecked={user?.seen}
                withoutBox
                onPress={() => watch(episode, isInSheet)}
              />
            )}
          </View>
          {!isInSheet && isFollowed && (
            <View style={styles.bottom}>
              <Avatars friends={watched_by} size={SMALL_AVATAR_SIZE} />
              <OpacityTouchable
                label={`${getString('Show.options')}: ${name}`}
                onPress={() => setIsOpen(true)}
                hitSlop={12}
                style={styles.options}
              >
                {subtitles.length > 0 && <Icon name="subtitles" size={18} color={Colors.greyText} />}
                {user?.downloaded && <Icon name="download" size={18} color={Colors.greyText} />}
                <Icon name="options" size={20} color={Colors.greyText} />
              </OpacityTouchable>
            </View>
          )}
        </View>
        {isOpen && <EpisodeOptionsSheet episode={episode} isOpen={isOpen} onClose={() => setIsOpen(false)} />}
      </View>
    );
  },
);

/** Covers the row. The sheet has none: it stands outside the pages, from where nothing can be opened. */
function Link({episode: {id, title, youtube_id}, label}: {episode: Episode; label: string}) {
  // Where there is nothing to open with, Link renders no pressable. Being the first child, its
  // pressed colour shows behind the picture and the texts, not over them.
  const open = useOpen();
  return (
    open && (
      <Pressable
        role="link"
        aria-label={label}
        onPress={unlessSecond(() => open('EpisodePagePage', {id, title, autoplay: Boolean(youtube_id)}))}
        style={({pressed}) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
    )
  );
}

/**
 * The values of pointerEvents work together with Link: "none" lets touches through a view and all
 * that is in it, "box-none" through the view but not its children. With the default on column, a
 * touch between the texts and the check box would stop there and never reach Link.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: MARGIN},
  apart: {borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.line},
  pressed: {backgroundColor: Colors.pressed},
  // A touch beside the controls is one on the row.
  still: {pointerEvents: 'none'},
  column: {flex: 1, gap: 6, pointerEvents: 'box-none'},
  top: {flexDirection: 'row', gap: 12, pointerEvents: 'box-none'},
  texts: {flex: 1, gap: 4, pointerEvents: 'none'},
  rating: {flexDirection: 'row', alignItems: 'center', gap: 6},
  bottom: {flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none'},
  options: {flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: 'auto'},
});
