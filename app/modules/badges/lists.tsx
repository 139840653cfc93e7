import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {List} from '#/app/components/ui/list';
import {ImageBadge} from '#/app/components/ui/picture';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {titleOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {TextDetail, useHasLargeText} from '#/app/theme/typography';
import type {Badge} from '#/sdk/badges/types';
import {getMember} from '#/sdk/members/selectors';
import {BadgeItem} from './BadgeItem';

const MOST_ROWS = 3;

/** The latest badges of a member, and the way to all of them. */
export function BadgeCarousel({userId}: {userId: number}) {
  const {badges} = useBadges(userId);
  const columns = useColumns();
  const {isWide} = useWindow();
  const push = usePush();
  if (badges.length === 0) return null;
  const hasMore = badges.length >= (isWide ? 6 : 4);
  return (
    <TitledSection
      title={titleOf('Feed.badge.type', badges.length)}
      onMore={hasMore ? () => push('MemberWrapperPage', {userId, mediaType: 'badges'}) : undefined}
      isLast
    >
      <View style={styles.rows}>
        {badges.slice(0, MOST_ROWS * columns).map(badge => (
          <BadgeCell key={badge.id} badge={badge} userId={userId} />
        ))}
      </View>
    </TitledSection>
  );
}

/** All badges of a member. */
export function BadgeGrid({userId}: {userId: number}) {
  const {badges, load} = useBadges(userId);
  return (
    <List
      data={badges}
      load={load}
      columns={useColumns()}
      contentStyle={styles.grid}
      renderItem={badge => <BadgeCell badge={badge} userId={userId} />}
    />
  );
}

/** The newest first. */
function useBadges(userId: number) {
  const cached = useSelector(state => getMember(state, {memberId: userId})?.badges);
  const load = useLoad(() => handle('badges').doFetchMemberBadges({memberId: userId}), [userId]);
  // The answer may come before the member's record, which keeps the badges.
  const badges = cached ?? load.result?.payload.badges ?? [];
  return {badges: [...badges].sort(byDate), load};
}

const byDate = (one: Badge, other: Badge) =>
  (other.date ?? '').localeCompare(one.date ?? '') || other.id - one.id;

function useColumns() {
  const {orientation, isWide} = useWindow();
  const usual = isWide ? (orientation === 'PORTRAIT' ? 5 : 6) : 4;
  const {fontScale} = useWindowDimensions();
  const isLarge = useHasLargeText();
  // A long word breaks where it has no room.
  if (fontScale >= 1.5) return Math.ceil(usual / 2);
  return isLarge ? usual - 1 : usual;
}

/** Tells more at a touch. */
function BadgeCell({badge: {id, name, level}, userId}: {badge: Badge; userId: number}) {
  const [isOpen, setIsOpen] = useState(false);
  const window = useWindow();
  const width = window.width / useColumns();
  const size = window.isWide ? 72 : 56;
  return (
    <>
      <OpacityTouchable label={name} onPress={() => setIsOpen(true)} style={[styles.badge, {width}]}>
        <ImageBadge id={id} level={level} width={size} height={size} />
        <TextDetail color={Colors.text} textAlign="center" numberOfLines={2}>
          {name}
        </TextDetail>
      </OpacityTouchable>
      {isOpen && <BadgeItem refId={id} userId={userId} onCancel={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  rows: {flexDirection: 'row', flexWrap: 'wrap', rowGap: MARGIN},
  grid: {paddingVertical: MARGIN},
  badge: {alignItems: 'center', gap: 8, paddingHorizontal: 6, paddingBottom: MARGIN / 2},
});
