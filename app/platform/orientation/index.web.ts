/** Browser windows can't be locked. */
export const lockPortrait = () => undefined;
