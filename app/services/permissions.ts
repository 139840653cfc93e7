import {getString} from '#/app/i18n';
import {links} from '#/app/platform/links';
import {confirm} from './confirm';

/** Says which permission is missing, and leads to the system's settings, since the system itself asks no more. */
export async function explainRefusal(permission: 'camera' | 'tracking') {
  const opensSettings = await confirm({
    title: getString(`Modal.permission.${permission}`),
    message: getString('Modal.permission.message'),
    no: getString('ActionSheet.cancel.action'),
    yes: getString('Router.settings.title'),
  });
  if (opensSettings) await links.openSettings();
}
