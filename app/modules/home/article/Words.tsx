import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {type ArticleText, articleRoles, TextArticle} from '#/app/theme/article';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, type Font, TextLabel, TextPart} from '#/app/theme/typography';
import type {ArticlePicture, Line, Look, Part} from './blocks';
import {openLink} from './openLink';

const {BOLD, LIGHT_ITALIC} = ArticleFaces;

interface WordsProps {
  line: Line;
  kind?: ArticleText;
  isCentred?: boolean;
  /** The article's address, for the pages that its links open. */
  from: string;
  style?: StyleProp<TextStyle>;
}

/** A paragraph, a heading, a caption: what its author wrote, with its links. */
export function Words({line, kind = 'text', isCentred, from, style}: WordsProps) {
  return (
    <TextArticle
      kind={kind}
      textAlign={isCentred ? 'center' : 'left'}
      selectable
      role={kind.startsWith('heading') ? 'heading' : undefined}
      moreStyle={style}
    >
      {line.map((part, index) => drawPart(part, index, articleRoles[kind].linkFont, from))}
    </TextArticle>
  );
}

/** Most words need no element of their own, which makes long articles lighter. */
function drawPart(part: Part, index: number, linkFont: Font, from: string) {
  const {look} = part;
  const {link} = look;
  const open = link ? () => void openLink(link, from) : undefined;
  if ('badge' in part) return <Badge key={index} picture={part.badge} onPress={open} />;
  if (Object.keys(look).length === 0) return part.text;
  return (
    <TextPart
      key={index}
      font={fontOf(look, open && linkFont)}
      color={open && Colors.navBarLight}
      style={look.isUnderlined ? styles.underlined : look.isStruck && styles.struck}
      onPress={open}
      role={open && 'link'}
    >
      {part.text}
    </TextPart>
  );
}

/** Nothing if the words look as those around them. */
function fontOf({isBold, isItalic}: Look, otherwise?: Font): Font | undefined {
  if (isBold) return BOLD;
  return isItalic ? LIGHT_ITALIC : otherwise;
}

interface BadgeProps {
  picture: ArticlePicture;
  onPress?: () => void;
}

function Badge({picture: {src, alt, width = 20, ratio = 1}, onPress}: BadgeProps) {
  const image = (
    <ThumborImage
      source={src}
      width={width}
      height={width * ratio}
      label={alt}
      noPreview
      fallback={<TextLabel numberOfLines={1}>{alt}</TextLabel>}
      style={styles.badge}
    />
  );
  if (!onPress) return <View>{image}</View>;
  return (
    // One without a name belongs to the words beside it, which lead there too.
    <OpacityTouchable label={alt} aria-hidden={!alt} accessibilityRole="link" onPress={onPress}>
      {image}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  underlined: {textDecorationLine: 'underline'},
  struck: {textDecorationLine: 'line-through'},
  badge: {marginRight: 8, borderRadius: Corners.medium, backgroundColor: 'transparent'},
});
