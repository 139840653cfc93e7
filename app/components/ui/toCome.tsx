import {StyleSheet, View} from 'react-native';
import {TextRegular} from '#/app/theme/typography';

/** In place of a screen that doesn't exist yet: its name, for developers only. */
export const ToCome = ({name}: {name: string}) => (
  <View style={styles.middle}>
    {__DEV__ && (
      <TextRegular fontSize={15} moreStyle={styles.name}>
        {name}
      </TextRegular>
    )}
  </View>
);

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: {opacity: 0.5},
});
