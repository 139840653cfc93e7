import {StyleSheet, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';
import {useOrientation} from '#/app/theme/layout';
import {ArticleFaces, type Font, TextBody, TextLabel, TextPart} from '#/app/theme/typography';
import type {ArticlePicture, Line, Look} from './blocks';
import {openLink} from './openLink';

interface Style {
  font: Font;
  /** Of links, which are told apart by their colour. */
  linkFont: Font;
  fontSize: number;
  lineHeight: number;
  color?: string;
}

const {LIGHT, REGULAR, BOLD, ITALIC, LIGHT_ITALIC, HEADING, HEADING_BOLD} = ArticleFaces;

/** How articles are set on a phone 375 points wide. */
export const wordStyles = {
  heading1: {font: HEADING_BOLD, linkFont: HEADING, fontSize: 19, lineHeight: 28},
  heading2: {font: HEADING_BOLD, linkFont: HEADING, fontSize: 18, lineHeight: 24},
  heading3: {font: BOLD, linkFont: REGULAR, fontSize: 16, lineHeight: 22},
  heading4: {font: BOLD, linkFont: REGULAR, fontSize: 14, lineHeight: 20},
  text: {font: LIGHT, linkFont: REGULAR, fontSize: 14, lineHeight: 25},
  quote: {font: LIGHT_ITALIC, linkFont: ITALIC, fontSize: 14, lineHeight: 22},
  caption: {font: ITALIC, linkFont: ITALIC, fontSize: 12, lineHeight: 19, color: Colors.searchBar},
} as const satisfies Record<string, Style>;

interface WordsProps {
  line: Line;
  kind?: keyof typeof wordStyles;
  isCentred?: boolean;
  /** The article's address, for the pages that its links open. */
  from: string;
}

/** A paragraph, a heading, a caption: what its author wrote, with its links. */
export function Words({line, kind = 'text', isCentred, from}: WordsProps) {
  const {linkFont, fontSize, ...style}: Style = wordStyles[kind];
  const isWide = useOrientation() === 'LANDSCAPE';
  return (
    <TextBody
      {...style}
      fontSize={fontSize + (isWide ? 1 : 0)}
      textAlign={isCentred ? 'center' : 'left'}
      selectable
      role={kind.startsWith('heading') ? 'heading' : undefined}
    >
      {line.map((part, index) => {
        const open = part.look.link ? () => void openLink(part.look.link ?? '', from) : undefined;
        return 'text' in part ? (
          <TextPart
            // biome-ignore lint/suspicious/noArrayIndexKey: the words of an article stay as they are
            key={index}
            font={fontOf(part.look, open && linkFont)}
            color={open && Colors.navBarLight}
            style={part.look.isUnderlined ? styles.underlined : part.look.isStruck && styles.struck}
            onPress={open}
            role={open && 'link'}
          >
            {part.text}
          </TextPart>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <Badge key={index} picture={part.badge} onPress={open} />
        );
      })}
    </TextBody>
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
    <OpacityTouchable label={alt} accessibilityRole="link" onPress={onPress}>
      {image}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  underlined: {textDecorationLine: 'underline'},
  struck: {textDecorationLine: 'line-through'},
  badge: {marginRight: 8, borderRadius: 7, backgroundColor: 'transparent'},
});
