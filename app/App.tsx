import {Image, StyleSheet, View} from 'react-native';

/** Looks as the system's splash does, so that the app takes over from it unseen. */
export function App() {
  return (
    <View style={styles.ground}>
      <Image
        accessibilityLabel="Tellvantis"
        source={require('./assets/logo/splash.png')}
        style={styles.mark}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#171F26'},
  mark: {width: 120, height: 120},
});
