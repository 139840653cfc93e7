import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {AdBanner} from '#/app/modules/ads';
import {useReadableDate} from '#/app/services/readableDate';
import {TextArticle} from '#/app/theme/article';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextDetail} from '#/app/theme/typography';
import type {Author, Post} from '#/sdk/blog/types';
import {postAuthor, postComments, postExcerpt} from '../posts';

interface ArticleIntroProps {
  post: Post;
  authors: readonly Author[];
  onCommentsPress: () => void;
}

/** What stands before an article's text: when it came out, who wrote it, and what it is about. */
export function ArticleIntro({post, authors, onCommentsPress}: ArticleIntroProps) {
  const date = useReadableDate(post.date, 'YYYY-MM-DDTHH:mm:ss', getString('News.publish.prefix'));
  const author = `${getString('Blog.by.word')}${postAuthor(authors, post)}`;
  const comments = postComments(post);
  return (
    <View style={styles.intro}>
      <View style={styles.line}>
        <TextDetail moreStyle={styles.date}>
          {`${getString('News.publish.text')} ${date}${author}`.toUpperCase()}
        </TextDetail>
        {comments > 0 && (
          <OpacityTouchable
            label={`${getString('Router.comments.title')}: ${comments}`}
            onPress={onCommentsPress}
            hitSlop={14}
            style={styles.comments}
          >
            <Icon name="comment" size={14} color={Colors.greyText} />
            <TextDetail>{comments}</TextDetail>
          </OpacityTouchable>
        )}
      </View>
      <TextArticle kind="intro" selectable>
        {postExcerpt(post)}
      </TextArticle>
      <AdBanner view="article" target="Mobile_Pos1" style={styles.ad} />
    </View>
  );
}

const styles = StyleSheet.create({
  intro: {...readableColumn, padding: MARGIN, paddingBottom: 8, gap: 10},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: MARGIN},
  date: {flex: 1},
  comments: {flexDirection: 'row', alignItems: 'center', gap: 6},
  ad: {marginVertical: 8},
});
