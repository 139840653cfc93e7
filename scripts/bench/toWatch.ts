import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts, keptOf} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import type {Redraws} from '../lib/redraws';
import {listOf, openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const TICKS = 15;
/** Nearly two hundred shows down. */
const FAR = 25_000;
const TICK = '[role=checkbox]';

/** A list of 400 shows and 3,000 episodes to watch: how soon a tick shows, and how smoothly it scrolls. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  // The longest shows first, so that none is finished during the run.
  const settings = JSON.stringify({
    profile: {FILTER_TAB_ORDER: 'FILTER_TAB_EPISODES'},
    episodes: {FILTER_EPISODES_ORDER: 'FILTER_EPISODES_MORE_EPISODES'},
  });
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), 'app/@TL_FILTER': settings};
  const ours = await openList(browser, `${await at(site)}/?phone=ios&service=${service.port}`, kept, TICK);
  const plain = await openList(
    browser,
    `${await at(bareSite)}/?toWatch&service=${service.port}`,
    await keptOf(ours, 'toWatch'),
    TICK,
  );

  for (const page of [ours, plain]) await readToEnd(page, TICK);
  const frames = {ours: await timeFrames(ours, TICK, FAR), plain: await timeFrames(plain, TICK, FAR)};
  const ticks = {ours: await tick(ours), plain: await tick(plain)};
  await browser.close();
  return [
    {name: 'To-watch list, touch to changed row', unit: 'ms', ...ticks},
    {name: 'To-watch list, a frame of scrolling', unit: 'ms', ...frames},
  ];
}

/** The median time from the touch to the next episode in its row, on a processor as slow as a phone's. */
async function tick(page: Page): Promise<number> {
  await (await listOf(page, TICK)).evaluate(list => {
    list.scrollTop = 0;
  });
  await page.waitForTimeout(1000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});

  const times: number[] = [];
  for (let run = 0; run < TICKS; run++) {
    const {index, x, y} = await page.evaluate(selector => {
      const boxes = [...document.querySelectorAll(selector)].map(tick => tick.getBoundingClientRect());
      const index = boxes.findIndex(box => box.y > 250);
      return {index, x: (boxes[index]?.x ?? 0) + 20, y: (boxes[index]?.y ?? 0) + 20};
    }, TICK);
    const changed = page.evaluate(waitForRow, {selector: TICK, index});
    await page.touchscreen.tap(x, y);
    const {time, rows} = await changed;
    if (rows !== 1) throw new Error(`One tick drew ${rows} rows anew.`);
    times.push(time);
    await page.waitForTimeout(2000);
  }
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 1});
  return median(times);
}

/** From the touch to the frame that shows another name on the tick, and how many rows React has drawn for it. */
function waitForRow({selector, index}: {selector: string; index: number}) {
  // The next episode takes the row. After a season's last one, the tick stays until the list has loaded again.
  const look = () => {
    const row = document.querySelectorAll(selector)[index];
    return `${row?.getAttribute('aria-label')} ${row?.getAttribute('aria-checked')}`;
  };
  const before = look();
  const {redraws} = globalThis as unknown as {redraws: Redraws};
  return new Promise<{time: number; rows: number}>((resolve, reject) => {
    setTimeout(() => reject(new Error('The tick changed nothing.')), 5000);
    const touch = (event: Event) => {
      redraws.rows = 0;
      const wait = () => {
        if (look() === before) return requestAnimationFrame(wait);
        const time = performance.now() - event.timeStamp;
        setTimeout(() => resolve({time, rows: redraws.rows}), 300);
      };
      requestAnimationFrame(wait);
    };
    document.addEventListener('touchstart', touch, {once: true, capture: true});
  });
}
