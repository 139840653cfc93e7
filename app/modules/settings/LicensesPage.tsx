/*
 * Renders the bundled list of licenses, a section for each package with its name as a heading and
 * its text selectable for copying. The name is also the React key, so it has to be unique in the
 * list.
 */
import {StyleSheet} from 'react-native';
import {getString} from '#/app/i18n';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextName} from '#/app/theme/typography';
import {licenses} from './licenses';
import {SettingsPage, SettingsSection} from './SettingsPage';

/** The licenses of the open-source packages that the app is built on. */
export const LicensesPage = () => (
  <SettingsPage title={getString('Settings.licenses.title')}>
    {licenses.map(({name, text}) => (
      <SettingsSection key={name}>
        <TextName role="heading" moreStyle={styles.name}>
          {name}
        </TextName>
        <TextBody selectable moreStyle={styles.text}>
          {text}
        </TextBody>
      </SettingsSection>
    ))}
  </SettingsPage>
);

const styles = StyleSheet.create({
  name: {paddingHorizontal: MARGIN, paddingTop: MARGIN},
  text: {padding: MARGIN},
});
