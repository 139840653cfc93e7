/*
 * Loads the picture and wraps its bytes in a named `File`, which browser forms take directly.
 */
import type {PicturePart} from './types';

export const picturePart: PicturePart = async (address, name) => {
  const picture = await fetch(address);
  return new File([await picture.blob()], name, {type: 'image/jpg'});
};
