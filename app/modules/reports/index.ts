import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {endDraft, readDraft, writeDraft} from '#/app/services/drafts';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {attempt} from '#/app/store/handle';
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

/** The request has failed, and may work later. */
export const alertUnsent = () =>
  showAlert({title: getString('Modal.error.oups.title'), message: getString('Modal.error.oups.message')});

/** The service refuses what the member reported before. */
async function sendReport(report: Omit<Report, 'source'>, refused: string) {
  const key = keyOf(report);
  writeDraft(key, {text: report.reason});
  const {answer, refusal} = await attempt('reports').doAddReport({...report, source: 'app'});
  if (answer || refusal) endDraft(key, report.reason);
  if (answer) alertOutcome(getString('Show.report.modal.success'));
  else if (refusal) alertOutcome(refused);
  else alertUnsent();
}

interface ReportQuestion {
  title: string;
  message: string;
  /** Said to those who have reported the same before. */
  refused: string;
}

/**
 * Asks what is wrong with something, and tells the service. Without an answer, it asks again. Visitors sign in first.
 */
export function askForReport(target: Reported, question: ReportQuestion) {
  if (!AppStore.getState().user.token) return NavigationService.navigate('WelcomePage', {modal: true});
  const {title, message, refused} = question;
  function confirm(reason: string) {
    if (reason.trim()) void sendReport({...target, reason}, refused);
    else askForReport(target, question);
  }
  showAlert({
    title,
    message,
    // What couldn't be sent before is there still.
    field: {value: readDraft(keyOf(target), {text: ''}).text, isExtended: true},
    buttons: [cancel(), {text: getString('Show.report.modal.confirm'), onPress: confirm}],
  });
}

/** Reports a title. `what` is "this show". */
export const report = (target: Reported, what: string) =>
  askForReport(target, {
    title: getString('Show.report'),
    message: formatString('Show.report.modal.message', what),
    refused: getString('Show.report.modal.failure'),
  });

/** Asks the service to read the catalogue of a title again. It refuses what it was asked shortly before. */
export function askForUpdate(target: {id: number; type: 'show' | 'movie'}, message: string) {
  const what = getString(target.type === 'show' ? 'Show.modal.type' : 'Movie.modal.type');
  async function send() {
    const {answer, refusal} = await attempt('reports').doAskUpdate(target);
    if (answer) alertOutcome(getString('Show.update.modal.success'));
    else if (refusal) alertOutcome(formatString('Show.update.modal.failure', what));
    else alertUnsent();
  }
  showAlert({
    title: getString('Show.update'),
    message,
    buttons: [cancel(), {text: getString('Show.update.modal.confirm'), onPress: send}],
  });
}
