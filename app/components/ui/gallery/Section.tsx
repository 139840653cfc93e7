import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextMedium, TextRegular} from '#/app/theme/typography';

interface SectionProps {
  /** The components shown, by their names in the code. */
  title: string;
  /** Of the kit, or a path from `app/`. */
  file?: string;
  children?: ReactNode;
}

export const Section = ({title, file, children}: SectionProps) => (
  <View style={{gap: 12}}>
    <TextMedium fontSize={13} noResize>
      {title}
      {file && (
        <TextRegular fontSize={13} color={Colors.greyText} noResize>
          {`   ${file}`}
        </TextRegular>
      )}
    </TextMedium>
    {children}
  </View>
);
