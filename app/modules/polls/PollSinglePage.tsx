import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {FailedState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {getPoll} from '#/sdk/polls/selectors';
import {PollItem} from './PollItem';

/** A poll with all its comments. */
export function PollSinglePage({route}: ScreenProps<'PollSinglePage'>) {
  // Messages have it as text.
  const pollId = Number(route.params.pollId);
  useHeader({title: getString('Poll.router.title')});
  const isHeld = useSelector(state => getPoll(state, {pollId}) !== undefined);
  const {state, again} = useLoad(
    // Some messages name none.
    async () => isHeld || (pollId ? handle('polls').doFetchPoll({pollId}) : undefined),
    [pollId],
  );
  return (
    <TLContainer testID="PollSingleView">
      {isHeld ? (
        <KeyboardScroll contentContainerStyle={styles.page}>
          <PollItem pollId={pollId} isSingle />
        </KeyboardScroll>
      ) : (
        <View style={styles.middle}>
          {state === 'failed' ? <FailedState again={again} /> : <ActivitySpinner big />}
        </View>
      )}
    </TLContainer>
  );
}

const styles = StyleSheet.create({
  page: {...readableColumn, paddingVertical: MARGIN},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
