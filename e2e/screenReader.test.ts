/*
 * Follows the keyboard focus around a sheet and checks which button comes first on a page with a
 * picture, as a screen reader would meet them. Both tests run as the same member.
 */
import {expect, test} from './test';

test.use({accounts: ['ben']});

test('the focus enters a sheet, stays inside, and returns when the sheet closes', async ({page, open}) => {
  await open();
  await page.getByTestId('EpisodesListPage_tab').click();
  const options = page.getByRole('button', {name: 'Options'}).nth(1);
  await options.focus();
  await page.keyboard.press('Enter');

  const sheet = page.getByRole('dialog', {name: 'Options'});
  await expect(sheet.locator(':focus')).toBeVisible();
  const entries = await sheet.getByRole('button').count();
  // Tab is pressed before the check, so the first press must land on button 0 and the next on
  // button 1.
  for (let entry = 0; entry < entries; entry++) {
    await page.keyboard.press('Tab');
    await expect(sheet.getByRole('button').nth(entry)).toBeFocused();
  }
  // Role queries skip what is hidden from assistive technology, so zero tabs means the page behind
  // the sheet can't be read.
  await expect(page.getByRole('tab')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(options).toBeFocused();
});

test('a page with a picture is read from its bar downwards', async ({page, open, show}) => {
  await open();
  await show('MoviePagePage', {movieId: 1});
  await expect(page.getByRole('heading', {name: 'The Lemon Grove Heist'})).toBeVisible();
  await expect(page.getByRole('button').first()).toHaveAccessibleName('Back');
});
