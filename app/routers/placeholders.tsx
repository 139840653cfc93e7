/*
 * Empty components with their final props, in place of parts that other features will add. The feature then replaces the
 * import and deletes the component here.
 */

interface BadgeItemProps {
  refId: number;
  userId: number;
  animating?: boolean;
  actionText: string;
  onAction: () => void;
  onCancel: () => void;
}

/** A badge in the middle of the window. */
export const BadgeItem = (_: BadgeItemProps) => null;
