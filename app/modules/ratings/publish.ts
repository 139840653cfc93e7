import {showToast} from '#/app/components/ui/toast';
import {getString} from '#/app/i18n';
import {confirm} from '#/app/services/confirm';
import {events} from '#/app/services/events';
import type {Target} from '#/sdk/comments/targets';
import {addComment, keepUnsent} from '../comments/drafts';

/**
 * Puts a comment on a title's page. Where it was written has closed by now, so one that can't be sent is offered to be
 * sent again, or waits in the field below the page's comments. Resolves with whether it arrived.
 */
export async function publish(of: Target, text: string, isTried = false): Promise<boolean> {
  if (!(await addComment(of, text, isTried))) {
    if (await wantsToRetry()) return publish(of, text, true);
    keepUnsent(of, text);
    return false;
  }
  events.emit(`comment_${of.kind}_${of.id}`);
  showToast({type: 'check', duration: 1000, position: 'custom'});
  return true;
}

const wantsToRetry = () =>
  confirm({
    title: getString('Modal.error.oups.title'),
    message: getString('Modal.error.oups.message'),
    no: getString('ActionSheet.cancel.action'),
    yes: getString('Modal.error.retry.button'),
  });
