/*
 * Lists the legal pages as rows that open through `LinkOpener`. Rows are made from one table, so a
 * page is added or moved there alone.
 */
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString, type TranslationKey} from '#/app/i18n';
import {capitalize} from '#/app/services/format';
import {LinkOpener} from '#/app/services/links';
import {SettingsPage, SettingsSection} from './SettingsPage';

/**
 * Shown in this order. The path is also the React key and must not occur twice; the last entry
 * gets no separator.
 */
const pages: [TranslationKey, path: string][] = [
  ['Register.mentions.link', 'legal/mentions'],
  ['Register.cgu.link', 'legal/terms'],
  ['Register.cookies.link', 'legal/cookies'],
  ['Register.data.link', 'legal/privacy'],
];

export const ConditionsPage = () => (
  <SettingsPage title={getString('Register.cgu.title')}>
    <SettingsSection>
      {pages.map(([title, path], index) => (
        <FilterRow
          key={path}
          type="arrow"
          title={capitalize(getString(title))}
          withSeparator={index < pages.length - 1}
          onPress={() => LinkOpener.openURL(path)}
        />
      ))}
    </SettingsSection>
  </SettingsPage>
);
