import {type ReactNode, useState} from 'react';
import {getString} from '#/app/i18n';
import {LinkOpener} from '#/app/services/links';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextPart, TextTallBody} from '#/app/theme/typography';
import {Mention} from './Mention';
import {foldText, isSpoiler, type Piece, piecesOf, readCovered} from './text';

interface CommentTextProps {
  text: string;
  /** Stands before the text, in the same line. */
  author?: ReactNode;
  /** A long text begins folded. */
  isShort?: boolean;
  hasTallLines?: boolean;
  /** Whether a spoiler waits for a touch. */
  hidesSpoiler?: boolean;
  onPress?: () => void;
}

/** What a member wrote, with its links and names. */
export function CommentText({
  text,
  author,
  isShort = false,
  hasTallLines,
  onPress,
  ...props
}: CommentTextProps) {
  const [isFolded, setIsFolded] = useState(isShort);
  const [isCovered, setIsCovered] = useState(props.hidesSpoiler ?? true);
  const Text = hasTallLines ? TextTallBody : TextBody;
  const words = readCovered(text) ?? text;
  const shown = isFolded ? foldText(words) : words;
  return (
    <Text onPress={onPress} suppressHighlighting>
      {author}
      {author && ' '}
      {isCovered && (words !== text || isSpoiler(shown)) ? (
        <TextPart font="italic" color={Colors.searchBar} role="button" onPress={() => setIsCovered(false)}>
          {getString('Comment.spoiler.text')}
        </TextPart>
      ) : (
        piecesOf(shown, {readsAddresses: !isShort}).map(drawPiece)
      )}
      {shown !== words && (
        <TextPart color={Colors.lightText} role="button" onPress={() => setIsFolded(false)}>
          {` ${getString('List.section.more')}`}
        </TextPart>
      )}
    </Text>
  );
}

function drawPiece(piece: Piece, index: number) {
  if (typeof piece === 'string') return piece;
  if ('mention' in piece) return <Mention key={index} text={piece.mention} />;
  return (
    <TextPart
      key={index}
      color={Colors.lightText}
      role="link"
      onPress={() => void LinkOpener.openURL(piece.link)}
    >
      {piece.text}
    </TextPart>
  );
}
