import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportApp} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const FOLDER = 'dist/bench/collections';
const RUNS = 5;
const SHOW = '[data-testid^=show_item_]';
const ada = 101;

/** How smoothly 400 shows in their sections scroll to the top, beside the simplest grid of posters. */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const service = await listen();
  const site = `http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${service.port}`;
  const browser = await launchChromium();

  const kept = await keptAccounts(service.fetch, ['ada']);
  const ours = await openList(browser, site, kept, '[data-testid=HomePage_tab]');
  await ours.evaluate(
    userId => tellvantis.push('MemberWrapperPage', {userId, mediaType: 'all', type: 'shows'}),
    ada,
  );
  await ours.waitForSelector(SHOW);
  const far = await readToEnd(ours, SHOW);
  const plain = await openList(browser, `${site}&gallery=PlainPosters`, {}, 'img');

  const seen = {ours: [] as Seen[], plain: [] as Seen[]};
  for (let run = 0; run <= RUNS; run++) {
    seen.ours.push(await scrollUp(ours, SHOW, far));
    seen.plain.push(await scrollUp(plain, 'img', far));
  }
  await browser.close();
  // The first time, the pictures were still drawn. Other work on the machine can only slow a run down.
  const best = (runs: Seen[], of: (seen: Seen) => number) => Math.min(...runs.slice(1).map(of));
  const compare = (name: string, unit: Figure['unit'], of: (seen: Seen) => number) => ({
    name: `400 shows in sections, ${name}`,
    unit,
    ours: best(seen.ours, of),
    plain: best(seen.plain, of),
  });
  return [compare('a frame', 'ms', ({frame}) => frame), compare('a cell missing', '%', ({blanks}) => blanks)];
}

interface Seen {
  /** The mean time from one to the next. */
  frame: number;
  /** Frames with an empty place where a poster belongs, in percent. */
  blanks: number;
}

async function scrollUp(page: Page, row: string, far: number): Promise<Seen> {
  await page.evaluate(watchCells);
  const frame = await timeFrames(page, row, far);
  const {frames, blanks} = await page.evaluate(() => (globalThis as unknown as {cells: Cells}).cells);
  return {frame, blanks: (100 * blanks) / frames};
}

interface Cells {
  frames: number;
  blanks: number;
}

/** Looks near both ends of the list while it scrolls. */
function watchCells() {
  const cells: Cells = {frames: 0, blanks: 0};
  const isWatched = 'cells' in globalThis;
  Object.assign(globalThis, {cells});
  if (isWatched) return;
  // In the first column, which no row leaves empty. A heading with its gaps is less high than the points are apart.
  const hasCell = (y: number) =>
    [0, 30, 60].some(up => document.elementFromPoint(70, y - up)?.closest('img, [role=button], h1, h2'));
  const look = () => {
    const {cells} = globalThis as unknown as {cells: Cells};
    cells.frames++;
    if (!hasCell(200) || !hasCell(700)) cells.blanks++;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
