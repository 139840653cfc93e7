import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextLabel, TextPart} from '#/app/theme/typography';

interface SectionProps {
  /** The components shown, by their names in the code. */
  title: string;
  /** Of the kit, or a path from `app/`. */
  file?: string;
  children?: ReactNode;
}

export const Section = ({title, file, children}: SectionProps) => (
  <View style={{gap: 12}}>
    <TextLabel noResize>
      {title}
      {file && (
        <TextPart font="regular" color={Colors.greyText}>
          {`   ${file}`}
        </TextPart>
      )}
    </TextLabel>
    {children}
  </View>
);
