/*
 * Fills the place of a poll or a list of polls when there is none to show.
 */
import {EmptyState} from '#/app/components/ui/emptyState';
import {getString} from '#/app/i18n';

export const NoPolls = () => <EmptyState icon="poll" title={getString('Poll.emptyState.text')} />;
