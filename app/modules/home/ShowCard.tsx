/*
 * Shows a show's poster, which opens the show's page, with an optional trailer sign, rank medal
 * and platform badge. Without a trailer it also carries a button to follow the show. That button
 * reads from the store whether the show is followed and adds it through the shows handler after a
 * short wait. Visitors, who have no user token, are sent into the onboarding with the show they
 * picked instead.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {TitlePoster} from '#/app/components/ui/picture';
import {PlaySign} from '#/app/components/ui/playSign';
import {PlatformBadge} from '#/app/components/ui/poster';
import {SuccessCheck} from '#/app/components/ui/successCheck';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {labelOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {pickAsVisitor} from '#/app/session/onboardingProgress';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {isFollowed} from '#/sdk/shows/selectors';
import type {Show, Video} from '#/sdk/shows/types';
import {Medal} from './drawings/Medal';

interface ShowCardProps {
  show: Show;
  width: number;
  /** The show's page begins with it. */
  trailer?: Video;
  /** From 1. */
  rank?: number;
}

/** A poster that opens the show, with a button to follow it. */
export function ShowCard({show, width, trailer, rank}: ShowCardProps) {
  const {id: showId, title, poster, images, platforms} = show;
  const push = usePush();
  // Only the first streaming platform gets a badge. It is undefined if the show has no platforms
  // or the list is empty, and the badge is then left out.
  const platform = platforms?.svods[0];
  return (
    <View style={styles.card}>
      <OpacityTouchable
        label={rank ? `${rank}. ${title}` : title}
        onPress={() =>
          push('ShowPagePage', {
            showId,
            title,
            forceTrailerSlug: trailer?.slug,
            forceTrailerHost: trailer?.host,
          })
        }
      >
        <TitlePoster
          kind="show"
          title={{id: showId, title, poster: poster ?? images?.poster}}
          // The winner stands higher.
          width={rank === 1 ? width + 12 : width}
          style={styles.poster}
        >
          {trailer && (
            <View style={styles.middle}>
              <PlaySign />
            </View>
          )}
        </TitlePoster>
        {rank && rank <= 3 && (
          <View style={styles.medal}>
            <Medal rank={rank} />
          </View>
        )}
        {platform && <PlatformBadge id={platform.id} />}
      </OpacityTouchable>
      {!trailer && <FollowButton show={show} />}
    </View>
  );
}

/** Long enough to think better of it and swipe on. */
const PAUSE = 500;

/**
 * The button has three states: it can be pressed, it waits behind a check mark, or the show is
 * followed. In the last two it is disabled, so a second press can't start another request. Whether
 * the show is followed comes from the store and not from the press.
 */
function FollowButton({show}: {show: Show}) {
  const {id: showId, title} = show;
  const isVisitor = useSelector(({user}) => !user.token);
  const isAdded = useSelector(state => isFollowed(state, show));
  const [isWaiting, setIsWaiting] = useState(false);
  // The press only sets isWaiting; the request is made here, once the pause is over. Nothing
  // happens in the effect while isWaiting is false, which is also how it ends after the timer has
  // fired.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => {
      void handle('shows').doAddShow({showId});
      setIsWaiting(false);
    }, PAUSE);
    // Cancels the pending request if the card is unmounted within the 500 ms, in which case the
    // show isn't added.
    return () => clearTimeout(timer);
  }, [isWaiting, showId]);

  // Read out together with the show's title, since a row holds many buttons with the same caption.
  const caption = isAdded
    ? getString('Modal.added.friend.title')
    : labelOf(getString('Modal.add.friend.title'));
  function press() {
    // Returns before isWaiting is set, so no timer starts and doAddShow isn't called for a
    // visitor. The whole show goes along as the payload, so that the pick isn't lost.
    if (isVisitor) return pickAsVisitor({type: 'WELCOME_ADD_SHOW', payload: show});
    HapticsHelper.runHapticImpact();
    setIsWaiting(true);
  }
  return (
    <OpacityTouchable
      label={`${caption}: ${title}`}
      disabled={isAdded || isWaiting}
      onPress={press}
      hitSlop={{top: 4, bottom: 8}}
      style={[styles.follow, isAdded && styles.added]}
    >
      {isWaiting ? (
        <SuccessCheck size={18} />
      ) : (
        <>
          <Icon
            name={isAdded ? 'check' : 'plus'}
            size={14}
            color={isAdded ? Colors.greyText : Colors.lightText}
          />
          <TextLabel numberOfLines={1} color={isAdded ? Colors.greyText : Colors.lightText}>
            {caption}
          </TextLabel>
        </>
      )}
    </OpacityTouchable>
  );
}

/**
 * The gap lies between poster and button, so together they take 32 + 8 = 40 under the poster. The
 * styles use the same two constants, and placeholders for these cards rely on the sum to match
 * their height.
 */
const HEIGHT = 32;
const GAP = 8;
/** The room that the button to follow a show takes under its poster. */
export const FOLLOW_BUTTON = HEIGHT + GAP;

const styles = StyleSheet.create({
  // The button stays at the foot beside a higher card.
  card: {justifyContent: 'flex-end', gap: GAP},
  poster: {borderRadius: Corners.medium},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  medal: {position: 'absolute', top: -MARGIN / 2, left: -MARGIN / 2},
  follow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: HEIGHT,
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkGrey,
  },
  added: {backgroundColor: 'transparent'},
});
