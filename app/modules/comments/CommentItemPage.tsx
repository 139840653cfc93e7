import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {formatString, getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {CommentThread} from './CommentThread';

/** A comment with its answers. A notification also offers the way to the title that it is about. */
export function CommentItemPage({route}: ScreenProps<'CommentItemPage'>) {
  const {id, title, displayVisitButton, payload} = route.params;
  const name = getString('Comments.answer.title');
  useHeader({title: title ? `${name}\u00a0(${title})` : name});
  return (
    <TLContainer>
      <CommentThread
        // Links have it as text.
        commentId={Number(id)}
        header={displayVisitButton && payload && <VisitButton {...payload} />}
      />
    </TLContainer>
  );
}

type Payload = NonNullable<ScreenProps<'CommentItemPage'>['route']['params']['payload']>;

function VisitButton({type, type_id, title}: Payload) {
  const push = usePush();
  const id = Number(type_id);
  const pages = {
    show: () => push('ShowPagePage', {showId: id, title}),
    movie: () => push('MoviePagePage', {movieId: id, title}),
    episode: () => push('EpisodePagePage', {id, title}),
  };
  if (type !== 'show' && type !== 'movie' && type !== 'episode') return null;
  return (
    <ButtonStandard
      title={formatString('Comment.visit.page.text', getString(`Feed.${type}.type`))}
      onPress={pages[type]}
      icon="chevronRight"
      style={styles.visit}
    />
  );
}

const styles = StyleSheet.create({visit: {marginBottom: 20}});
