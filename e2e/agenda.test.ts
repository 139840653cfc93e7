/*
 * Drives the agenda in a browser, where a calendar and a list of releases have to agree on the
 * day. Most checks touch or scroll one of the two and then read the day at the top of the list
 * from what is drawn there. Since the list glides and requests take time, such reads are mostly
 * polled. Other tests replace the service's answers or move the clock to see what the agenda keeps
 * and where it begins.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {scroll} from './touches';

test.use({accounts: ['ada']});

const day = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const releases = (page: Page) => page.getByTestId('AgendaList').getByRole('button');
const fold = (page: Page) => page.getByRole('button', {name: 'Calendar’s display'}).click();

/** The day of the first release that can be seen in the list: "Thu 26". */
const topDay = (page: Page) =>
  page.getByTestId('AgendaList').evaluate(list => {
    const {x, y} = list.getBoundingClientRect();
    // Probes twelve points, 0 to 110 pixels below the list's upper edge, because the first ones
    // may hit a gap or a heading without a label.
    const places = Array.from({length: 12}, (_, index) => document.elementFromPoint(x + 200, y + 10 * index));
    const row = places.map(element => element?.closest('[aria-label]')).find(Boolean);
    // The label begins with the day, up to its first comma. Without a labelled element the result
    // is undefined, which a poll simply tries again.
    return row?.getAttribute('aria-label')?.split(',')[0];
  });

/** Opens the tab, whose code comes after the first screen's. */
async function openAgenda(page: Page) {
  await page.getByTestId('AgendaPage_tab').click();
  await expect(releases(page).first()).toBeVisible();
}

/** Draws the next month up. */
async function turnCalendar(page: Page) {
  await page.mouse.move(190, 350);
  await page.mouse.down();
  // Goes in ten steps, so that the page sees a drag of 200 pixels and not one jump.
  await page.mouse.move(190, 150, {steps: 10});
  await page.mouse.up();
}

test('a touch on a day leads the list there; month and week follow the list on and back', {
  tag: '@road',
}, async ({page, open}) => {
  await open();
  await openAgenda(page);
  await day(page, 'Thursday, March 26, 2026').click();
  await expect.poll(() => topDay(page)).toBe('Thu 26');

  // Here, weeks begin on Sunday.
  await fold(page);
  // The folded calendar shows one week. March 26 lies in that of March 22 to 28, so both ends must
  // be visible and the days just outside hidden.
  for (const name of ['Sunday, March 22, 2026', 'Saturday, March 28, 2026'])
    await expect(day(page, name)).toBeVisible();
  for (const name of ['Saturday, March 21, 2026', 'Sunday, March 29, 2026'])
    await expect(day(page, name)).toBeHidden();

  await scroll(page, 2500);
  await expect(page.getByText('April 2026').first()).toBeVisible();
  await expect(day(page, 'Thursday, April 2, 2026')).toBeVisible();
  // Much farther than the way down, so that the list ends at its very beginning, whose first day
  // is the 12th.
  await scroll(page, -20_000);
  await expect.poll(() => topDay(page)).toBe('Thu 12');
  await expect(page.getByText('March 2026')).toBeVisible();
  await expect(day(page, 'Thursday, March 12, 2026')).toBeVisible();
});

test.describe('at the end of the year', () => {
  test.use({now: '2026-12-28T18:00:00Z'});

  test('the calendar turns to January, and list and calendar go there and back', async ({page, open}) => {
    await open();
    await openAgenda(page);
    await turnCalendar(page);
    await expect(page.getByText('January 2027').first()).toBeVisible();
    // Read at once and without a poll: turning the calendar must leave the list where it was.
    expect(await topDay(page)).toBe('Mon 28');
    await day(page, 'Friday, January 1, 2027').click();
    await expect.poll(() => topDay(page)).toBe('Fri 1');
    // The list may still be gliding to the day, which ends what a finger does.
    await expect(async () => {
      await scroll(page, -200);
      // The short timeout lets a failed attempt end soon, and the next one scrolls by another 200.
      await expect(day(page, 'Thursday, December 31, 2026')).toBeVisible({timeout: 1000});
    }).toPass();
  });
});

