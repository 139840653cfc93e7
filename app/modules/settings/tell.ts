import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import type {Refusal} from '#/app/store/handle';

/** After a change that the service took: the only way is back. */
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

/** After a change that has failed. All stays as it was. */
export const tellFailure = () =>
  ConnectivityMonitor.isOffline()
    ? tell('Modal.connection.text')
    : tell('Modal.error.title', 'Modal.error.oups.message');

/** The form stays as it was filled. That something in it was wrong, only the service can say. */
export const tellRefusal = (refusal: Refusal | undefined, title: TranslationKey) =>
  refusal ? tell(title) : tellFailure();
