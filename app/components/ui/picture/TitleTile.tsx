import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Colors, PosterGreys} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {normalize, TextBody, useTextSize} from '#/app/theme/typography';

interface TitleTileProps {
  title?: string;
  /** Of the poster, which is half as high again. */
  width: number;
}

/** The face of a title without a poster. */
export function TitleTile({title = '', width}: TitleTileProps) {
  const window = useWindow();
  const step = useTextSize();
  const padding = width / 13;
  /** The factor by which text is scaled to the window. */
  const scale = normalize(100, window.width, window.height) / 100;
  const longest = Math.max(...title.split(/\s+/).map(word => word.length));
  const unbroken = (width - 2 * padding) / (0.6 * longest) / scale;
  // The member's text size, but small enough for the longest word.
  const size = Math.max(7, Math.min(14 + step, unbroken));
  const lineHeight = size + 4;
  return (
    <LinearGradient
      colors={[PosterGreys[1], Colors.darkGrey]}
      end={{x: 0.4, y: 0.7}}
      style={[styles.tile, {padding}]}
    >
      <TextBody
        font="semibold"
        moreStyle={{fontSize: size, lineHeight}}
        numberOfLines={Math.floor((1.5 * width - 2 * padding) / (lineHeight * scale))}
        textAlign="center"
        noResize
      >
        {title}
      </TextBody>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
