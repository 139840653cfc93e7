const SLACK = 10;

/** In a browser, a drag with the mouse ends in a click on the row where it began. */
export function keepDragsFromPressing() {
  let start = {clientX: 0, clientY: 0};
  const listen = globalThis.window?.addEventListener;
  listen?.('pointerdown', event => (start = event), true);
  listen?.(
    'click',
    event => {
      const distance = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY);
      const isByKeyboard = event.detail === 0;
      if (distance > SLACK && !isByKeyboard) event.stopPropagation();
    },
    true,
  );
}
