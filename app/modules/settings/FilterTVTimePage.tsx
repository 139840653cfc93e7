/*
 * Shows one of three things, depending on the TV Time id in the store: a waiting state while it is
 * unknown, a button to unlink when there is one, or the search when there is none. Linking and
 * unlinking follow the same course: hold is called, the request is awaited, and the page is left
 * on success or an alert shown on failure.
 */
import {StyleSheet} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {WaitingState} from '#/app/components/ui/emptyState';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {alertAndGoBack, alertFailure} from './alerts';
import {inset, SettingsPage} from './SettingsPage';
import {TVTimeSearch} from './TVTimeSearch';
import {useHeld} from './useHeld';

/** Links the member's TV Time account, or ends that. */
export function FilterTVTimePage({navigation}: ScreenProps<'FilterTVTimePage'>) {
  const [userId, hold] = useHeld(useSelector(({sync}) => sync.tvTimeUserId));
  // Only undefined means "not fetched yet". Any other value without an id, such as null, is an
  // answer and leads to the search.
  const isKnown = userId !== undefined;
  // An id that is already known ends the load at once with true, without a request.
  const load = useLoad(async () => isKnown || handle('sync').doFetchTVTime(), []);
  async function link(user_id: number | string) {
    // This comes before the request, ahead of any change that the request makes to the id in the
    // store.
    hold();
    const linked = await handle('sync').doLinkTVTime({user_id});
    if (linked) alertAndGoBack('TVTime.success.alert', navigation);
    else alertFailure();
  }
  async function unlink() {
    hold();
    const unlinked = await handle('sync').doUnlinkTVTime();
    if (unlinked) alertAndGoBack('TVTime.unsync.alert', navigation);
    else alertFailure();
  }
  if (!isKnown) {
    return (
      <SettingsPage title="TV Time">
        <WaitingState {...load} />
      </SettingsPage>
    );
  }
  return (
    <SettingsPage title={getString(userId ? 'TVTime.unsync.button' : 'Onboarding.welcome.tvtime.button')}>
      {userId ? (
        <>
          <TextBody textAlign="center" moreStyle={styles.text}>
            {getString('Onboarding.tvtime.desc4')}
          </TextBody>
          <ButtonLarge title={getString('TVTime.unsync.button')} onPress={unlink} style={inset} />
        </>
      ) : (
        <TVTimeSearch explanation={getString('Onboarding.tvtime.desc3')} onChoose={link} />
      )}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  text: {padding: MARGIN},
});
