import {showToast} from '#/app/components/ui/toast';
import type {Target} from '#/sdk/comments/targets';
import {sendFrom} from '../comments/drafts';

/**
 * Puts a comment on a title's page. Where it was written has closed by now, so one that can't be sent waits in the
 * field below the page's comments. Resolves with whether it arrived.
 */
export async function publish(of: Target, text: string): Promise<boolean> {
  const isSent = await sendFrom(of, text);
  if (isSent) showToast({type: 'check', duration: 1000, position: 'custom'});
  return isSent;
}
