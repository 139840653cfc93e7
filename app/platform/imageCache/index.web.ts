/** Does nothing: the browser keeps its pictures by itself. */
export const imageCache = {clear: async () => {}};
