import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {askForReview} from '#/app/platform/storeReview';
import {DeviceConfig} from './deviceConfig';
import {LinkOpener, openStorePage} from './links';
import {AppStorage} from './storage';

const STARTS = 10;

/** Asks the member now and then to rate the app in the system's store. */
export const AppRatingPrompt = {
  /** Counts the starts of the app, or sets the count. */
  compute(count = AppStorage.ratingLaunchCount.get() + 1) {
    if (AppStorage.displayRatingModule.get()) AppStorage.ratingLaunchCount.set(count);
  },

  /** With each mark, when the member has something to be glad about: asks after every ten starts. */
  check() {
    if (!AppStorage.displayRatingModule.get() || AppStorage.ratingLaunchCount.get() < STARTS) return;
    AppStorage.ratingLaunchCount.set(0);
    if (!DeviceConfig.isNormalBuild()) return;
    if (platformKind === 'ios') void askForReview();
    else ask();
  },
};

const stopAsking = () => AppStorage.displayRatingModule.set(false);

/** Android lets the app ask first. */
function ask() {
  showAlert({
    title: getString('Modal.rating.title'),
    buttons: [
      {text: getString('Modal.rating.option1'), onPress: () => invite('option1', openStorePage)},
      {text: getString('Modal.rating.option2'), onPress: () => invite('option2', openContactPage)},
      {text: getString('Settings.rating.option3'), style: 'cancel', onPress: stopAsking},
    ],
  });
}

const openContactPage = () => LinkOpener.openURL('/contact');

function invite(mood: 'option1' | 'option2', open: () => unknown) {
  showAlert({
    title: getString(`Modal.rating.${mood}.title`),
    message: formatString(`Modal.rating.${mood}.message`, getString('Modal.rating.option1.playStore')),
    buttons: [
      {text: getString('Modal.no.action'), style: 'cancel'},
      {
        text: getString('Modal.yes.action'),
        onPress: () => {
          stopAsking();
          void open();
        },
      },
    ],
  });
}
