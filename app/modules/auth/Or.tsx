/*
 * Draws a translated word in the middle of a thin horizontal line.
 */
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {TextBody} from '#/app/theme/typography';

/** The word between the ways to sign in. */
export const Or = () => (
  <View style={styles.or}>
    <View style={styles.line} />
    <TextBody>{getString('Incentive.or.separator')}</TextBody>
    <View style={styles.line} />
  </View>
);

/**
 * Both lines have flex 1 and share the width left by the word, which keeps it centred however long
 * its translation is.
 */
const styles = StyleSheet.create({
  or: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: Colors.white, opacity: 0.5},
});
