import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {PLAY_BUTTON_SIZE} from '#/app/theme/layout';
import {Icon} from './icon';

/** The sign in the middle of every picture that a touch turns into a video. */
export const PlaySign = () => (
  <View style={styles.sign}>
    <Icon name="play" isFilled />
  </View>
);

const styles = StyleSheet.create({
  sign: {
    width: PLAY_BUTTON_SIZE,
    height: PLAY_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLAY_BUTTON_SIZE / 2,
    backgroundColor: Colors.pictureVeil,
  },
});
