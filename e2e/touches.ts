import {expect, type Locator, type Page} from '@playwright/test';

// What lies on top is the last on the page.

/** A button by its whole name, or by a part that an expression tells. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last();

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

export const field = (page: Page, name: string) => page.getByRole('textbox', {name}).last();

/** Scrolls what lies in the lower half of the screen. */
export async function scroll(page: Page, distance: number) {
  await page.mouse.move(195, 700);
  await page.mouse.wheel(0, distance);
}

/**
 * Goes down a page until something of it stands in the window. Rows of a list that are further away are there for
 * moments only, so a test on a slow machine would wait for them in vain.
 */
export async function scrollTo(view: Locator, found: Locator): Promise<Locator> {
  const goOn = (top: Element) =>
    [top, ...top.querySelectorAll('*')]
      .find(each => getComputedStyle(each).overflowY === 'auto')
      ?.scrollBy(0, 600);
  await expect(async () => {
    if (!(await found.isVisible())) await view.evaluate(goOn);
    await expect(found).toBeVisible({timeout: 300});
    await found.scrollIntoViewIfNeeded({timeout: 3000});
  }).toPass({intervals: [0]});
  return found;
}
