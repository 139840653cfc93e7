import {StyleSheet, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {type ArticleText, articleRoles, TextArticle} from '#/app/theme/article';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, type Font, TextLabel, TextPart} from '#/app/theme/typography';
import type {ArticlePicture, Line, Look} from './blocks';
import {openLink} from './openLink';

const {BOLD, LIGHT_ITALIC} = ArticleFaces;

interface WordsProps {
  line: Line;
  kind?: ArticleText;
  isCentred?: boolean;
  /** The article's address, for the pages that its links open. */
  from: string;
}

/** A paragraph, a heading, a caption: what its author wrote, with its links. */
export function Words({line, kind = 'text', isCentred, from}: WordsProps) {
  return (
    <TextArticle
      kind={kind}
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
            font={fontOf(part.look, open && articleRoles[kind].linkFont)}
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
    </TextArticle>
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
  badge: {marginRight: 8, borderRadius: Corners.medium, backgroundColor: 'transparent'},
});
