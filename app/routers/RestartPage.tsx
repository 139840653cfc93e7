import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {getString} from '#/app/i18n';
import {restartApp} from '#/app/session/restart';
import {Colors} from '#/app/theme/colors';

/** An apology in place of the whole app. */
export const RestartPage = () => (
  <View style={styles.window}>
    <EmptyState
      drawing="failed"
      title={getString('Modal.error.title')}
      text={getString('Modal.error.oups.message')}
      action={{title: getString('Modal.settings.cache.option1'), onPress: () => restartApp()}}
    />
  </View>
);

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', backgroundColor: Colors.darkBackground},
});
