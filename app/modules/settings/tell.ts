import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import type {Refusal} from '#/app/store/handle';

/** Says that the service took a change, from where the only way is back. */
export const tellAndGoBack = (title: TranslationKey, goBack: () => void) =>
  showAlert({
    title: getString(title),
    buttons: [{text: getString('Modal.back.button'), style: 'cancel', onPress: goBack}],
  });

const tell = (title: TranslationKey, message?: TranslationKey) =>
  showAlert({
    title: getString(title),
    message: message && getString(message),
    buttons: [{text: getString('Modal.ok.action'), style: 'cancel'}],
  });

/** Says that a change has failed. All stays as it was. */
export const tellFailure = () =>
  ConnectivityMonitor.isOffline()
    ? tell('Modal.connection.text')
    : tell('Modal.error.title', 'Modal.error.oups.message');

/**
 * Says that a form was refused, which stays as it was filled. That something in it was wrong, only the service can say.
 */
export const tellRefusal = (refusal: Refusal | undefined, title: TranslationKey) =>
  refusal ? tell(title) : tellFailure();
