import {StyleSheet, View} from 'react-native';
import {Overlay} from '#/app/components/ui/overlay';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';

/** Keeps hands off until the app has restarted. */
export const RestartVeil = ({title}: {title: string}) => (
  <Overlay label={title}>
    <View style={styles.veil}>
      <ActivitySpinner big />
      <TextHeading textAlign="center">{title}</TextHeading>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: MARGIN,
    padding: MARGIN,
    backgroundColor: Colors.veil,
  },
});