test.describe('on a tablet', () => {
  test.use({viewport: {width: 1024, height: 768}});

  test('list and calendar stay where they are when it is turned', async ({page, open}) => {
    await open();
    await openAgenda(page);
    await day(page, 'Thursday, March 26, 2026').click();
    await expect.poll(() => topDay(page)).toBe('Thu 26');
    // While the day has no box the width is undefined, and the poll goes on.
    const width = async () => (await day(page, 'Thursday, March 26, 2026').boundingBox())?.width;
    expect(await width()).toBe(66);
    await page.setViewportSize({width: 768, height: 1024});
    // The changed width shows that the calendar was laid out again. Only after that does it mean
    // something that the list is still at the 26th.
    await expect.poll(width).toBe(69);
    await expect.poll(() => topDay(page)).toBe('Thu 26');
  });
});

test('the agenda can list movies alone', async ({page, open, asked}) => {
  await open();
  await openAgenda(page);
  await page.getByLabel('Filter calendar').click();
  await page.getByRole('radio', {name: 'Movies', exact: true}).click();
  await page.getByTestId('AgendaFiltersView').getByRole('button').first().click();
  // The opening of the agenda has asked for the timeline too, so the latest request is the one
  // that counts.
  const last = async () => (await asked()).findLast(({path}) => path === 'planning/timeline');
  // The page closes before the choice is carried out.
  await expect.poll(async () => (await last())?.query.type).toBe('film');
  // Episodes have a code.
  await expect(releases(page).filter({hasText: /S\d+E\d+/})).toHaveCount(0);
  // An empty list would pass the check for episodes as well.
  await expect(releases(page).first()).toBeVisible();
});

test('a release that moved while the app was closed is at its new day once the service has said so', async ({
  page,
  open,
  setRules,
}) => {
  const announce = (date: string, delay?: number) => {
    const payload = {
      id: 1,
      code: 'S01E01',
      title: 'Pilot',
      show_id: 1,
      show_title: 'Low Tide',
      special: 0,
      seen: false,
    };
    const days = [{date, events: [{type: 'episode_release', payload}]}];
    const path = 'planning/timeline';
    // The first rule gives the release once, and the second answers later requests with no days,
    // so that the release isn't listed again.
    return setRules([
      {path, body: {days}, delay, times: 1},
      {path, body: {days: []}},
    ]);
  };
  await announce('2026-03-13');
  await open();
  await openAgenda(page);
  await expect(page.getByText('To be continued…')).toBeVisible();
  const kept = () => page.evaluate(() => localStorage.getItem('app/@TL_STORAGE_AGENDA'));
  // The app must have stored the release before it is opened again, or there would be no old day
  // to begin with.
  await expect.poll(kept).toContain('Pilot');

  // The delay of three seconds leaves time to see the stored day before the new one arrives.
  await announce('2026-03-20', 3000);
  await open();
  await openAgenda(page);
  // The order matters: first the stored day, then the service's. The check also needs a single
  // button, so the release may not stand at both days.
  for (const name of ['Fri 13', 'Fri 20'])
    await expect(releases(page)).toHaveAccessibleName(new RegExp(name));
});

test('when the app or the tab is opened on another day, the agenda begins with that day', async ({
  page,
  open,
}) => {
  await open();
  await openAgenda(page);
  await day(page, 'Thursday, March 26, 2026').click();
  await expect.poll(() => topDay(page)).toBe('Thu 26');
  // The day passes while the app is left, so that the return itself has to move the list from the
  // 26th to the new day.
  await page.evaluate(() => tellvantis.leave());
  await page.clock.fastForward('24:00:00');
  await page.evaluate(() => tellvantis.comeBack());
  await expect.poll(() => topDay(page)).toBe('Fri 13');

  // This time the app stays open and another tab is in front while the day passes.
  await page.getByTestId('HomePage_tab').click();
  await page.clock.fastForward('24:00:00');
  await openAgenda(page);
  await expect.poll(() => topDay(page)).toBe('Sat 14');
});
