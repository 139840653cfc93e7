import type {ReactElement, ReactNode} from 'react';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {KeyboardRoom} from '#/app/components/ui/keyboard';
import {List, type ListHandle} from '#/app/components/ui/list';
import {useOnChange} from '#/app/components/ui/onChange';
import {getString} from '#/app/i18n';
import type {Load} from '#/app/store/useLoad';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import type {Comment} from '#/sdk/comments/types';
import {CommentField} from './CommentField';
import {SentComment} from './CommentRow';
import {CommentSkeletons} from './CommentSkeletons';
import {type Field, useSentDraft} from './drafts';

interface ConversationProps {
  comments: readonly Comment[];
  renderItem: (comment: Comment) => ReactElement;
  load: Load;
  /** Where the member writes. */
  field: Field;
  isClosed?: boolean;
  isNewestFirst?: boolean;
  header?: ReactNode;
  footer?: ReactNode;
}

/** A list of comments between the bar and the tabs, with the field to add one below it. */
export function Conversation({
  comments,
  field,
  isClosed,
  isNewestFirst,
  header,
  footer,
  ...props
}: ConversationProps) {
  const list = useRef<ListHandle>(null);
  const {tabBar} = useEdges();
  const isSending = useSentDraft(field) !== undefined;
  useOnChange(isSending, () => {
    if (!isSending || comments.length === 0) return;
    if (isNewestFirst) list.current?.scrollToTop();
    else list.current?.scrollToIndex(comments.length - 1);
  });
  return (
    <KeyboardRoom below={tabBar}>
      <List
        ref={list}
        data={comments}
        {...props}
        header={
          <>
            {header}
            {isNewestFirst && <SentComment field={field} />}
          </>
        }
        footer={
          <>
            {!isNewestFirst && <SentComment field={field} />}
            {footer}
          </>
        }
        loading={<CommentSkeletons />}
        empty={<EmptyState icon="comment" title={getString('Profile.comments.emptyState')} />}
        contentStyle={styles.list}
      />
      <View style={styles.foot}>
        <CommentField field={field} isClosed={isClosed} />
      </View>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  list: {...readableColumn, padding: MARGIN},
  foot: {...readableColumn, paddingHorizontal: MARGIN, paddingVertical: 10},
});
