import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextBody} from '#/app/theme/typography';
import {Logo} from './icon/Logo';

/** Stands in place of a screen that doesn't exist yet. Developers also see its name. */
export const ToCome = ({name}: {name: string}) => (
  <View style={styles.middle}>
    <Logo size={72} accent={Colors.text} />
    {__DEV__ && <TextBody>{name}</TextBody>}
  </View>
);

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, opacity: 0.3},
});
