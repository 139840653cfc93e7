/** The page that a press on its tab has scrolled to the top, by its route's key. */
let page: string | undefined;

export const isAtTop = (shown?: string) => page !== undefined && page === shown;

/** Nobody knows where a page is once it was touched again. */
export function setAtTop(shown?: string) {
  page = shown;
}
