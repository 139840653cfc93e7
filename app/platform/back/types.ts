/** Handles Android's back button until the returned function is called. Only the latest listener hears of it. */
export type OnBack = (listener: () => void) => () => void;
