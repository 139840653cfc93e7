import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import type {Post} from '#/sdk/blog/types';
import {postTitle} from '../posts';
import {ArticleFrame, ArticleVideo} from './ArticleFrame';
import {ArticleGallery, ArticlePicture} from './ArticlePicture';
import type {Block, Line, TextBlock} from './blocks';
import {EmbedMovie} from './EmbedMovie';
import {EmbedShow} from './EmbedShow';
import {PodcastButton, SoundButton} from './PodcastButton';
import {SocialPost} from './SocialPost';
import {Words} from './Words';

interface ArticleBlockProps {
  block: Block;
  post: Post;
  isQuoted?: boolean;
}

/** A row of an article, as high as it needs to be. */
export function ArticleBlock({block, post, isQuoted = false}: ArticleBlockProps) {
  switch (block.kind) {
    case 'text':
      return <Paragraph {...block} from={post.link} isQuoted={isQuoted} />;
    case 'heading':
      return <Heading {...block} from={post.link} />;
    case 'quote':
      return <Blocks blocks={block.blocks} post={post} isQuoted style={styles.quote} />;
    case 'cells':
      return (
        <View style={styles.cells}>
          {block.cells.map((blocks, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the words of an article stay as they are
            <Blocks key={index} blocks={blocks} post={post} style={styles.cell} />
          ))}
        </View>
      );
    case 'picture':
      return <ArticlePicture {...block} post={post} />;
    case 'gallery':
      return <ArticleGallery {...block} post={post} />;
    case 'show':
      return <EmbedShow {...block} />;
    case 'movie':
      return <EmbedMovie {...block} />;
    case 'podcast':
      return <PodcastButton {...block} />;
    case 'sound':
      return <SoundButton {...block} post={post} />;
    case 'video':
      return <ArticleVideo {...block} label={postTitle(post)} />;
    case 'frame':
      return <ArticleFrame {...block} />;
    case 'post':
      return <SocialPost block={block} post={post} />;
    case 'rule':
      return <View style={styles.rule} />;
  }
}

type BlocksProps = Omit<ArticleBlockProps, 'block'> & {blocks: Block[]; style: object};

const Blocks = ({blocks, style, ...place}: BlocksProps) => (
  <View style={style}>
    {blocks.map((block, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: as above
      <ArticleBlock key={index} block={block} {...place} />
    ))}
  </View>
);

type ParagraphProps = TextBlock & {from: string; isQuoted: boolean};

function Paragraph({text, form, isCentred, depth, marker, from, isQuoted}: ParagraphProps) {
  const isCaption = form === 'caption';
  const words = (
    <Words
      line={text}
      kind={isCaption ? 'caption' : isQuoted ? 'quote' : 'text'}
      isCentred={isCentred || isCaption}
      from={from}
    />
  );
  if (depth === 0) return <View style={isCaption ? styles.caption : styles.text}>{words}</View>;
  return (
    <View style={[styles.item, {marginLeft: (depth - 1) * MARGIN}]}>
      <View style={styles.marker}>{marker && <Words line={[{text: marker, look: {}}]} from={from} />}</View>
      <View style={styles.itemText}>{words}</View>
    </View>
  );
}

interface HeadingProps {
  order: number;
  lines: Line[];
  from: string;
}

const headings = ['heading1', 'heading2', 'heading3'] as const;

function Heading({order, lines: [first = [], ...others], from}: HeadingProps) {
  const words = first.findIndex(part => 'text' in part && part.text.trim() !== '');
  const kind = headings[order - 1] ?? 'heading4';
  return (
    <View style={[styles.heading, order < 3 && styles.great]}>
      {/* Small pictures stand beside both lines. */}
      {words > 0 && <Words line={first.slice(0, words)} from={from} />}
      <View style={styles.lines}>
        {[first.slice(words), ...others].map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <Words key={index} line={line} kind={kind} from={from} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: {marginVertical: 8},
  caption: {marginTop: -4, marginBottom: 12},
  item: {flexDirection: 'row', marginVertical: 2},
  marker: {minWidth: 24, paddingRight: 6},
  itemText: {flex: 1},
  heading: {flexDirection: 'row', alignItems: 'center', marginTop: 20, marginBottom: 4},
  great: {marginTop: 28},
  lines: {flex: 1},
  quote: {marginVertical: 12, paddingLeft: MARGIN, borderLeftWidth: 3, borderColor: Colors.navBar},
  cells: {flexDirection: 'row', gap: 12, borderBottomWidth: 1, borderColor: Colors.line},
  cell: {flex: 1},
  rule: {height: 1, marginVertical: 24, backgroundColor: Colors.line},
});
