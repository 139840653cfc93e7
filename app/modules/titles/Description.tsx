import {useState} from 'react';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextPart} from '#/app/theme/typography';

interface DescriptionProps {
  children?: string;
  /** Longer ones are folded to about this many letters. */
  length?: number;
}

/** What a title or a person is about, folded if it is long. */
export function Description({children = '', length = 130}: DescriptionProps) {
  const text = children.trimEnd();
  const isLong = text.length > length + 10;
  const [isOpen, setIsOpen] = useState(false);
  if (!text) return null;
  return (
    <TextBody
      role={isLong ? 'button' : undefined}
      aria-expanded={isLong ? isOpen : undefined}
      onPress={isLong ? () => setIsOpen(!isOpen) : undefined}
    >
      {isLong && !isOpen ? `${text.slice(0, length).replace(/[\s,;:.–—-]*\s\S*$/, '')}… ` : text}
      {isLong && !isOpen && (
        <TextPart font="medium" color={Colors.lightText}>
          {getString('List.section.more')}
        </TextPart>
      )}
    </TextBody>
  );
}
