/*
 * Shows the poll that the route names, or a waiting state until the store has it. The load doesn't
 * hand the poll to the page: once it is in the store, `isCached` turns true and the poll takes the
 * place of the waiting state. For members without polls the empty state comes before both.
 */
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {WaitingState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {GONE, orGone, useLoad} from '#/app/store/useLoad';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {getPoll} from '#/sdk/polls/selectors';
import {NoPolls} from './NoPolls';
import {PollItem, useHasPolls} from './PollItem';

/** A poll with all its comments. */
export function PollSinglePage({route}: ScreenProps<'PollSinglePage'>) {
  // Messages have it as text.
  const pollId = Number(route.params.pollId);
  useHeader({title: getString('Poll.router.title')});
  const hasPolls = useHasPolls();
  // Selects a boolean, not the poll, so the page itself isn't drawn again when only a vote or a
  // count changes.
  const isCached = useSelector(state => getPoll(state, {pollId}) !== undefined);
  // A missing id has become NaN, which is falsy, so nothing is requested and the result is `GONE`;
  // the text "12" has become 12 and is fetched, unless the store has that poll.
  const load = useLoad(
    // Some messages name none.
    async () => isCached || (pollId ? orGone(attempt('polls').doFetchPoll({pollId})) : GONE),
    [pollId],
  );
  return (
    <TLContainer testID="PollSingleView">
      {!hasPolls ? (
        <View style={styles.middle}>
          <NoPolls />
        </View>
      ) : isCached ? (
        <KeyboardScroll contentContainerStyle={styles.page}>
          <PollItem pollId={pollId} isSingle />
        </KeyboardScroll>
      ) : (
        <WaitingState {...load} />
      )}
    </TLContainer>
  );
}

const styles = StyleSheet.create({
  page: {...readableColumn, paddingVertical: MARGIN},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
