import {StyleSheet} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {handle} from '#/app/store/handle';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {alertAndGoBack, alertFailure} from './alerts';
import {inset, SettingsPage} from './SettingsPage';
import {TVTimeSearch} from './TVTimeSearch';

/** Links the member's TV Time account, or ends that. */
export function FilterTVTimePage({route, navigation}: ScreenProps<'FilterTVTimePage'>) {
  const {title = getString('Onboarding.welcome.tvtime.button'), logout = false} = route.params ?? {};
  async function link(user_id: number | string) {
    const linked = await handle('sync').doLinkTVTime({user_id});
    if (linked) alertAndGoBack('TVTime.success.alert', navigation);
    else alertFailure();
  }
  async function unlink() {
    const unlinked = await handle('sync').doUnlinkTVTime();
    if (unlinked) alertAndGoBack('TVTime.unsync.alert', navigation);
    else alertFailure();
  }
  return (
    <SettingsPage title={title}>
      {logout ? (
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
