/** Of the lists to choose from. */
export const PER_PAGE = 30;
export const MOST_SHOWS = 150;
