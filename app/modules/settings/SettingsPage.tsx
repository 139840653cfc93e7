import type {ReactNode, Ref} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextBody, TextLabel} from '#/app/theme/typography';

interface SettingsPageProps {
  title: string;
  /** Of a page without text fields. The others scroll above the keyboard. */
  scroll?: Ref<ScrollView>;
  /** Lies over the page's end, and above the keyboard. */
  bar?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The frame of all pages of the settings, a column of sections. */
export function SettingsPage({title, scroll, bar, testID, children}: SettingsPageProps) {
  useHeader({title});
  return (
    <TLContainer testID={testID}>
      {scroll ? (
        <ScrollView ref={scroll} contentContainerStyle={styles.page}>
          {children}
        </ScrollView>
      ) : (
        <KeyboardScroll bar={bar} contentContainerStyle={styles.page}>
          {children}
        </KeyboardScroll>
      )}
    </TLContainer>
  );
}

interface SettingsSectionProps {
  title?: string;
  /** What its rows are about, before them. */
  text?: string;
  /** Rows that aren't there are left out. */
  children: ReactNode;
}

export const SettingsSection = ({title, text, children}: SettingsSectionProps) => (
  <View style={styles.section}>
    {title && (
      <TextLabel role="heading" color={Colors.lightText} moreStyle={styles.title}>
        {title.toUpperCase()}
      </TextLabel>
    )}
    {text && (
      <TextBody color={Colors.greyText} moreStyle={styles.text}>
        {text}
      </TextBody>
    )}
    {children}
  </View>
);

/** The margins of what stands on the page itself: forms, texts and buttons. */
export const inset = {marginHorizontal: MARGIN};

const styles = StyleSheet.create({
  // At least as high as the page, for what stands in its middle.
  page: {...readableColumn, flexGrow: 1, paddingTop: MARGIN, paddingBottom: 2 * MARGIN},
  section: {marginBottom: MARGIN, backgroundColor: Colors.darkGrey},
  title: {paddingHorizontal: MARGIN, paddingTop: MARGIN, paddingBottom: 4},
  text: {paddingHorizontal: MARGIN, paddingVertical: MARGIN / 2},
});
