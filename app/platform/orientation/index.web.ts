/** A browser's window is as wide as its owner wants it. */
export const lockPortrait = () => undefined;
