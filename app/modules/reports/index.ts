import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {endDraft, readDraft, writeDraft} from '#/app/services/drafts';
import {attempt, handle} from '#/app/store/handle';
import type {Report} from '#/sdk/reports/types';

/** Says what came of something. Android has it as a message, since titles are large there. */
export const alertOutcome = (text: string) =>
  showAlert({
    [platformKind === 'ios' ? 'title' : 'message']: text,
    buttons: [{text: getString('Modal.ok.action')}],
  });

export const cancel = () => ({text: getString('ActionSheet.cancel.action'), style: 'cancel'}) as const;

type Reported = Omit<Report, 'reason' | 'source'>;
const keyOf = ({type, targetId}: Reported) => `report ${type} ${targetId}`;

/** The field for what is wrong, with what couldn't be sent before. */
export const reasonField = (target: Reported) => ({
  value: readDraft(keyOf(target), {text: ''}).text,
  isExtended: true,
});

/** Sends a report, and tells what came of it. The service refuses what the member reported before. */
export async function sendReport(report: Omit<Report, 'source'>, refused: string) {
  const key = keyOf(report);
  writeDraft(key, {text: report.reason});
  const {answer, refusal} = await attempt('reports').doAddReport({...report, source: 'app'});
  if (answer || refusal) endDraft(key, report.reason);
  if (answer) return alertOutcome(getString('Show.report.modal.success'));
  if (refusal) return alertOutcome(refused);
  showAlert({title: getString('Modal.error.oups.title'), message: getString('Modal.error.oups.message')});
}

/** Asks what is wrong, and tells the service. `what` is "this show". */
export function report(target: Reported, what: string) {
  const send = (reason: string) =>
    void sendReport({...target, reason}, getString('Show.report.modal.failure'));
  showAlert({
    title: getString('Show.report'),
    message: formatString('Show.report.modal.message', what),
    field: reasonField(target),
    buttons: [cancel(), {text: getString('Show.report.modal.confirm'), onPress: send}],
  });
}

/** Asks the service to read the catalogue of a title again. */
export function askForUpdate(target: {id: number; type: 'show' | 'movie'}, message: string) {
  const what = getString(target.type === 'show' ? 'Show.modal.type' : 'Movie.modal.type');
  async function send() {
    const sent = await handle('reports').doAskUpdate(target);
    const failure = formatString('Show.update.modal.failure', what);
    alertOutcome(sent ? getString('Show.update.modal.success') : failure);
  }
  showAlert({
    title: getString('Show.update'),
    message,
    buttons: [cancel(), {text: getString('Show.update.modal.confirm'), onPress: send}],
  });
}
