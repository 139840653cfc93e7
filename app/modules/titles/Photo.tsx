import type {StyleProp, ViewStyle} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {ZoomImageViewer} from '#/app/components/ui/zoom';
import {getString} from '#/app/i18n';
import {signedPicture} from '#/app/services/pictures';
import {getWindowWidth} from '#/app/theme/layout';
import type {Picture} from '#/sdk/shows/types';

interface PhotoProps {
  photo: Picture;
  /** Those that can be swiped to. */
  all: readonly Picture[];
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** As wide as the window. */
function fullSize({url, width, height}: Picture) {
  const window = getWindowWidth();
  return signedPicture(url, window, Math.trunc((window * height) / width));
}

/** A photo of a show, which opens full screen. */
export const Photo = ({photo, all, ...place}: PhotoProps) => (
  <ZoomImageViewer
    label={getString('Show.photos')}
    id={`photo-${photo.id}`}
    original={fullSize(photo)}
    allOriginals={() => [...new Set(all.map(fullSize))]}
  >
    <ThumborImage source={photo.url} {...place} />
  </ZoomImageViewer>
);
