import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {readableColumn} from '#/app/theme/layout';
import {toUpperCase} from '#/app/theme/typography';
import {getEvent} from '#/sdk/timelines/selectors';
import {TimelineItem} from './TimelineItem';

/** An event with all its comments. */
export function TimelineSinglePage({navigation, route}: ScreenProps<'TimelineSinglePage'>) {
  // Links have it as text.
  const eventId = Number(route.params.eventId);
  useHeader({title: getString('Router.comments.title')});
  const isCached = useSelector(state => getEvent(state, {eventId}) !== undefined);
  const {state, isGone} = useLoad(
    async () => (isCached ? true : orGone(attempt('timelines').doFetchEvent({eventId}))),
    [eventId],
  );
  const isMissing = !isCached && state === 'failed';
  const leave = useEffectEvent(() =>
    showAlert({
      title: isGone ? getString('Modal.gone.title') : toUpperCase(getString('Modal.error.oups.title')),
      message: isGone ? undefined : getString('Modal.error.oups.message'),
      buttons: [{text: getString('Modal.ok.action'), style: 'cancel', onPress: () => navigation.goBack()}],
    }),
  );
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
  return (
    <TLContainer testID="TimelineSingleView">
      {isCached ? (
        <KeyboardScroll contentContainerStyle={readableColumn}>
          <TimelineItem eventId={eventId} isSingle />
        </KeyboardScroll>
      ) : (
        <View style={styles.waiting}>{!isMissing && <ActivitySpinner big />}</View>
      )}
    </TLContainer>
  );
}

const styles = StyleSheet.create({waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
