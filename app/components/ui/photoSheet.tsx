import {useState} from 'react';
import {getString} from '#/app/i18n';
import {type Photo, pickPhoto, redrawPhoto} from '#/app/platform/photos';
import {explainRefusal} from '#/app/services/permissions';
import {BottomActionSheet, type SheetAction} from './actionSheet';
import {PhotoPart} from './photoPart';

interface PhotoSheetProps {
  isOpen: boolean;
  /** What the photo is for. */
  description?: string;
  onClose: () => void;
  /** Gets the photo's local address. Not called when the member cancels. */
  onPick: (path: string) => void;
  /** The photo comes in this size. The member chooses which part of a higher one. */
  crop?: {width: number; height: number};
  /** For a photo that is there already. */
  onRemove?: () => void;
}

/** Lets the member pick or take a photo. */
export function PhotoSheet({isOpen, description, onClose, onPick, crop, onRemove}: PhotoSheetProps) {
  const [photo, setPhoto] = useState<Photo>();
  async function take(from: 'gallery' | 'camera') {
    const picked = await pickPhoto({from, onRefused: () => explainRefusal('camera')});
    if (picked && crop && picked.height / picked.width > crop.height / crop.width) setPhoto(picked);
    else if (picked) onPick(await redrawPhoto(picked, crop));
  }
  // Fails without a camera, or with a file that is no picture.
  const pick = (from: 'gallery' | 'camera') => () => take(from).catch(() => undefined);
  const items: SheetAction[] = [
    {name: getString('ActionSheet.take.picture'), icon: 'camera', onPress: pick('camera')},
    {name: getString('ActionSheet.choose.picture'), icon: 'picture', onPress: pick('gallery')},
  ];
  if (onRemove) {
    items.push({
      name: getString('ActionSheet.remove.picture'),
      icon: 'trash',
      destructive: true,
      onPress: onRemove,
    });
  }
  return (
    <>
      <BottomActionSheet isOpen={isOpen} description={description} onClose={onClose} items={items} />
      {photo && crop && (
        <PhotoPart
          photo={photo}
          size={crop}
          label={description ?? ''}
          onClose={() => setPhoto(undefined)}
          onPick={onPick}
        />
      )}
    </>
  );
}
