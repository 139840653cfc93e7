import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextRegular} from '#/app/theme/typography';

interface TitleTileProps {
  title?: string;
  /** For tiles smaller than a poster of a grid. */
  fontSize?: number;
}

/** The face of a title without a poster. */
export const TitleTile = ({title, fontSize}: TitleTileProps) => (
  <View style={[styles.tile, fontSize ? styles.small : styles.usual]}>
    <TextRegular
      fontSize={fontSize ?? 14}
      lineHeight={(fontSize ?? 14) + 4}
      numberOfLines={fontSize ? 4 : 8}
      textAlign="center"
    >
      {title}
    </TextRegular>
  </View>
);

const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.darkGrey},
  usual: {padding: 10},
  small: {padding: 1},
});
