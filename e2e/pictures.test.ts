/*
 * Checks the picture viewer and a page with a folding header by real touch gestures. Gestures go
 * to the browser as raw touch events, since several fingers must move at once. What they did is
 * read back from the image lying at one point of the screen: its number and its drawn width.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';

test.use({seed: 'small'});

type Point = [x: number, y: number];

/** Fingers that touch the screen, go to other places and leave it. */
async function move(page: Page, ...fingers: {from: Point; to: Point}[]) {
  // Such a session exists in Chromium only, so these tests need that browser.
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: {x: number; y: number}[]) =>
    devTools.send('Input.dispatchTouchEvent', {type, touchPoints});
  // Gives the place of each finger after a part of its way. From [330, 400] to [50, 410], half the
  // way is [190, 405].
  const at = (part: number) =>
    fingers.map(({from, to}) => ({
      x: from[0] + (to[0] - from[0]) * part,
      y: from[1] + (to[1] - from[1]) * part,
    }));
  await touch('touchStart', at(0));
  // Twenty small moves, with all fingers in each event, let the page see a movement and not a
  // jump.
  for (let step = 1; step <= 20; step++) await touch('touchMove', at(step / 20));
  await touch('touchEnd', []);
}

/** The picture in the middle of the viewer, and how wide it is. */
const inSight = (page: Page) =>
  page.evaluate(() => {
    // The elements come from the top down, so the first image inside a dialog is the one in sight;
    // images of the page below are left out.
    const [image] = document
      .elementsFromPoint(195, 422)
      .filter(element => element instanceof HTMLImageElement && element.closest('[role=dialog]'));
    const {searchParams} = new URL((image as HTMLImageElement).src);
    return [searchParams.get('picked'), Math.round(image?.getBoundingClientRect().width ?? 0)];
  });

test('a picture opens where it was touched; fingers swipe it, zoom it and pull it away', async ({
  page,
  open,
}) => {
  await open({gallery: 'Pictures'});
  await page.getByLabel('Picture 2').tap();
  await expect.poll(() => inSight(page)).toEqual(['1', 390]);

  await move(page, {from: [330, 400], to: [50, 410]});
  await expect.poll(() => inSight(page)).toEqual(['2', 390]);

  // The first finger begins to swipe, and a second one comes too.
  await move(page, {from: [150, 400], to: [20, 400]}, {from: [210, 400], to: [300, 400]});
  // The fingers went from 60 to 280 pixels apart, so the picture must be more than twice its 390
  // wide.
  await expect.poll(async () => (await inSight(page))[1]).toBeGreaterThan(800);
  // The same swipe that turned the page before now only moves the enlarged picture, so number 2
  // stays.
  await move(page, {from: [330, 400], to: [50, 410]});
  await expect.poll(async () => (await inSight(page))[0]).toBe('2');
  await move(page, {from: [20, 400], to: [190, 400]}, {from: [370, 400], to: [200, 400]});
  await expect.poll(() => inSight(page)).toEqual(['2', 390]);

  // A pull of 100 pixels down is too short to close the viewer; the next one, of 300, closes it.
  await move(page, {from: [200, 300], to: [205, 400]});
  await expect(page.getByRole('dialog')).toBeVisible();
  await move(page, {from: [200, 300], to: [205, 600]});
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a page that jumps to a section has its bar, and loses it at the top', async ({page, open}) => {
  await open({gallery: 'Parallax'});
  const title = page.getByRole('heading', {name: 'The Tidewater Ledger'});
  await page.getByText('To what people say').tap();
  await expect(title).toBeVisible();
  await expect(page.getByText('What people say', {exact: true})).toBeInViewport();
  // A busy machine may not follow each finger all the way.
  await expect(async () => {
    await move(page, {from: [200, 200], to: [200, 800]});
    // The short limit ends a failed round early, and the whole pull is then tried again.
    await expect(title).toBeHidden({timeout: 1000});
  }).toPass();
});
