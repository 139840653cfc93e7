/*
 * Shows a slider from -3 to 3 between a small and a large letter. Each move goes to
 * setAccessibilityTextValue, and useTextSize hands the current size back as the slider's value.
 * AppStorage is written when the move ends, so a drag doesn't store every step on its way.
 */
import {StyleSheet, View} from 'react-native';
import {Slider} from '#/app/components/ui/slider';
import {getString} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {
  setAccessibilityTextValue,
  TextBody,
  TextDetail,
  TextHeading,
  useTextSize,
} from '#/app/theme/typography';
import {SettingsPage} from './SettingsPage';

/** Sets the size of all texts, which follow while the slider moves. */
export function FilterAccessibilityTextSizePage() {
  const size = useTextSize();
  // Both letters have noResize, since they mark the ends of the scale and have to keep their
  // sizes. The description above them has not, and so shows the effect of the choice.
  return (
    <SettingsPage title={getString('Settings.accessibility.size.text')}>
      <TextBody color={Colors.greyText} textAlign="center" moreStyle={styles.text}>
        {getString('Settings.accessibility.size.desc')}
      </TextBody>
      <View style={styles.choice}>
        <TextDetail noResize color={Colors.text}>
          A
        </TextDetail>
        <Slider
          label={getString('Settings.accessibility.size.text')}
          value={size}
          min={-3}
          max={3}
          onChange={setAccessibilityTextValue}
          onEnd={value => AppStorage.accessibilityTextSize.set(value)}
          thumbSize={24}
          style={styles.slider}
        />
        <TextHeading noResize>A</TextHeading>
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  text: {paddingHorizontal: MARGIN},
  choice: {flexDirection: 'row', alignItems: 'center', gap: MARGIN, margin: MARGIN, marginTop: 64},
  slider: {flex: 1},
});
