/*
 * Covers the screen with a spinner and a title in a box, inside an overlay that carries the same
 * title as its label. It has no button and no handler to close it, so it stays until its parent
 * stops rendering it.
 */
import {StyleSheet, View} from 'react-native';
import {Overlay} from '#/app/components/ui/overlay';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';

/** Keeps hands off until the app has restarted. */
export const RestartVeil = ({title}: {title: string}) => (
  <Overlay label={title}>
    <View style={styles.veil}>
      <View style={styles.box}>
        <ActivitySpinner big />
        <TextHeading textAlign="center">{title}</TextHeading>
      </View>
    </View>
  </Overlay>
);

/**
 * The shared styles are spread first, so the keys after them win.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: MARGIN,
    backgroundColor: Colors.veil,
  },
  box: {
    ...floating,
    gap: MARGIN,
    padding: 1.5 * MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.darkGrey,
  },
});
