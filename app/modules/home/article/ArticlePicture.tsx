import {use, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {Picture, ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {ZoomImageViewer} from '#/app/components/ui/zoom';
import {signedPicture} from '#/app/services/pictures';
import {useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import type {Post} from '#/sdk/blog/types';
import {postTitle} from '../posts';
import type {ArticlePicture as Facts, GalleryPicture} from './blocks';
import {ColumnWidth, useArticleWidth} from './column';
import {openLink} from './openLink';
import {Words} from './Words';

const isFile = (link: string) => /\.(jpe?g|png|gif|webp)$/i.test(link);

interface ArticlePictureProps {
  picture: Facts;
  /** A picture mostly links to its own file. Others lead elsewhere, and don't open full screen. */
  link?: string;
  post: Post;
  /** All that can be swiped to. */
  gallery?: readonly Facts[];
}

export function ArticlePicture({picture, link, post, gallery = []}: ArticlePictureProps) {
  const {src, alt} = picture;
  const window = useWindow();
  const width = Math.min(useArticleWidth(), picture.width ?? Number.POSITIVE_INFINITY);
  const [ratio, setRatio] = useState(picture.ratio);
  const label = alt || postTitle(post);
  /** Without a ratio, the server keeps that of the file. Some files move, and are better left as they are. */
  const fitted = picture.ratio || !/\.gif$/i.test(src) ? signedPicture(src, width, 0) : src;
  const image = picture.ratio ? (
    <ThumborImage source={src} width={width} height={width * picture.ratio} style={styles.image} />
  ) : (
    <Picture
      source={fitted}
      width={width}
      height={width * (ratio ?? 9 / 16)}
      onLoad={size => setRatio(size.height / size.width)}
      style={styles.image}
    />
  );
  if (link && !isFile(link)) {
    const open = () => void openLink(link, post.link);
    return (
      <OpacityTouchable label={label} accessibilityRole="link" onPress={open} style={styles.picture}>
        {image}
      </OpacityTouchable>
    );
  }
  const inFull = (each: Facts) => signedPicture(each.src, window.width, window.width * (each.ratio ?? 0));
  return (
    <ZoomImageViewer
      label={label}
      original={inFull(picture)}
      allOriginals={() => gallery.map(inFull)}
      id={`article-${post.id}`}
      style={styles.picture}
    >
      {image}
    </ZoomImageViewer>
  );
}

interface ArticleGalleryProps {
  pictures: GalleryPicture[];
  post: Post;
}

/** Pictures to leaf through. In quotes and tables they stand one below the other. */
export function ArticleGallery({pictures, post}: ArticleGalleryProps) {
  const all = pictures.map(({picture}) => picture);
  const isWithin = use(ColumnWidth) !== undefined;
  const draw = ({picture, link, caption}: GalleryPicture) => (
    <View key={picture.src}>
      <ArticlePicture picture={picture} link={link} post={post} gallery={all} />
      {caption && <Words line={caption} kind="caption" isCentred from={post.link} />}
    </View>
  );
  // Its pages are as wide as the window, on tablets wider than the column.
  const overhang = (useWindow().width - useArticleWidth()) / 2;
  if (isWithin) return pictures.map(draw);
  return (
    <View style={{marginHorizontal: -overhang, marginBottom: 12}}>
      <PagedStrip data={pictures} keyOf={({picture}) => picture.src} renderItem={draw} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', marginVertical: 10},
  image: {borderRadius: Corners.small},
});
