/** Does nothing: browser windows can't be locked. */
export const keepPhonesUpright = () => undefined;
