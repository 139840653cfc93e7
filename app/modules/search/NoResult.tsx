import {EmptyState} from '#/app/components/ui/emptyState';
import {formatString, getString} from '#/app/i18n';

/** Says that nothing was found for a text. Without one, the filters were too narrow. */
export const NoResult = ({text}: {text: string}) => (
  <EmptyState
    icon="search"
    title={getString('Search.noResult.title')}
    text={text.trim() ? formatString('Search.noResult.text', text) : undefined}
  />
);
