import {decodeHTML} from 'entities/decode';
import {useEffect, useEffectEvent, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, ZoomInUp} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Overlay} from '#/app/components/ui/overlay';
import {ImageBadge} from '#/app/components/ui/picture';
import {getString, Words} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextBody, TextHeading, toUpperCase} from '#/app/theme/typography';
import {getBadge} from '#/sdk/badges/selectors';
import {Confetti} from './Confetti';

interface BadgeItemProps {
  refId: number;
  /** Whose it is. */
  userId: number;
  /** The member has just won it. */
  animating?: boolean;
  /** Besides the button that closes. */
  actionText?: string;
  onAction?: () => void;
  /** Gone, or not to be had: the owner removes it. */
  onCancel: () => void;
}

const CIRCLE = 96;
const FADE = 200;

/** A badge in the middle of the window, until it is closed. */
export function BadgeItem({refId, userId, animating, actionText, onAction, onCancel}: BadgeItemProps) {
  const badge = useSelector(state => getBadge(state, {badgeId: refId}));
  const {state} = useLoad(() => handle('badges').doFetchBadge({badgeId: refId, userId}), [refId]);
  const [isCelebrating, setIsCelebrating] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const isThere = Boolean(badge?.name);
  const isMissing = !isThere && state !== 'loading';
  const giveUp = useEffectEvent(onCancel);
  useEffect(() => {
    if (isMissing) giveUp();
  }, [isMissing]);
  useEffect(() => {
    if (!isThere || !animating) return;
    const arrived = setTimeout(() => {
      HapticsHelper.runHapticNotification();
      setIsCelebrating(true);
    }, FADE);
    return () => clearTimeout(arrived);
  }, [isThere, animating]);

  if (!badge?.name) return null;
  function leave(then?: () => void) {
    if (isLeaving) return;
    setIsLeaving(true);
    setTimeout(() => {
      then?.();
      onCancel();
    }, FADE);
  }
  const description = decodeHTML(badge.description ?? '').trim();
  return (
    <Overlay label={badge.name} onBack={() => leave()}>
      <AnimatedEntryView entering={arrival} style={styles.fill}>
        <Animated.View style={[styles.ground, fading, {opacity: isLeaving ? 0 : 1}]}>
          {/* The overlay's own ground lies below the veil. */}
          <Pressable
            accessible={false}
            aria-hidden
            focusable={false}
            onPress={() => leave()}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.box}>
            <AnimatedEntryView entering={circleArrival} style={styles.circle}>
              <ImageBadge id={refId} level={badge.level} width={CIRCLE - 24} height={CIRCLE - 24} />
            </AnimatedEntryView>
            <TextHeading textAlign="center" color={Colors.ink}>
              {badge.name}
            </TextHeading>
            {description !== '' && (
              <TextBody textAlign="center" color={Colors.ink}>
                {description}
              </TextBody>
            )}
            <View style={styles.buttons}>
              <ButtonStandard
                title={toUpperCase(getString(Words.close))}
                backgroundColor={Colors.white}
                disabled={isLeaving}
                onPress={() => leave()}
              />
              {actionText && onAction && (
                <ButtonStandard
                  title={toUpperCase(actionText)}
                  backgroundColor={Colors.darkNavBar}
                  disabled={isLeaving}
                  onPress={() => leave(onAction)}
                />
              )}
            </View>
          </View>
          {isCelebrating && <Confetti />}
        </Animated.View>
      </AnimatedEntryView>
    </Overlay>
  );
}

const arrival = FadeIn.duration(FADE);
const circleArrival = ZoomInUp.springify().stiffness(130);
const fading = {transitionProperty: 'opacity', transitionDuration: FADE} as const;

const styles = StyleSheet.create({
  fill: {flex: 1},
  ground: {flex: 1, justifyContent: 'center', padding: MARGIN, backgroundColor: Colors.veil},
  box: {
    ...floating,
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    gap: MARGIN,
    padding: MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.white,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    // Half of it stands out.
    marginTop: -MARGIN - CIRCLE / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: Colors.white,
    borderRadius: Corners.round,
    backgroundColor: Colors.navBar,
  },
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8},
});
