/*
 * Tries the app's dialogs, sheets, sliders and swiped rows in its galleries, with slow drawing,
 * mouse, touch and keys. Each test opens a gallery first and finds what it needs by role or text.
 * Mouse steps run in strict order (move, press, move, let go), as the state in between is what is
 * checked.
 */
import type {Locator} from '@playwright/test';
import {expect, test} from './test';

test('a dialog can be used, however late the browser draws', async ({page, open}) => {
  await open({gallery: 'Notices'});
  const question = page.getByRole('button', {name: 'Question'});
  await question.waitFor();
  await page.evaluate(() => {
    // The real function is kept first, since the replacement calls it; otherwise it would call
    // itself. Each frame then comes at least 1200 ms late.
    const draw = requestAnimationFrame;
    window.requestAnimationFrame = frame => window.setTimeout(() => draw(frame), 1200);
  });
  await question.click();
  await page.getByRole('button', {name: 'Delete'}).click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test.describe('on an Android phone', () => {
  test.use({platform: 'android'});

  test('a sheet closes by a touch beside it, and a dialog by Escape, also in its field', async ({
    page,
    open,
  }) => {
    await open({gallery: 'Notices'});
    const dialog = page.getByRole('dialog');
    await page.getByRole('button', {name: 'Dark sheet'}).click();
    await expect(dialog).toBeVisible();
    await page.mouse.click(195, 60);
    await expect(dialog).toBeHidden();
    await page.getByRole('button', {name: 'Text', exact: true}).last().click();
    await dialog.getByRole('textbox').press('Escape');
    await expect(dialog).toBeHidden();
  });
});

test('a slider follows the finger, which may leave it, and the keyboard', async ({page, open}) => {
  await open({gallery: 'Sliders'});
  const slider = page.getByRole('slider', {name: 'Season'});
  // The box is null while nothing is drawn, and the zeros only satisfy the types then.
  const {x = 0, y = 0, width = 0} = (await slider.boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + 30);
  await page.mouse.down();
  await page.mouse.move(x + width, y + 60, {steps: 10});
  // Checked before the mouse is let go, so the value has to follow the drag itself, even with the
  // pointer 30 pixels lower than it began.
  await expect(slider).toHaveAttribute('aria-valuenow', '500');
  await page.mouse.up();
  await expect(page.getByText('let go at 500')).toBeVisible();
  await slider.press('ArrowLeft');
  await expect(page.getByText('let go at 400')).toBeVisible();
});

test('a row pulled far goes, and one that is brought back before it is let go stays', async ({
  page,
  open,
}) => {
  await open({gallery: 'SwipeRows'});
  const row = page.getByText('Message 2', {exact: true});
  const other = page.getByText('Message 3', {exact: true});
  // Each pull starts at x 300. With 200 and 270 the row goes 100 to the left and ends only 30 from
  // its start, so it stays; with 200 alone it goes.
  async function pull(pulled: Locator, ...to: number[]) {
    const {y = 0} = (await pulled.boundingBox()) ?? {};
    await page.mouse.move(300, y);
    await page.mouse.down();
    for (const x of to) await page.mouse.move(x, y, {steps: 5});
    await page.mouse.up();
  }
  await pull(row, 200, 270);
  await pull(other, 200);
  await expect(other).toBeHidden();
  await expect(row).toBeInViewport();
  await pull(row, 200);
  await expect(row).toBeHidden();
});
