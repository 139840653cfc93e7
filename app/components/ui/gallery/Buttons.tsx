/*
 * Sets out the button components in their variants, to be compared by eye: filled, with an icon,
 * disabled, busy and with a very long title. It keeps no state, so a sample looks the same before
 * and after a press. Each section's `file` says where its components are found.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {ActionButton, Button, ButtonLarge, ButtonStandard} from '../buttons';
import {ImagePlatform} from '../picture';
import {ActivitySpinner} from '../spinner';
import {IconButton} from '../touchable';
import {Section} from './Section';

/**
 * Shared by the samples, since a press should change nothing here. The last `ActionButton` goes
 * without it, to show one that has no `onPress`.
 */
const nothing = () => {};
/**
 * Long German compounds leave few places to break a line: the first word alone has 30 letters. It
 * tries how a standard and a large button cope with a title that is too wide.
 */
const long = 'Benachrichtigungseinstellungen wiederherstellen und Datenschutzerklärung anzeigen';

/**
 * `ActionButton` takes its icon as a name or as an element, as the sample with a platform's
 * picture shows. Its `label` can differ from the title, too: one sample reads "Done" but is
 * labelled "Archive".
 */
export const Buttons = () => (
  <>
    <Section title="ButtonStandard" file="buttons">
      <ButtonStandard title="Sign in" onPress={nothing} />
      <ButtonStandard title="With an icon" icon="chevronRight" onPress={nothing} />
      <ButtonStandard title="Filled" backgroundColor={Colors.darkNavBar} font="medium" onPress={nothing} />
      <ButtonStandard
        title="White"
        icon="facebook"
        leftIcon
        backgroundColor={Colors.white}
        onPress={nothing}
      />
      <ButtonStandard title="Disabled" disabled onPress={nothing} />
      <ButtonStandard title="Busy" submitting onPress={nothing} />
      <ButtonStandard title={long} onPress={nothing} />
    </Section>
    <Section title="ButtonLarge, Button" file="buttons">
      <ButtonLarge title="Large" onPress={nothing} />
      <Button title="Small" onPress={nothing} />
      <ButtonLarge title={long} onPress={nothing} />
    </Section>
    <Section title="ActionButton" file="buttons">
      <View style={styles.row}>
        <ActionButton icon="plus" title="Add" onPress={nothing} />
        <ActionButton icon="heart" isFilled color={Colors.orange} title="Favourite" onPress={nothing} />
        <ActionButton icon="archive" animating label="Archive" title="Done" onPress={nothing} />
        <ActionButton
          icon={<ImagePlatform id={1} width={40} height={40} style={{borderRadius: Corners.medium}} />}
          title="S1 - S3"
          onPress={nothing}
        />
        <ActionButton icon="share" label="Share" />
      </View>
    </Section>
    <Section title="IconButton, ActivitySpinner" file="touchable, spinner">
      <View style={styles.row}>
        <IconButton icon="search" label="Search" onPress={nothing} />
        <IconButton icon="bell" isFilled label="Notifications" onPress={nothing} />
        <IconButton icon="options" label="More" onPress={nothing} />
        <IconButton icon="trash" label="Remove" disabled onPress={nothing} />
        <ActivitySpinner />
        <ActivitySpinner big color={Colors.navBar} />
      </View>
    </Section>
  </>
);

/**
 * Small samples share a line, and wrap where a narrow screen has no room for them.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, flexWrap: 'wrap'},
});
