import type {PicturePart} from './types';

export const picturePart: PicturePart = async (uri, name) => {
  const picture = await fetch(uri);
  return new File([await picture.blob()], name, {type: 'image/jpg'});
};
