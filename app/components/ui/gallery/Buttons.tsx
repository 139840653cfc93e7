import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {ActionButton, Button, ButtonLarge, ButtonStandard} from '../buttons';
import {ActivitySpinner} from '../spinner';
import {IconButton} from '../touchable';
import {Section} from './Section';

const nothing = () => {};
const long = 'Benachrichtigungseinstellungen wiederherstellen und Datenschutzerklärung anzeigen';

export const Buttons = () => (
  <>
    <Section title="ButtonStandard">
      <ButtonStandard title="Sign in" onPress={nothing} />
      <ButtonStandard title="With an icon" icon="chevronRight" onPress={nothing} />
      <ButtonStandard
        title="Filled"
        backgroundColor={Colors.darkNavBar}
        textColor="white"
        font="medium"
        onPress={nothing}
      />
      <ButtonStandard title="White" icon="facebook" leftIcon backgroundColor="white" onPress={nothing} />
      <ButtonStandard title="Disabled" disabled onPress={nothing} />
      <ButtonStandard title="Busy" submitting onPress={nothing} />
      <ButtonStandard title={long} onPress={nothing} />
    </Section>
    <Section title="ButtonLarge, Button">
      <ButtonLarge title="Large" onPress={nothing} />
      <Button title="Small" onPress={nothing} />
      <ButtonLarge title={long} onPress={nothing} />
    </Section>
    <Section title="ActionButton">
      <View style={styles.row}>
        <ActionButton icon="plus" label="Add" title="Add" onPress={nothing} />
        <ActionButton
          icon="heart"
          isFilled
          color={Colors.orange}
          label="Favourite"
          title="Favourite"
          onPress={nothing}
        />
        <ActionButton icon="archive" animating label="Archive" title="Done" onPress={nothing} />
        <ActionButton icon="share" label="Share" title="Without an action" />
      </View>
    </Section>
    <Section title="IconButton, ActivitySpinner">
      <View style={styles.row}>
        <IconButton name="search" label="Search" onPress={nothing} />
        <IconButton name="bell" isFilled label="Notifications" onPress={nothing} />
        <IconButton name="options" label="More" onPress={nothing} />
        <IconButton name="trash" label="Remove" disabled onPress={nothing} />
        <ActivitySpinner />
        <ActivitySpinner big color={Colors.navBar} />
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, flexWrap: 'wrap'},
});
