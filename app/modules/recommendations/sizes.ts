/** How many shows the lists to choose from ask for at a time. */
export const PER_PAGE = 30;
export const MOST_SHOWS = 150;
