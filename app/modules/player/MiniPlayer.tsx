/** The radio or podcast, just above the tab bar, on the pages that have `hasPlayer` in the table of screens. */
export const MiniPlayer = (_: {isShown: boolean}) => null;
