import type {Page} from '@playwright/test';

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
