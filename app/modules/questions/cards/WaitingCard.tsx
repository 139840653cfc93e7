import {StyleSheet, View} from 'react-native';
import {FailedState} from '#/app/components/ui/emptyState';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import type {Load} from '#/app/store/useLoad';
import {useCardSize} from './Cards';

/** Stands in the place of the cards until they have come. */
export function WaitingCard({load}: {load: Load}) {
  const {height} = useCardSize();
  return (
    <View style={[styles.place, {height}]}>
      {load.state === 'failed' ? <FailedState again={load.again} /> : <ActivitySpinner big />}
    </View>
  );
}

const styles = StyleSheet.create({place: {alignItems: 'center', justifyContent: 'center'}});
