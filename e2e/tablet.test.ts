import {expect, test} from './test';

test.use({seed: 'small', viewport: {width: 1024, height: 768}});

test('turning the tablet changes the number of columns, and keeps the posters in sight', async ({
  page,
  open,
}) => {
  await open({gallery: 'Posters'});
  const poster = page.getByRole('button', {name: 'Show 61', exact: true});
  await expect(async () => {
    await page.mouse.move(500, 400);
    await page.mouse.wheel(0, 800);
    await expect(poster).toBeInViewport({timeout: 500});
  }).toPass();
  await page.setViewportSize({width: 768, height: 1024});
  await expect.poll(async () => (await poster.boundingBox())?.width).toBeCloseTo(134.4, 0);
  await expect(poster).toBeInViewport();
});

test('the bars keep clear of the system’s when those come and go', async ({page, open}) => {
  await open();
  const tabs = page.getByRole('tablist');
  await expect.poll(async () => (await tabs.boundingBox())?.height).toBe(49);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', {insets: {top: 24, bottom: 20}});
  await expect.poll(async () => (await tabs.boundingBox())?.height).toBe(69);
});

test.describe('beside another app', () => {
  test.use({accounts: ['ada'], seed: 'default'});

  test('a tablet shows everything as a phone does', async ({page, open, show}) => {
    await open();
    await page.getByRole('tab').nth(3).click();
    const event = page.getByTestId(/^Event_/).first();
    await expect.poll(async () => (await event.boundingBox())?.width).toBeCloseTo(504, 0);
    await page.setViewportSize({width: 375, height: 768});
    await expect.poll(async () => (await event.boundingBox())?.width).toBe(375);
    await show('MemberPage', {userId: 102});
    await expect(page.getByRole('heading', {name: 'Statistics'})).toBeVisible();
  });
});
