/*
 * Fills the banner of a member's page with the face at the left, and the name above a row of tags
 * beside it. On the own page, a missing banner or face becomes a button that starts choosing one
 * through the shared pictures object. A picture just picked takes precedence over the stored one
 * everywhere here, so the choice shows before the service has it.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageMember, Picture, ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {ZoomImageViewer} from '#/app/components/ui/zoom';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {readableNumber} from '#/app/services/format';
import {getMemberPictureUrl} from '#/app/services/pictures';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall, useHasLargeText} from '#/app/theme/typography';
import type {CachedMember} from '#/sdk/members/types';
import {Progress} from '../titles/TitleHeader';
import {ProfileTitle} from './AccountPicker';
import {AccountTitle} from './AccountTitle';
import {nameOfChange, type Pictures} from './pictures';

interface MemberHeaderProps {
  member: CachedMember;
  isMainUser: boolean;
  /** Whether the service knows such a member. */
  isFound: boolean;
  /**
   * Withholds the progress, the subscription and the XP. The face, the name and the tag for admins
   * or fans stay.
   */
  isHidden: boolean;
  pictures: Pictures;
}

/** How far the face stands out over the lower edge of the banner. */
const FACE_OVERHANG = 20;

/** What stands on the banner of a member's page: their face, their name, and who they are here. */
export function MemberHeader(props: MemberHeaderProps) {
  const {member, isMainUser, isFound, isHidden, pictures} = props;
  const {id, login, profile_banner, stats} = member;
  // A picked banner counts as one, so the camera button goes away as soon as a banner is chosen.
  const hasBanner = pictures.picked.banner ?? profile_banner;
  // Both take the same props, so the choice can be made once here and drawn as one element below.
  const Name = isMainUser ? AccountTitle : ProfileTitle;
  // The camera button is placed by it: with its top at edges.header less its own height, its lower
  // edge lies exactly at edges.header.
  const edges = useEdges();
  const isLarge = useHasLargeText();
  return (
    <View style={styles.header}>
      {!isHidden && stats && <Progress progress={Number(stats.progress ?? 0)} />}
      {isMainUser && !hasBanner && (
        <OpacityTouchable
          label={nameOfChange('banner', member, pictures)}
          onPress={() => pictures.choose('banner')}
          style={[styles.addBanner, {top: edges.header - APP_HEADER_BUTTON}]}
        >
          <View style={styles.disc}>
            <Icon name="camera" size={20} />
          </View>
        </OpacityTouchable>
      )}
      <Face {...props} />
      {/* Large words make the banner higher, instead of rising behind the bar. */}
      <View style={[styles.words, isLarge && {paddingTop: edges.header}]}>
        <Name login={login} isLarge />
        <View style={styles.tags}>
          {isFound &&
            (DeviceConfig.getIsAdmin(id) ? (
              <Tag text="ADMIN" color={Colors.admin} />
            ) : (
              <Tag text={getString('Show.fans').toUpperCase()} color={Colors.deepBlue} />
            ))}
          {!isHidden && Boolean(member.subscription) && (
            <Tag text={String(member.subscription)} color={Colors.white} ink={Colors.darkNavBar} />
          )}
          {!isHidden && Number(member.xp) > 0 && (
            <Tag
              text={`${readableNumber(member.xp)}\u00a0${getString('Feed.user.XP')}`}
              color={Colors.darkNavBar}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The ink is the colour of the text, to be given when the usual one wouldn't stand out, as on the
 * white tag of a subscription.
 */
const Tag = ({text, color, ink = Colors.text}: {text: string; color: string; ink?: string}) => (
  <View style={[styles.tag, {backgroundColor: color}]}>
    <TextSmall font="medium" color={ink}>
      {text}
    </TextSmall>
  </View>
);

/** Opens the picture in full. On their own page, members without one can add it. */
function Face({member, isMainUser, isFound, pictures}: MemberHeaderProps) {
  const {width: window, isWide} = useWindow();
  // The face grows with the window, from a design that is 375 wide: 90 in a window of 375, and 140
  // in a wide one of 750, from 70 / 375 * 750.
  const frame = Math.round(((isWide ? 70 : 90) / 375) * window);
  // Leaves room for the ring and the gap on both sides: a frame of 90 gives a picture of 90 - 4 -
  // 4 = 82.
  const size = frame - 2 * RING - 2 * GAP;
  const {id, login, avatar} = member;
  const picked = pictures.picked.avatar;
  // Shared by all the kinds of picture, so that swapping one for another doesn't move anything.
  const place = {width: size, height: size, style: styles.face};
  // Handed to ThumborImage as its fallback, found by the member's id instead of an address.
  const own = <ImageMember id={id} forceRefresh={isMainUser} {...place} />;
  // A picked picture is drawn straight from its own address, without going through ThumborImage.
  const picture = picked ? (
    <Picture source={picked} {...place} />
  ) : (
    <ThumborImage source={avatar} fallback={own} noPreview {...place} />
  );
  const look = [styles.frame, {width: frame, height: frame}];
  // Has to come before the picture in the tree: it fills the whole frame, and what is drawn later
  // covers all but its edge. The outline of the face, in the background colour, makes the gap
  // between the two.
  const ring = (
    <LinearGradient
      colors={[Colors.lightBlue, isFound && DeviceConfig.getIsAdmin(id) ? Colors.admin : Colors.deepBlue]}
      style={styles.ring}
    />
  );
  // Without a picture there is nothing of their own to enlarge, so a tap chooses one instead. Once
  // one is picked, the face opens in full like any other.
  if (isMainUser && !avatar && !picked) {
    return (
      <OpacityTouchable
        label={nameOfChange('avatar', member, pictures)}
        onPress={() => pictures.choose('avatar')}
        style={look}
      >
        {ring}
        {picture}
        <View style={styles.add}>
          <Icon name="plus" size={14} color={Colors.darkNavBar} />
        </View>
      </OpacityTouchable>
    );
  }
  // The viewer gets the picked picture first, then the stored one, and last an address made from
  // the id, asked for as a square as wide as the window.
  return (
    <View style={look}>
      {ring}
      <ZoomImageViewer
        label={login}
        id={`member_${id}`}
        original={picked || avatar || getMemberPictureUrl(id, window, window)}
      >
        {picture}
      </ZoomImageViewer>
    </View>
  );
}

/**
 * RING and GAP each count twice in the size of the face. GAP is also the width of its outline, so
 * the two stay in step.
 */
const RING = 2;
const GAP = 2;

/**
 * The row aligns its children at the bottom, and the negative margin of the frame then lets the
 * face hang 20 below the edge. The camera button is centred by a left of 50% less half its width.
 */
const styles = StyleSheet.create({
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 12,
    paddingHorizontal: MARGIN,
  },
  addBanner: {
    position: 'absolute',
    left: '50%',
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    marginLeft: -APP_HEADER_BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.veil,
  },
  frame: {
    marginBottom: -FACE_OVERHANG,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.darkBackground,
  },
  ring: {position: 'absolute', inset: 0, borderRadius: Corners.round},
  face: {
    borderRadius: Corners.round,
    outlineWidth: GAP,
    outlineStyle: 'solid',
    outlineColor: Colors.darkBackground,
  },
  add: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
  words: {flex: 1, gap: 4, paddingBottom: 30},
  // Its place is kept for them.
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 6, minHeight: 18},
  tag: {paddingHorizontal: 8, paddingVertical: 2, borderRadius: Corners.round},
});
