/*
 * Presents the onboarding step on messages and, at a press of its button, settles whether pushes
 * are wanted. The permission request comes first, then on Android alone a dialog of the app's own,
 * whose refusal ends three kinds of push. Either answer leads on to the same page.
 */
import {getString} from '#/app/i18n';
import {WelcomeStep} from '#/app/modules/auth/WelcomeStep';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {endPush, PushService} from '#/app/session/push';
import {AppStore} from '#/app/store';
import {toUpperCase} from '#/app/theme/typography';

/** Asks whether messages are welcome. */
export function WelcomeNotificationsPage({navigation}: ScreenProps<'WelcomeNotificationsPage'>) {
  async function next() {
    await PushService.requestPermissions();
    // Not awaited, so neither the dialog nor the next page waits for it.
    void PushService.configure();
    // The system of the others has asked already.
    if (platformKind === 'android' && !(await confirm())) endPushes();
    saveProgress('WelcomeCongratzPage');
    navigation.navigate('WelcomeCongratzPage');
  }
  return (
    <WelcomeStep
      part="notifications"
      title={getString('Onboarding.notifications.title')}
      description={getString('Onboarding.notifications.description')}
      onNext={next}
      testID="OnboardingView_landingNotifications"
      nextTestID="OnboardingView_landingNotifications_nextButton"
    />
  );
}

/**
 * Turns the dialog's buttons into a boolean. The promise settles only through one of the two
 * presses, and next() saves and navigates after that.
 */
const confirm = () =>
  new Promise<boolean>(resolve =>
    showAlert({
      title: getString('Modal.notifications.title'),
      message: getString('Modal.notifications.message'),
      buttons: [
        {text: toUpperCase(getString('Modal.notifications.action1')), onPress: () => resolve(true)},
        {
          text: toUpperCase(getString('Modal.notifications.action2')),
          style: 'cancel',
          onPress: () => resolve(false),
        },
      ],
    }),
  );

function endPushes() {
  // With the option off in the profile's filters there is nothing to end, so no call goes out.
  if (!AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_PUSH_NOTIF) return;
  for (const kind of ['notifications', 'unseen', 'unread'] as const) void endPush(kind);
}
