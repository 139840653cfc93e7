import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {CommentsList} from './CommentsList';

/** What others wrote on a member's profile. */
export function CommentsListPage({route}: ScreenProps<'CommentsListPage'>) {
  const push = usePush();
  useHeader({title: getString('Router.comments.title')});
  return (
    <TLContainer>
      <CommentsList
        of={{kind: 'member', id: Number(route.params.id)}}
        onOpen={id => push('CommentItemPage', {id})}
      />
    </TLContainer>
  );
}
