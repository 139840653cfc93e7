/**
 * Takes the way back of Android phones, until the given function is called. Who asked last is asked first, and alone.
 */
export type OnBack = (listener: () => void) => () => void;
