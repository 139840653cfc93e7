import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {cancel, reasonField, sendReport} from '../reports';

/** Asks what is wrong with a comment, and tells the service. */
export const reportComment = (targetId: number) =>
  showAlert({
    title: getString('Comment.report'),
    message: getString('Comment.report.modal.message'),
    field: reasonField({targetId, type: 'comment'}),
    buttons: [
      cancel(),
      {
        text: getString('Show.report.modal.confirm'),
        onPress: reason =>
          void sendReport({targetId, type: 'comment', reason}, getString('Comment.report.modal.failure')),
      },
    ],
  });
