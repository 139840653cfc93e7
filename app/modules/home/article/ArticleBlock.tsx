import {StyleSheet, View} from 'react-native';
import {TextArticle} from '#/app/theme/article';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import type {Post} from '#/sdk/blog/types';
import {postTitle} from '../posts';
import {ArticleFrame, ArticleVideo} from './ArticleFrame';
import {ArticleGallery, ArticlePicture} from './ArticlePicture';
import {ArticleTable} from './ArticleTable';
import type {Block, Line, TextBlock} from './blocks';
import {ColumnWidth, useArticleWidth} from './column';
import {EmbedMovie} from './EmbedMovie';
import {EmbedShow} from './EmbedShow';
import {trimmed} from './headings';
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
      return <Quote {...block} post={post} />;
    case 'table':
      return <ArticleTable {...block} renderCell={blocks => <Blocks blocks={blocks} post={post} />} />;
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

type BlocksProps = Omit<ArticleBlockProps, 'block'> & {blocks: Block[]};

const Blocks = ({blocks, ...place}: BlocksProps) =>
  blocks.map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the words of an article stay as they are
    <ArticleBlock key={index} block={block} {...place} />
  ));

function Quote(props: BlocksProps) {
  const width = useArticleWidth() - styles.quote.paddingLeft - styles.quote.borderLeftWidth;
  return (
    <View style={styles.quote}>
      <ColumnWidth value={width}>
        <Blocks {...props} isQuoted />
      </ColumnWidth>
    </View>
  );
}

type ParagraphProps = TextBlock & {from: string; isQuoted: boolean};

function Paragraph({text, form, isCentred, depth, marker, from, isQuoted}: ParagraphProps) {
  if (form === 'caption')
    return <Words line={text} kind="caption" isCentred from={from} style={styles.caption} />;
  const words = {line: text, kind: isQuoted ? 'quote' : 'text', isCentred, from} as const;
  if (depth === 0) return <Words {...words} style={styles.text} />;
  return (
    <View style={[styles.item, {marginLeft: (depth - 1) * MARGIN}]}>
      <TextArticle moreStyle={styles.marker}>{marker}</TextArticle>
      <Words {...words} style={styles.itemText} />
    </View>
  );
}

interface HeadingProps {
  order: number;
  lines: Line[];
  from: string;
}

const headings = ['heading1', 'heading2', 'heading3'] as const;

function Heading({order, lines, from}: HeadingProps) {
  const line = lines.flatMap((each, index) => (index === 0 ? each : [lineBreak, ...each]));
  const kind = headings[order - 1] ?? 'heading4';
  const style = order < 3 ? [styles.heading, styles.great] : styles.heading;
  const start = line.findIndex(part => 'text' in part && part.text.trim() !== '');
  if (start <= 0) return <Words line={line} kind={kind} from={from} style={style} />;
  // Small pictures stand beside both lines.
  return (
    <View style={[styles.beside, style]}>
      <Words line={line.slice(0, start)} from={from} style={styles.signs} />
      <Words line={trimmed(line.slice(start))} kind={kind} from={from} style={styles.title} />
    </View>
  );
}

const lineBreak = {text: '\n', look: {}};

const styles = StyleSheet.create({
  text: {marginVertical: 8},
  caption: {marginTop: -4, marginBottom: 12},
  item: {flexDirection: 'row', marginVertical: 2},
  marker: {minWidth: 28, paddingRight: 6},
  itemText: {flex: 1},
  heading: {marginTop: 20, marginBottom: 4},
  great: {marginTop: 28},
  beside: {flexDirection: 'row', alignItems: 'center'},
  signs: {flexShrink: 1},
  title: {flex: 1, minWidth: '35%'},
  quote: {marginVertical: 12, paddingLeft: MARGIN, borderLeftWidth: 3, borderColor: Colors.navBar},
  rule: {height: 1, marginVertical: 24, backgroundColor: Colors.line},
});
