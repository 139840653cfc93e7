/*
 * Puts a box above the tab bar for a few seconds after something was marked as watched, with a
 * button to review it and, for episodes, stars to rate it. `announceWatched` sends the title
 * through `titleWatchedEvent` and hands back a function that can withdraw it; `WatchedBox`
 * listens, holds the title in state and lets a timer remove it. The module's `latest` tells
 * whether a withdrawal still concerns the newest title. The box has a single timer, which `show`
 * restarts.
 */
import {startTransition, useEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {FadeInDown, FadeOut} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {showToast} from '#/app/components/ui/toast';
import {getString} from '#/app/i18n';
import {screenReader} from '#/app/platform/screenReader';
import {events, useEvent, type WatchedTitle} from '#/app/services/events';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextLabel, TextPart} from '#/app/theme/typography';
import {offerReview} from '../ratings';
import {RatingStars} from '../ratings/RatingStars';
import {truncateTitle} from '../ratings/truncateTitle';

const SHOWN_FOR = 4600;

/**
 * Compared by identity, so two announcements of the same episode count as different ones.
 */
let latest: WatchedTitle | undefined;

/** Announces that something was watched. The returned function withdraws that, if the service refuses. */
export function announceWatched(watched: WatchedTitle) {
  const {title, code} = watched;
  latest = watched;
  events.emit('titleWatchedEvent', watched);
  // `filter(Boolean)` drops a missing code, which would otherwise leave a stray space before the
  // action text.
  screenReader.say(
    `${[title, code].filter(Boolean).join(' ')}${getString('EpisodesList.watchedBox.action')}`,
  );
  return () => {
    // If A is announced, then B, and A is refused, `latest` is B and its box stays. Without the
    // check, the late refusal would close it.
    if (latest === watched) events.emit('titleWatchedEvent', null);
  };
}

async function rate(episodeId: number, note: number) {
  const rated = await handle('shows').doRateEpisode({episodeId, note});
  // Above the box, whose stars show the rating.
  if (rated) showToast({text: getString('Unrated.note.sent'), position: 'custom'});
  return rated !== undefined;
}

/** Shows briefly what was marked, with stars to rate it. */
export function WatchedBox() {
  const wantsToRate = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_NOTATION);
  const [watched, setWatched] = useState<WatchedTitle | null>(null);
  const {tabBar} = useEdges();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The old timer has to go first. With ticks at 0 and 3000 ms, the first timer would otherwise
  // close the second box at 4600, after only 1600 ms. Null closes the box at once and sets no
  // timer.
  function show(next: WatchedTitle | null, duration = SHOWN_FOR) {
    clearTimeout(timer.current);
    setWatched(next);
    if (next) timer.current = setTimeout(() => setWatched(null), duration);
  }
  // `startTransition` runs its callback at once and defers only the drawing, so `show` has already
  // set the timer when the screen reader check clears it.
  useEvent('titleWatchedEvent', next => {
    // The row that was ticked changes first.
    startTransition(() => show(next));
    // Who listens may still have to find the stars. They go once they were used, or with the next tick.
    if (screenReader.isOn()) clearTimeout(timer.current);
  });
  // A timer that outlived the component would still call its state setter.
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!watched || !wantsToRate) return null;
  const {type, id, title, code} = watched;
  const isEpisode = type === 'episode';
  // With a screen reader no timer is running, so a successful rating starts one here. The result
  // goes back to the stars.
  async function give(note: number) {
    const isRated = await rate(id, note);
    if (isRated && screenReader.isOn()) show(watched);
    return isRated;
  }
  // 400 ms instead of the usual 4600, so the box goes soon after the review is offered.
  function review() {
    offerReview({type, id, title});
    show(watched, 400);
  }
  return (
    <AnimatedEntryView
      entering={FadeInDown.duration(280).delay(50)}
      exiting={FadeOut.duration(150)}
      style={[styles.place, {bottom: tabBar + 8}]}
    >
      {/* Not accessible as a whole, which would hide the buttons inside from screen readers. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => show(null)} style={styles.box}>
        <TextLabel font="bold" textAlign="center">
          {isEpisode ? truncateTitle(title, 4, 20) : truncateTitle(title, 6, 28)}
          {code && <TextPart color={Colors.searchBar}>{`\u00a0${code}`}</TextPart>}
          <TextPart font="regular">{getString('EpisodesList.watchedBox.action')}</TextPart>
        </TextLabel>
        {/* They start empty for each title. */}
        {isEpisode && <RatingStars key={id} color={Colors.white} onPress={give} />}
        <ButtonStandard
          title={getString('EpisodesList.watchedBox.button')}
          font="medium"
          backgroundColor={Colors.white}
          onPress={review}
        />
      </Pressable>
    </AnimatedEntryView>
  );
}

/**
 * `box-none` lets touches beside the box reach what lies below, as on wide screens, where the box
 * stops at 480 and stands in the middle.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: MARGIN,
    right: MARGIN,
    pointerEvents: 'box-none',
  },
  box: {
    ...floating,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderRadius: Corners.large,
    backgroundColor: Colors.darkNavBar,
  },
});
