import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInRight, FadeOutRight} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER, APP_HEADER_BUTTON} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';

const BEFORE = 2000;
const SHOWN = 8000;

/** Points at the filters: to members once, to visitors once in each run. */
export function FiltersHint() {
  const [isWanted, setIsWanted] = useState(isHintNew);
  const close = useEffectEvent(() => {
    void AppStore.dispatch({type: 'DISABLE_TUTORIAL', payload: {tutorialDisabled: true}});
    setIsWanted(false);
  });
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(close, SHOWN);
    return () => {
      clearTimeout(timer);
      if (AppStore.getState().user.token) AppStorage.setSearchFilterTutorial(true);
    };
  }, [isWanted]);

  const text = getString('Search.filters.tutorial');
  if (!isWanted) return null;
  return (
    <AnimatedEntryView entering={FadeInRight.delay(BEFORE)} exiting={FadeOutRight} style={styles.hint}>
      <View style={styles.arrow} />
      <OpacityTouchable label={text} onPress={() => close()} style={styles.box}>
        <TextLabel color={Colors.ink} textAlign="center">
          {text}
        </TextLabel>
      </OpacityTouchable>
    </AnimatedEntryView>
  );
}

function isHintNew() {
  const {user, search} = AppStore.getState();
  const wasSeen = search.tutorialDisabled || (user.token && AppStorage.getSearchFilterTutorial());
  return !wasSeen && DeviceConfig.isNormalBuild();
}

const ARROW = 12;

const styles = StyleSheet.create({
  hint: {position: 'absolute', top: APP_HEADER, right: 8, maxWidth: 250},
  /** Below the middle of the filter button. */
  arrow: {
    position: 'absolute',
    top: -ARROW / 2,
    right: APP_HEADER_BUTTON / 2 - 8 - ARROW / 2,
    width: ARROW,
    height: ARROW,
    backgroundColor: Colors.white,
    transform: [{rotate: '45deg'}],
  },
  box: {padding: 12, borderRadius: Corners.medium, backgroundColor: Colors.white},
});
