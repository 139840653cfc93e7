/*
 * Shows the page with a picture header that moves as one scrolls, and buttons to change it while
 * it is open. The two flags of `Parallax` go down as props, while the jump to a section goes
 * through the ref. `Blocks` supplies plain rows to scroll over, here as both sections.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getShowPictureUrl} from '#/app/services/pictures';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading, TextTitle} from '#/app/theme/typography';
import {ButtonStandard} from '../buttons';
import {type ParallaxHandle, ParallaxHeaderList} from '../parallax';
import {Section} from './Section';

export function Parallax() {
  // The names in the type are the keys of `sections` below, and `scrollToSection` takes one of
  // them. The ref is null until the list is mounted, hence the `?.` in the button.
  const page = useRef<ParallaxHandle<'people' | 'talk'>>(null);
  const [isLow, setIsLow] = useState(false);
  const [isBlurred, setIsBlurred] = useState(false);
  // `picture` is a function because the list decides the size: it passes width and height, and the
  // address is made for them.
  return (
    <ParallaxHeaderList
      ref={page}
      name="show_1"
      title="The Tidewater Ledger"
      isLow={isLow}
      isBlurred={isBlurred}
      picture={(width, height) => getShowPictureUrl(1, width, height)}
      header={
        <View style={styles.header}>
          <TextTitle>The Tidewater Ledger</TextTitle>
          <TextBody>2021 · Drama</TextBody>
        </View>
      }
      intro={
        <View style={styles.block}>
          <Section
            title="ParallaxHeaderList, and ParallaxRows for long pages"
            file="parallax, parallaxRows"
          />
          <ButtonStandard title="To what people say" onPress={() => page.current?.scrollToSection('talk')} />
          <ButtonStandard title="Another height" onPress={() => setIsLow(!isLow)} />
          <ButtonStandard title="Sharp or blurred" onPress={() => setIsBlurred(!isBlurred)} />
        </View>
      }
      sections={{people: <Blocks title="People" />, talk: <Blocks title="What people say" />}}
    />
  );
}

/**
 * Exported for the plain page too, which leaves out the title and so gets no heading. The six rows
 * of 120 make 720 without the gaps and the padding, enough to scroll.
 */
export const Blocks = ({title}: {title?: string}) => (
  <View style={styles.block}>
    {!!title && <TextHeading>{title}</TextHeading>}
    {[0, 1, 2, 3, 4, 5].map(index => (
      <View key={index} style={styles.row}>
        <TextBody>{`Row ${index + 1}`}</TextBody>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: {flex: 1, justifyContent: 'flex-end', padding: MARGIN},
  block: {padding: MARGIN, gap: MARGIN},
  row: {height: 120, padding: MARGIN, borderRadius: Corners.medium, backgroundColor: Colors.darkGrey},
});
