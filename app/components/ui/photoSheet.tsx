import {getString} from '#/app/i18n';
import {pickPhoto} from '#/app/platform/photos';
import {explainRefusal} from '#/app/services/permissions';
import {BottomActionSheet, type SheetAction} from './actionSheet';

interface PhotoSheetProps {
  isOpen: boolean;
  /** What the photo is for. */
  description?: string;
  onClose: () => void;
  /** Gets the photo's local address. Not called when the member cancels. */
  onPick: (path: string) => void;
  /** The photo comes in this size, cut from the middle. */
  crop?: {width: number; height: number};
  /** For a photo that is there already. */
  onRemove?: () => void;
}

/** Lets the member pick or take a photo. */
export function PhotoSheet({isOpen, description, onClose, onPick, crop, onRemove}: PhotoSheetProps) {
  const pick = (from: 'gallery' | 'camera') => async () => {
    // Fails without a camera, or with a file that is no picture.
    const path = await pickPhoto({from, crop, onRefused: () => explainRefusal('camera')}).catch(() => null);
    if (path) onPick(path);
  };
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
  return <BottomActionSheet isOpen={isOpen} description={description} onClose={onClose} items={items} />;
}
