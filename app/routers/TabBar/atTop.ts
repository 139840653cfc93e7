/** The page that a press on its tab has scrolled to the top, by its route's key. */
let page: string | undefined;

export const isAtTop = (shown?: string) => page !== undefined && page === shown;

/** Says which page is at its top, or that nobody knows: it was touched again. */
export function setAtTop(shown?: string) {
  page = shown;
}
