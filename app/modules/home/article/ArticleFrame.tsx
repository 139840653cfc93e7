import {StyleSheet, View} from 'react-native';
import {WebPage} from '#/app/platform/webPage';
import {Corners} from '#/app/theme/surfaces';
import {VideoPicture} from '../../player/VideoPicture';
import type {VideoHost} from '../../player/videoAddresses';
import {useArticleWidth} from './column';

interface ArticleFrameProps {
  source: string;
  height?: number;
  /** Height by width. */
  ratio?: number;
}

/** Another page within an article, and as wide. */
export function ArticleFrame({source, ratio = 0, height}: ArticleFrameProps) {
  const width = useArticleWidth();
  return (
    <View style={[styles.frame, {width, height: height ?? width * ratio}]}>
      <WebPage label={new URL(source).host} source={{address: source}} />
    </View>
  );
}

interface ArticleVideoProps {
  label: string;
  slug: string;
  host: VideoHost;
}

export function ArticleVideo(video: ArticleVideoProps) {
  const width = useArticleWidth();
  return (
    <View style={styles.frame}>
      <VideoPicture {...video} width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {marginVertical: 10, borderRadius: Corners.small, overflow: 'hidden'},
});
