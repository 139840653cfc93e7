import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {ConnectivityMonitor} from '#/app/services/connectivity';

/** After a change that the service took: the only way is back. */
export const tellAndGoBack = (title: TranslationKey, goBack: () => void) =>
  showAlert({
    title: getString(title),
    buttons: [{text: getString('Modal.back.button'), style: 'cancel', onPress: goBack}],
  });

/** The form stays as it was filled. Without a connection, nobody knows whether it was right. */
export const tellRefusal = (title: TranslationKey) =>
  showAlert({
    title: getString(ConnectivityMonitor.isOffline() ? 'Modal.connection.text' : title),
    buttons: [{text: getString('Modal.ok.action'), style: 'cancel'}],
  });
