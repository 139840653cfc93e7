/*
 * Lays out the small player above the tab bar and slides it in and out. The strip stays mounted
 * while it is away, so `isShown` is passed on to the parts that should rest meanwhile. Radio and
 * podcasts share the row but differ in height, in the place of the title and in their buttons:
 * radio gets a live mark, a podcast its skip buttons. Presses go straight to `player`, and closing
 * goes through `close`, whether by the cross or by a swipe.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {MarqueeText} from '#/app/components/ui/marquee';
import {IconButton, OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString, Words} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {normalize, TextLabel, TextSmall, textRoles} from '#/app/theme/typography';
import {displayPlayer} from '../displayPlayer';
import {player} from '../player';
import {stripHeight} from '../playerSpace';
import {isLive, type PlayerTrack} from '../tracks';
import {Cover} from './Cover';
import {PlayButton} from './PlayButton';
import {ProgressLine} from './ProgressLine';
import {SwipeToClose} from './SwipeToClose';
import {useLiveTitle} from './useLiveTitle';

const BACK = 15;
const FORWARD = 30;

interface PlayerStripProps {
  track: PlayerTrack;
  isShown: boolean;
}

export function PlayerStrip({track, isShown}: PlayerStripProps) {
  // Also the distance of the slide, together with the tab bar: a strip of 77 above a bar of 50
  // moves down by 127. Lists reserve their room with the same function, so a height set here by
  // hand would no longer match theirs.
  const height = stripHeight(track);
  const {tabBar} = useEdges();
  const live = isLive(track);
  /** On phones, the buttons of a podcast leave its title none. */
  const hasRoom = useWindow().isWide || live;
  // Falls back with `||`, so an empty live title also gives way to the track's own. The last
  // fallback keeps it a string, which `Title` requires.
  const title = useLiveTitle(track, isShown) || track.title || '';
  // Away, it lies behind the tab bar.
  const slide = useAnimatedStyle(() => ({
    transform: [{translateY: withTiming(isShown ? 0 : height + tabBar, {duration: 230})}],
  }));
  // The title is drawn in one of two places: in the middle column if there is room, otherwise laid
  // over the row between the two times. The middle column is rendered even when empty, because its
  // flex pushes the buttons to the right edge.
  return (
    <Animated.View style={[styles.place, {height, bottom: tabBar}, slide]} aria-hidden={!isShown}>
      <SwipeToClose onClose={close} progress={<ProgressLine isLive={live} isShown={isShown} />}>
        <View style={[styles.row, !live && styles.belowTimes]}>
          <IconButton
            countsOnce
            icon="cross"
            size={14}
            label={getString(Words.close)}
            onPress={close}
            style={styles.cross}
          />
          <Cover picture={track.podcastImageURL} />
          <View style={styles.middle}>
            {hasRoom && <Title>{title}</Title>}
            {live && <LiveMark />}
          </View>
          {!live && <SkipButtons />}
          <PlayButton uuid={track.uuid} />
          {!hasRoom && (
            <Title isCentred style={styles.betweenTimes}>
              {title}
            </Title>
          )}
        </View>
      </SwipeToClose>
    </Animated.View>
  );
}

/**
 * Pausing first also withdraws a pending wish to play, so a sound that is still loading doesn't
 * start once the strip has gone.
 */
function close() {
  player.pause();
  return displayPlayer(false);
}

interface TitleProps {
  children: string;
  isCentred?: boolean;
  style?: ViewStyle;
}

const Title = ({children, isCentred, style}: TitleProps) => (
  <MarqueeText
    isRound
    gap={70}
    ground={Colors.darkGrey}
    style={style}
    textStyle={[textRoles.label, isCentred && styles.centred]}
  >
    {children}
  </MarqueeText>
);

const LiveMark = () => (
  <View style={styles.live}>
    <View style={styles.dot} />
    <TextLabel noResize>{getString('Radio.live').toUpperCase()}</TextLabel>
  </View>
);

const SkipButtons = () => (
  <View style={styles.skips}>
    <SkipButton icon="skipBack" seconds={BACK} label={formatString('Player.back', BACK)} />
    <SkipButton icon="skipForward" seconds={FORWARD} label={formatString('Player.forward', FORWARD)} />
  </View>
);

/**
 * `seconds` is positive for both directions, as it is also printed on the button; the sign comes
 * from `icon`.
 */
interface SkipButtonProps {
  icon: 'skipBack' | 'skipForward';
  seconds: number;
  label: string;
}

/**
 * The player keeps the jump within the track: 15 back from second 10 lands on 0, and 30 forward
 * from 590 of 600 lands on 600. The icon grows with the window, but no further than the button's
 * width of 40.
 */
function SkipButton({icon, seconds, label}: SkipButtonProps) {
  const {width, height} = useWindow();
  return (
    <OpacityTouchable
      label={label}
      onPress={() => player.skip(icon === 'skipBack' ? -seconds : seconds)}
      style={styles.skip}
    >
      <Icon name={icon} size={Math.min(40, normalize(30, width, height))} />
      <TextSmall noResize font="bold" color={Colors.text} moreStyle={styles.seconds}>
        {seconds}
      </TextSmall>
    </OpacityTouchable>
  );
}

/**
 * `belowTimes` must come after `row` in the style list to replace its top padding. Its 14 extra
 * points keep the buttons clear of the times, for which `stripHeight` adds 16.
 */
const styles = StyleSheet.create({
  place: {position: 'absolute', left: 0, right: 0},
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 9, paddingTop: 3, paddingRight: 12},
  belowTimes: {paddingTop: 17},
  cross: {paddingLeft: 12, paddingRight: 2},
  middle: {flex: 1, gap: 2},
  betweenTimes: {position: 'absolute', top: 4, left: 64, right: 64},
  centred: {textAlign: 'center'},
  live: {flexDirection: 'row', alignItems: 'center', gap: 6},
  dot: {width: 8, height: 8, borderRadius: Corners.round, backgroundColor: Colors.excluded},
  skips: {flexDirection: 'row'},
  skip: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
  // In the middle of the arrow, whose tip is above it.
  seconds: {position: 'absolute', transform: [{translateY: 3}]},
});
