/*
 * Shows the text components of the theme in three sections: by purpose, together as in a row of a
 * list, and with changed font, colour or sizing. The samples describe themselves, so their words
 * have to follow when the use of a component changes.
 */
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {
  ArticleFaces,
  TextBody,
  TextDetail,
  TextHeading,
  TextHero,
  TextLabel,
  TextName,
  TextPart,
  TextSmall,
  TextTitle,
} from '#/app/theme/typography';
import {Section} from './Section';

/**
 * The six font names are written out, and `as const` keeps them as literals instead of plain
 * strings, so that the compiler checks each against the `font` prop. The article fonts come from
 * `ArticleFaces` and follow it by themselves. A font is also the key of its line, so it may occur
 * only once within its own list.
 */
export const Texts = () => (
  <>
    <Section title="By what a text is for" file="theme/typography">
      <TextHero>TextHero opens a page</TextHero>
      <TextTitle>TextTitle is a page’s own name</TextTitle>
      <TextHeading>TextHeading stands over a section, a sheet, a dialog</TextHeading>
      <TextName>TextName names a row, a card, a choice</TextName>
      <TextBody>
        TextBody is what is read: a description, a comment, a message that takes more than one line
      </TextBody>
      <TextLabel>TextLabel is on tabs, tags and small buttons</TextLabel>
      <TextDetail>TextDetail stands below a name: a date, a count</TextDetail>
      <TextSmall>TextSmall is what only some look for</TextSmall>
    </Section>
    <Section title="A row, with some words in another font">
      <View style={{gap: 2}}>
        <TextName color={Colors.lightText}>The Tidewater Ledger</TextName>
        <TextBody>
          S01E04 - <TextPart font="bold">Low Water</TextPart>
        </TextBody>
        <TextDetail>14 March 2024</TextDetail>
      </View>
    </Section>
    <Section title="Any of them in another font or colour, or in a fixed size">
      {(['light', 'regular', 'italic', 'medium', 'semibold', 'bold'] as const).map(font => (
        <TextBody key={font} font={font}>{`font="${font}"`}</TextBody>
      ))}
      {Object.values(ArticleFaces).map(font => (
        <TextBody key={font} font={font}>{`${font}, for articles`}</TextBody>
      ))}
      <TextBody color={Colors.lightText}>color</TextBody>
      <TextSmall noResize>noResize: the member’s text size is left aside, for numbers in badges</TextSmall>
    </Section>
  </>
);
