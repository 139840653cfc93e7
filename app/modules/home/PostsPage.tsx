import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {getString} from '#/app/i18n';
import {usePagedList} from '#/app/store/usePages';
import {MARGIN, useWindow} from '#/app/theme/layout';
import type {Post} from '#/sdk/blog/types';
import {AdBanner} from '../ads';
import {usePlayerSpace} from '../player/playerSpace';
import {useBlogNames} from './blogNames';
import {PostCard, PostPlaceholders} from './PostCard';

interface PostsPageProps {
  title?: string;
  /** Gives a page of posts. The first one is 1. */
  ask: (page: number, limit: number) => Promise<readonly Post[] | undefined>;
  /** Shown until the first page has come. */
  kept?: readonly Post[];
  /** Stands after the first post, and above the two columns of a wide window. */
  insert?: ReactElement;
  /** After how many posts the first ad stands. The others follow after three each. */
  postsBeforeAds?: number;
}

const POSTS_PER_PAGE = 10;
const MOST_ADS = 10;

/** All posts of a part of the blog. */
export function PostsPage({title = '', ask, kept, insert, postsBeforeAds = 3}: PostsPageProps) {
  useHeader({title});
  useBlogNames();
  const {isWide} = useWindow();
  const columns = isWide ? 2 : 1;
  const playerSpace = usePlayerSpace();
  const posts = usePagedList(
    POSTS_PER_PAGE,
    (offset, limit) => ask(1 + Math.ceil(offset / limit), limit),
    kept,
  );
  return (
    <TLContainer testID="PostsView">
      <List
        {...posts}
        columns={columns}
        header={isWide && insert && <View style={styles.cell}>{insert}</View>}
        loading={<PostPlaceholders />}
        empty={<EmptyState icon="feed" title={getString('Blog.emptyState')} />}
        more={<PostPlaceholders count={columns} />}
        renderItem={(post, index) => (
          <View style={styles.cell}>
            <PostCard post={post} />
            {!isWide && index === 0 && insert}
            {(index + 1 - postsBeforeAds) % 3 === 0 && index < 3 * MOST_ADS && (
              <AdBanner view="home" target={`Mobile_Pos${Math.floor(index / 3) + 1}`} style={styles.ad} />
            )}
          </View>
        )}
        contentStyle={styles.list}
        footer={<View style={{height: playerSpace}} />}
      />
    </TLContainer>
  );
}

const styles = StyleSheet.create({
  list: {paddingTop: MARGIN, paddingRight: MARGIN},
  cell: {gap: MARGIN, marginLeft: MARGIN, marginBottom: MARGIN},
  ad: {marginBottom: MARGIN},
});
