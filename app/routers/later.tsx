/*
 * The places that the shell keeps for parts of other features. Each is typed as it will be used and draws nothing; the
 * feature replaces it by an import where it is drawn, and takes it out here.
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

/** The track that plays, just above the tab bar. */
export const MiniPlayerContainer = () => null;
