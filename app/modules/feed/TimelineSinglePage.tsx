/*
 * Shows one event on a page of its own. The answer to the request isn't drawn directly: the page
 * watches the store, and changes from the waiting state to the event as soon as the event is found
 * there.
 */
import {TLContainer} from '#/app/components/ui/container';
import {WaitingState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {readableColumn} from '#/app/theme/layout';
import {getEvent} from '#/sdk/timelines/selectors';
import {TimelineItem} from './TimelineItem';

/** An event with all its comments. */
export function TimelineSinglePage({route}: ScreenProps<'TimelineSinglePage'>) {
  // Links have it as text.
  const eventId = Number(route.params.eventId);
  useHeader({title: getString('Router.comments.title')});
  // Selects a boolean, not the event, so that a change within the event doesn't render the whole
  // page again.
  const isCached = useSelector(state => getEvent(state, {eventId}) !== undefined);
  // An event that is in the store already, as after a press in the feed, counts as loaded without
  // a request.
  const load = useLoad(
    async () => (isCached ? true : orGone(attempt('timelines').doFetchEvent({eventId}))),
    [eventId],
  );
  return (
    <TLContainer testID="TimelineSingleView">
      {isCached ? (
        <KeyboardScroll contentContainerStyle={readableColumn}>
          <TimelineItem eventId={eventId} isSingle />
        </KeyboardScroll>
      ) : (
        <WaitingState {...load} />
      )}
    </TLContainer>
  );
}
