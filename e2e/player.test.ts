/*
 * Plays podcasts, videos and the live radio, and checks that they go on, stop and give way to each
 * other as they should. The helpers open an article and read the player's position from its
 * slider, which is how the tests know that sound is really running. Streams are broken or
 * redirected by routes set before playing starts. Tests that compare positions pause first or
 * poll, as the number moves while it plays.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {button} from './touches';

test.use({accounts: ['ben']});

const PODCAST = {refId: 20};
const WITH_VIDEO = {refId: 173};

/**
 * Articles open from the home tab, whichever tab was in front. The parameters are handed over as
 * an argument, since the function runs in the browser and cannot see the test's variables.
 */
async function openArticle(page: Page, article: {refId: number}) {
  await page.getByTestId('HomePage_tab').click();
  await page.evaluate(params => tellvantis.push('HomeWPPostPage', params), article);
}
const position = (page: Page) => page.getByRole('slider', {name: 'Position'});
/**
 * Without the attribute this gives 0, so waiting for more than 0 also waits for the player to be
 * ready.
 */
const seconds = async (page: Page) => Number(await position(page).getAttribute('aria-valuenow'));

test('a podcast plays on while one looks around, and goes on where it was closed', async ({page, open}) => {
  test.slow(); // The app starts twice.
  await open();
  await openArticle(page, PODCAST);
  await button(page, 'Play podcast').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(0);
  await button(page, 'Forward 30 seconds').click();
  await page.getByTestId('AgendaPage_tab').click();
  await expect(position(page)).toBeHidden();
  await page.getByTestId('HomePage_tab').click();
  // The skip accounts for 30 seconds, and the rest must have been played.
  await expect.poll(() => seconds(page)).toBeGreaterThan(31);

  // The article's own button is called so, too.
  await button(page, 'Pause').click();
  await expect(button(page, 'Play')).toBeVisible();
  // Read after the pause, when the number stands still, so that it can be compared exactly after
  // the reload.
  const reached = await seconds(page);
  await button(page, 'Close').click();
  await expect(position(page)).toBeHidden();
  await page.reload();
  await openArticle(page, PODCAST);
  // The position must be back before anything is played.
  await expect.poll(() => seconds(page)).toBe(reached);
  await button(page, 'Play podcast').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(reached);
});

test('a podcast heard to its end begins anew', async ({page, open}) => {
  await open();
  await openArticle(page, PODCAST);
  await button(page, 'Play podcast').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(0);
  // Eight skips are 240 seconds, which is meant to carry the podcast past its end.
  for (let skip = 0; skip < 8; skip++) await button(page, 'Forward 30 seconds').click();
  await expect(button(page, 'Play')).toBeVisible();
  expect(await seconds(page)).toBe(0);
  await button(page, 'Play').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(0);
});

test('a stream that has moved plays all the same', async ({page, open}) => {
  await open();
  // Like phones whose players don't follow it.
  const moved = /episode-pilote/;
  // The player's own request fails, while any other request for the address learns the new place.
  // The header lets a script from another origin read that answer.
  await page.route(moved, route =>
    route.request().resourceType() === 'media'
      ? route.abort()
      : route.fulfill({
          status: 302,
          headers: {
            Location: new URL('/stream/here.wav', route.request().url()).href,
            'Access-Control-Allow-Origin': '*',
          },
        }),
  );
  await openArticle(page, PODCAST);
  await button(page, 'Play podcast').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(0);
});

test('a stream that is gone can be tried again', async ({page, open}) => {
  await open();
  await page.route(/stream/, route => route.abort());
  await openArticle(page, PODCAST);
  await button(page, 'Play podcast').click();
  // The button can be used again once the player has given up, and only then is the stream let
  // through.
  await expect(button(page, 'Play')).toBeEnabled();
  await page.unroute(/stream/);
  await button(page, 'Play').click();
  await expect.poll(() => seconds(page)).toBeGreaterThan(0);
});

test('a paused video makes room for its picture, and goes on where it was', async ({page, open}) => {
  await open();
  await openArticle(page, WITH_VIDEO);
  const picture = page.getByRole('button', {name: /^Videos:/});
  // The video lives in a frame of its own, so it has to be looked up through that frame.
  const video = page.frameLocator('iframe').locator('video');
  const at = () => video.evaluate(({currentTime}: HTMLVideoElement) => currentTime);
  await picture.click();
  await expect.poll(at).toBeGreaterThan(0);
  // Jumps and pauses on the element itself, without the frame's own buttons.
  await video.evaluate((element: HTMLVideoElement) => {
    element.currentTime = 90;
    element.pause();
  });
  // After 3 seconds of pause the video is still there, and after 6 it has made room.
  await page.clock.fastForward(3000);
  await expect(video).toBeVisible();
  await page.clock.fastForward(3000);
  await expect(video).toBeHidden();
  await picture.click();
  // Not exactly 90, since it plays on and a jump may land slightly beside its mark.
  await expect.poll(at).toBeGreaterThan(89);
});

test('a podcast ends the video that plays, and a video pauses the podcast', async ({page, open}) => {
  await open();
  await openArticle(page, PODCAST);
  // The podcast must be ready in the player before the other article opens, as its button is used
  // from there.
  await expect(button(page, 'Play')).toBeEnabled();
  await openArticle(page, WITH_VIDEO);
  const picture = page.getByRole('button', {name: /^Videos:/});
  const video = page.frameLocator('iframe').locator('video');
  await picture.click();
  await expect(video).toBeVisible();
  await button(page, 'Play').click();
  await expect(video).toBeHidden();
  await expect(button(page, 'Pause')).toBeVisible();
  await picture.click();
  // The podcast is only paused here: its player stays and offers to play again.
  await expect(button(page, 'Play')).toBeVisible();
});

test.describe('in French', () => {
  test.use({accounts: ['lea'], locale: 'fr-FR'});

  test('the radio follows a podcast, and comes back after it was closed', async ({page, open}) => {
    await open();
    await openArticle(page, PODCAST);
    await button(page, 'Écouter le podcast').click();
    await expect.poll(() => seconds(page)).toBeGreaterThan(0);
    // The same eight skips as in English, but here the live radio takes over at the end instead of
    // the podcast standing at 0.
    for (let skip = 0; skip < 8; skip++) await button(page, 'Avancer de 30 secondes').click();
    await expect(page.getByText('EN DIRECT')).toBeVisible();
    await expect(button(page, 'Pause')).toBeVisible();

    await button(page, 'Fermer').click();
    await expect(page.getByText('EN DIRECT')).toBeHidden();
    // It comes to where the finger was, and takes no second tap.
    const again = button(page, 'Écouter le direct');
    // A round clicks only if the button is still there, so a click that worked before is not made
    // twice. Both short limits leave time for another round.
    await expect(async () => {
      if (await again.isVisible()) await again.click({timeout: 1000});
      await expect(button(page, 'Pause')).toBeVisible({timeout: 1000});
    }).toPass();
  });
});
