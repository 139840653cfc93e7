import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextSemiBold, useTextSize} from '#/app/theme/typography';

interface TitleTileProps {
  title?: string;
  /** For tiles smaller than a poster of a grid. */
  fontSize?: number;
}

/** The face of a title without a poster. */
export function TitleTile({title = '', fontSize}: TitleTileProps) {
  const step = useTextSize();
  // As large as the member likes it, as long as no word is broken.
  const longest = Math.max(...title.split(/\s+/).map(word => word.length));
  const size = fontSize ?? Math.max(9, Math.min(14 + step, 150 / longest));
  return (
    <LinearGradient
      colors={['#36424d', Colors.darkGrey]}
      end={{x: 0.4, y: 0.7}}
      style={[styles.tile, fontSize ? styles.small : styles.usual]}
    >
      <TextSemiBold
        fontSize={size}
        lineHeight={size + 4}
        numberOfLines={fontSize ? 4 : 8}
        textAlign="center"
        noResize
      >
        {title}
      </TextSemiBold>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  usual: {padding: 8},
  small: {padding: 1},
});
