import {useState} from 'react';
import {View} from 'react-native';
import {FilterRow} from '#/app/components/ui/filterRow';
import {SettingsPage, SettingsSection} from './SettingsPage';

interface ChoicePageProps<T extends string> {
  title: string;
  choices: readonly (readonly [value: T, title: string])[];
  /** Ticked until the member chooses. */
  chosen: T | null;
  onChoose: (value: T) => void;
}

/** A page that asks for one of several. The choice counts at once. */
export function ChoicePage<T extends string>({title, choices, chosen, onChoose}: ChoicePageProps<T>) {
  const [ticked, setTicked] = useState(chosen);
  return (
    <SettingsPage title={title}>
      <SettingsSection>
        <View role="radiogroup">
          {choices.map(([value, name], index) => (
            <FilterRow
              key={value}
              title={name}
              selected={value === ticked}
              withSeparator={index < choices.length - 1}
              onPress={() => {
                setTicked(value);
                onChoose(value);
              }}
            />
          ))}
        </View>
      </SettingsSection>
    </SettingsPage>
  );
}
