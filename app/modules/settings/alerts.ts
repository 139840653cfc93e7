import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import type {Refusal} from '#/app/store/handle';

interface Way {
  isFocused(): boolean;
  goBack(): void;
}

/** Leaves a form that the service took. Whoever has left it meanwhile stays where they are. */
export function leaveForm({isFocused, goBack}: Way) {
  if (isFocused()) goBack();
}

/** Says that the service took a change, from where the only way is back. */
export const alertAndGoBack = (title: TranslationKey, navigation: Way) =>
  showAlert({
    title: getString(title),
    buttons: [{text: getString('Modal.back.button'), style: 'cancel', onPress: () => leaveForm(navigation)}],
  });

const alert = (title: TranslationKey, message?: TranslationKey) =>
  showAlert({
    title: getString(title),
    message: message && getString(message),
    buttons: [{text: getString('Modal.ok.action'), style: 'cancel'}],
  });

/** Says that a change has failed. All stays as it was. */
export const alertFailure = () =>
  ConnectivityMonitor.isOffline()
    ? alert('Modal.connection.text')
    : alert('Modal.error.title', 'Modal.error.oups.message');

/**
 * Says that a form was refused, which stays as it was filled. That something in it was wrong, only the service can say.
 */
export const alertRefusal = (refusal: Refusal | undefined, title: TranslationKey) =>
  refusal ? alert(title) : alertFailure();
