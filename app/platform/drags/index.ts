/** Does nothing: phones keep drags from pressing by themselves. */
export const keepDragsFromPressing = () => {};
