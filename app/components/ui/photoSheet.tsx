import {getString} from '#/app/i18n';
import {pickPhoto} from '#/app/platform/photos';
import {BottomActionSheet, type SheetAction} from './actionSheet';

interface PhotoSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Told the photo's local address. A member who changes their mind is not mentioned. */
  onPick: (path: string) => void;
  /** The photo comes in this size, cut from the middle. */
  crop?: {width: number; height: number};
  /** For a photo that is there already. */
  onRemove?: () => void;
}

/** From where a photo is to come. */
export function PhotoSheet({isOpen, onClose, onPick, crop, onRemove}: PhotoSheetProps) {
  const pick = (from: 'gallery' | 'camera') => async () => {
    // Without a camera, or with a file that is no picture, there is none.
    const path = await pickPhoto({from, crop}).catch(() => null);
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
  return <BottomActionSheet isOpen={isOpen} onClose={onClose} items={items} />;
}
