import {FilterPage} from '#/app/components/ui/filterSection';
import {getString} from '#/app/i18n';
import {CommentSettings} from './CommentSettings';

/** Which comments come first. */
export const FilterCommentsPage = () => (
  <FilterPage title={getString('Router.comments.title')}>
    <CommentSettings />
  </FilterPage>
);
