import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {getString, Words} from '#/app/i18n';
import {AppStorage, emptyCache, getAllSuffixes} from '#/app/services/storage';
import {restartApp} from '#/app/session/restart';
import {Colors} from '#/app/theme/colors';

/** Within so many milliseconds after its own restart, the same error has come again. */
const SOON = 60_000;

/** Restarts the app. If that didn't help the last time, all that can be loaded again is deleted: it may be damaged. */
function restart(isAgain: boolean) {
  if (isAgain) for (const suffix of getAllSuffixes()) void emptyCache(suffix).catch(() => undefined);
  AppStorage.restartedAfterError.set(Date.now());
  restartApp();
}

/** An apology in place of the whole app. */
export function RestartPage() {
  const [isAgain] = useState(() => Math.abs(Date.now() - AppStorage.restartedAfterError.get()) < SOON);
  return (
    <View style={styles.window}>
      <EmptyState
        drawing="failed"
        title={getString('Modal.error.title')}
        text={getString('Modal.error.oups.message')}
        action={{title: getString(Words.restart), onPress: () => restart(isAgain)}}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'center', backgroundColor: Colors.darkBackground},
});
