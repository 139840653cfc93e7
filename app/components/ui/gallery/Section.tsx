import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextRegular} from '#/app/theme/typography';

export const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={{gap: 12}}>
    <TextRegular fontSize={12} color={Colors.greyText} noResize>
      {title}
    </TextRegular>
    {children}
  </View>
);
