/*
 * Draws a one-line heading whose outer height is the gap, HEADING and half a margin, the same sum
 * that `heightOf` counts for a month.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {HEADING} from './rows';

/** A month, or the end of the list. */
export const Heading = ({gap, children}: {gap: number; children: string}) => (
  <View style={[styles.heading, {marginTop: gap}]}>
    <TextHeading role="heading" noResize numberOfLines={1}>
      {children}
    </TextHeading>
  </View>
);

/**
 * The height is fixed, so a change here must also be made in `heightOf`.
 */
const styles = StyleSheet.create({
  heading: {
    height: HEADING,
    marginBottom: MARGIN / 2,
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
    backgroundColor: Colors.darkGrey,
  },
});
