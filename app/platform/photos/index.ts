import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

interface Size {
  width: number;
  height: number;
}
export type Photo = Pick<ImagePickerAsset, 'uri' | 'width' | 'height'>;

interface Wish {
  from: 'gallery' | 'camera';
  /** Called if the member has refused the camera before, so that the system asks no more. */
  onRefused: () => void;
}

const QUALITY = 0.8;

/** No side of a photo that isn't cropped is longer. */
const LONGEST = 800;

/**
 * Draws a photo as a new JPEG, whatever it was, and gives its local address. A new one doesn't know where and when it
 * was taken. One that is cropped keeps its middle, or what lies elsewhere: `place` goes from 0, the upper edge, to 1.
 */
export async function redrawPhoto({uri, width, height}: Photo, crop?: Size, place = 0.5): Promise<string> {
  const scale = crop
    ? Math.max(crop.width / width, crop.height / height)
    : Math.min(1, LONGEST / Math.max(width, height));
  const scaled = {width: Math.round(width * scale), height: Math.round(height * scale)};
  const drawing = ImageManipulator.manipulate(uri).resize(scaled);
  if (crop) {
    drawing.crop({
      originX: Math.floor((scaled.width - crop.width) / 2),
      originY: Math.floor((scaled.height - crop.height) * place),
      ...crop,
    });
  }
  const picture = await drawing.renderAsync();
  const {uri: path} = await picture.saveAsync({compress: QUALITY, format: SaveFormat.JPEG});
  return path;
}

async function mayTakePhoto(onRefused: () => void): Promise<boolean> {
  const {canAskAgain} = await getCameraPermissionsAsync();
  const {granted} = await requestCameraPermissionsAsync();
  if (!granted && !canAskAgain) onRefused();
  return granted;
}

/** Lets the member pick or take a photo. Gives null when there is none. */
export async function pickPhoto({from, onRefused}: Wish): Promise<Photo | null> {
  if (from === 'camera' && !(await mayTakePhoto(onRefused))) return null;
  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const {assets} = await launch({mediaTypes: 'images', quality: QUALITY});
  return assets?.[0] ?? null;
}
