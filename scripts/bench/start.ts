import type {Browser, BrowserContext} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts, leaveOnPhone} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {serveSite} from '../lib/site';

const RUNS = 9;
const phone = {viewport: {width: 390, height: 844}};

/** From opening the address to the first screen, on a processor as slow as a phone's, and the code it takes. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const ours = `http://localhost:${await serveSite(site, 0)}/?phone=ios&service=${service.port}`;
  const bare = `http://localhost:${await serveSite(bareSite, 0)}`;
  const browser = await launchChromium();
  const nobody = await browser.newContext(phone);
  const member = await returningMember(browser, ours, service);

  const starts: {ours: Start; bare: Start; toWatch: Start}[] = [];
  for (let run = 0; run < RUNS; run++) {
    starts.push({
      ours: await open(nobody, ours, '[role=tab]'),
      bare: await open(nobody, bare, '[dir=auto]'),
      toWatch: await open(member, ours, ROW),
    });
  }
  await browser.close();

  const compare = (name: string, unit: Figure['unit'], which: 'ours' | 'toWatch', of: keyof Start) => ({
    name,
    unit,
    ours: median(starts.map(start => start[which][of])),
    plain: median(starts.map(start => start.bare[of])),
  });
  return [
    compare('First screen, signed out', 'ms', 'ours', 'usable'),
    compare('To-watch list, out of the storage', 'ms', 'toWatch', 'usable'),
    compare('JavaScript loaded', 'KB', 'ours', 'code'),
  ];
}

/** An episode that can be ticked. */
const ROW = '[data-testid=EpisodesListView] [role=checkbox]';

/** A member who follows 400 shows and starts with the to-watch tab. From now on, the service doesn't answer. */
async function returningMember(
  browser: Browser,
  address: string,
  service: {port: number; fetch: typeof fetch},
) {
  const context = await browser.newContext(phone);
  const settings = JSON.stringify({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_EPISODES'}});
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), 'app/@TL_FILTER': settings};
  const page = await context.newPage();
  await page.addInitScript(leaveOnPhone, kept);
  await page.goto(address);
  await page.waitForSelector(ROW);
  await page.waitForFunction(() => localStorage.getItem('app/@TL_STORAGE_EPISODES_TO_SEE'));
  await page.close();
  // Holding the requests back in the browser would also turn off its cache, which the bare app has.
  const rules = JSON.stringify([{path: '*', delay: 1e9}]);
  await service.fetch('http://service/__control/rules', {method: 'POST', body: rules});
  return context;
}

interface Start {
  /** Milliseconds until it is on the screen and a touch is answered. */
  usable: number;
  code: number;
}

async function open(context: BrowserContext, address: string, sight: string): Promise<Start> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  await page.goto(address, {waitUntil: 'commit'});
  const start = await page.evaluate(async sight => {
    while (!document.querySelector(sight)) await new Promise(requestAnimationFrame);
    // The frame is on the screen by then. The app may go on working, in steps that leave room for a touch.
    await new Promise(resolve => setTimeout(resolve));
    const usable = performance.now();
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(file => new URL(file.name).pathname.endsWith('.js'));
    return {usable, code: scripts.reduce((sum, file) => sum + file.decodedBodySize, 0) / 1000};
  }, sight);
  await page.close();
  return start;
}
