import {RadioRows} from '#/app/components/ui/filterRow';
import {SettingsPage, SettingsSection} from './SettingsPage';

interface ChoicePageProps<T extends string> {
  title: string;
  choices: readonly (readonly [value: T, title: string])[];
  chosen: T | null;
  onChoose: (value: T) => void;
}

/** A page that asks for one of several. The choice counts at once. */
export const ChoicePage = <T extends string>({title, choices, chosen, onChoose}: ChoicePageProps<T>) => (
  <SettingsPage title={title}>
    <SettingsSection>
      <RadioRows choices={choices} selected={chosen} onSelect={onChoose} isOpaque />
    </SettingsSection>
  </SettingsPage>
);
