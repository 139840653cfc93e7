const SLACK = 10;

/** Workaround until react-native-web ignores the click that ends a drag with the mouse: it presses the row below. */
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
