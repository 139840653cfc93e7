import type {WebPageProps} from './types';

/** Tells the app how high the page is, and which link was touched. */
const script = `
  const app = window.ReactNativeWebView || {postMessage: text => parent.postMessage(text, '*')};
  const tell = message => app.postMessage(JSON.stringify(message));
  new ResizeObserver(() => tell({height: document.body.offsetHeight})).observe(document.body);
  document.addEventListener('click', event => {
    const link = event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({link: link.href});
  });`;

export const pageOf = (markup: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
  <style>body {margin: 0; display: flow-root}</style><body>${markup}<script>${script}</script>`;

/** Passes on what the page says of itself. Scripts from elsewhere also send messages, which don't count. */
export function hear(text: unknown, {onHeight, onLink}: WebPageProps) {
  let message: {height?: unknown; link?: unknown} | null = null;
  try {
    message = JSON.parse(String(text));
  } catch {}
  if (typeof message?.height === 'number') onHeight?.(message.height);
  if (typeof message?.link === 'string') onLink?.(message.link);
}
