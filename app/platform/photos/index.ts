import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

interface Wish {
  from: 'gallery' | 'camera';
  /** The picture is cropped to this size around its middle. */
  crop?: {width: number; height: number};
}

const QUALITY = 0.8;

async function cropped({uri, width, height}: ImagePickerAsset, wanted: {width: number; height: number}) {
  const scale = Math.max(wanted.width / width, wanted.height / height);
  const scaled = {width: Math.ceil(width * scale), height: Math.ceil(height * scale)};
  const picture = await ImageManipulator.manipulate(uri)
    .resize(scaled)
    .crop({
      originX: Math.floor((scaled.width - wanted.width) / 2),
      originY: Math.floor((scaled.height - wanted.height) / 2),
      ...wanted,
    })
    .renderAsync();
  const {uri: path} = await picture.saveAsync({compress: QUALITY, format: SaveFormat.JPEG});
  return path;
}

/** Lets the member pick or take a photo. Gives its local address, or null when there is none. */
export async function pickPhoto({from, crop}: Wish): Promise<string | null> {
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return null;
  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const {assets} = await launch({mediaTypes: 'images', quality: QUALITY});
  const photo = assets?.[0];
  if (!photo) return null;
  return crop ? cropped(photo, crop) : photo.uri;
}
