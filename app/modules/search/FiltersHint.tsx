import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';

/** Points at the filters, in the bar above: to members once, to visitors once in each run. */
export function FiltersHint() {
  const [isNew] = useState(isHintNew);
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => (isNew ? rememberHint : undefined), [isNew]);

  const text = getString('Search.filters.tutorial');
  if (!isNew) return null;
  return (
    <Animated.View style={[styles.hint, folding, !isOpen && styles.folded]} aria-hidden={!isOpen}>
      <View style={styles.arrow} />
      <OpacityTouchable label={text} onPress={() => setIsOpen(false)} style={styles.box}>
        <TextLabel color={Colors.ink} moreStyle={styles.text}>
          {text}
        </TextLabel>
        <Icon name="cross" size={16} color={Colors.ink} />
      </OpacityTouchable>
    </Animated.View>
  );
}

function isHintNew() {
  const {user, search} = AppStore.getState();
  const wasSeen = search.tutorialDisabled || (user.token && AppStorage.searchFilterTutorial.get());
  return !wasSeen && DeviceConfig.isNormalBuild();
}

function rememberHint() {
  void AppStore.dispatch({type: 'DISABLE_TUTORIAL', payload: {tutorialDisabled: true}});
  if (AppStore.getState().user.token) AppStorage.searchFilterTutorial.set(true);
}

const folding = {transitionProperty: ['maxHeight' as const, 'opacity' as const], transitionDuration: 250};
const ARROW = 12;
const GAP = 8;

const styles = StyleSheet.create({
  hint: {maxHeight: 100, alignItems: 'flex-end', overflow: 'hidden', padding: GAP, paddingBottom: 0},
  folded: {maxHeight: 0, opacity: 0},
  /** Below the middle of the filter button. */
  arrow: {
    position: 'absolute',
    top: GAP - ARROW / 2,
    right: (APP_HEADER_BUTTON - ARROW) / 2,
    width: ARROW,
    height: ARROW,
    backgroundColor: Colors.white,
    transform: [{rotate: '45deg'}],
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.white,
  },
  text: {flexShrink: 1},
});
