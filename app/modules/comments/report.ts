import {getString} from '#/app/i18n';
import {askForReport} from '../reports';

/** Asks what is wrong with a comment, and tells the service. */
export const reportComment = (targetId: number) =>
  askForReport(
    {targetId, type: 'comment'},
    {
      title: getString('Comment.report'),
      message: getString('Comment.report.modal.message'),
      refused: getString('Comment.report.modal.failure'),
    },
  );
