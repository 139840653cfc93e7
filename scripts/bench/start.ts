import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {type BrowserContext, chromium} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts, keptOf, leaveOnPhone} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {getChromium} from '../lib/chromium';
import {serveSite} from '../lib/site';

const RUNS = 15;
/** Until the browser has kept the compiled code, which phones get with the app, and the pictures. */
const FIRST_RUNS = 4;

/**
 * How much the app works until its first screen can be used, beside the plainest app that shows the same:
 * `bare/toWatch.tsx` and `bare/home.tsx` draw the same rows with the same pictures, out of the same entry of the
 * storage and by the same packages, and do nothing else. So the ratio is what all our other screens, languages,
 * settings and services cost at the start, which should be next to nothing.
 *
 * It is processor time, which hardly depends on what else the machine does, and the apps take turns.
 */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  // Each port has a storage of its own.
  const serve = async (folder: string) =>
    `http://localhost:${await serveSite(folder, 0)}/?phone=ios&service=${service.port}`;
  const toWatch = {address: await serve(site), sight: '[data-testid=EpisodesListView] [role=checkbox]'};
  const plainList = {address: `${await serve(bareSite)}&toWatch&glides`, sight: '[role=checkbox]'};
  const home = {address: await serve(site), sight: '[data-testid=HomeView] [role=link]'};
  const plainHome = {address: `${await serve(bareSite)}&home`, sight: '[role=link]'};

  // Only with a folder does the browser keep compiled code.
  const folder = mkdtempSync(join(tmpdir(), 'tellvantis-'));
  const phone = {viewport: {width: 390, height: 844}, executablePath: await getChromium()};
  const context = await chromium.launchPersistentContext(folder, phone);
  // Functions compiled by tsx call this helper, which a page lacks.
  await context.addInitScript('globalThis.__name = value => value; performance.mark("begun")');

  // A member who follows 400 shows. One phone opens the home, another the to-watch tab.
  const account = await keptAccounts(service.fetch, ['ada']);
  await visit(context, plainHome.address, await visit(context, home.address, account, 'home'));
  const settings = JSON.stringify({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_EPISODES'}});
  const kept = {...account, 'app/@TL_FILTER': settings};
  await visit(context, plainList.address, await visit(context, toWatch.address, kept, 'toWatch'));

  const starts: Record<'toWatch' | 'plainList' | 'home' | 'plainHome', Start>[] = [];
  for (let run = 0; run < FIRST_RUNS + RUNS; run++) {
    // From now on, the service doesn't answer, so that nobody draws anything again.
    if (run === FIRST_RUNS) {
      const body = JSON.stringify([{path: '*', delay: 1e9}]);
      await service.fetch('http://service/__control/rules', {method: 'POST', body});
    }
    starts.push({
      toWatch: await open(context, toWatch),
      plainList: await open(context, plainList),
      home: await open(context, home),
      plainHome: await open(context, plainHome),
    });
  }
  await context.close();
  rmSync(folder, {recursive: true});

  const of = (app: keyof (typeof starts)[0], what: keyof Start) =>
    median(starts.slice(FIRST_RUNS).map(start => start[app][what]));
  return [
    {
      name: 'To-watch list opened',
      unit: 'ms',
      ours: of('toWatch', 'work'),
      plain: of('plainList', 'work'),
    },
    {name: 'Home opened', unit: 'ms', ours: of('home', 'work'), plain: of('plainHome', 'work')},
    {name: 'JavaScript loaded', unit: 'KB', ours: of('toWatch', 'code'), plain: of('plainList', 'code')},
  ];
}

/** Opens an app for the first time, with this in its storage. Gives what it has kept of a screen then. */
async function visit(
  context: BrowserContext,
  address: string,
  kept: Record<string, string>,
  screen?: 'toWatch' | 'home',
) {
  const page = await context.newPage();
  await page.addInitScript(leaveOnPhone, kept);
  await page.goto(address);
  if (screen === 'home') await page.waitForTimeout(5000); // until the last block has come
  const found = screen ? await keptOf(page, screen) : {};
  await page.close();
  return found;
}

interface Start {
  /** Milliseconds of processor time until it is on the screen and a touch is answered. */
  work: number;
  code: number;
}

async function open(context: BrowserContext, app: {address: string; sight: string}): Promise<Start> {
  const page = await context.newPage();
  const browser = context.browser();
  await browser?.startTracing(page, {categories: ['blink.user_timing']});
  await page.goto(app.address, {waitUntil: 'commit'});
  const code = await page.evaluate(async sight => {
    // Looking at each frame would make the browser draw them.
    await new Promise<void>(resolve => {
      const look = () => void (document.querySelector(sight) && resolve());
      new MutationObserver(look).observe(document, {childList: true, subtree: true});
      look();
    });
    await new Promise(requestAnimationFrame);
    // The frame is on the screen by then. The app may go on working, in steps that leave room for a touch.
    await new Promise(resolve => setTimeout(resolve));
    performance.mark('usable');
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(file => new URL(file.name).pathname.endsWith('.js'));
    return scripts.reduce((sum, file) => sum + file.decodedBodySize, 0) / 1000;
  }, app.sight);
  const trace: {traceEvents: Mark[]} = JSON.parse(`${await browser?.stopTracing()}`);
  await page.close();
  const usable = trace.traceEvents.find(({name}) => name === 'usable');
  const begun = trace.traceEvents.findLast(({name, pid}) => name === 'begun' && pid === usable?.pid);
  if (!usable || !begun) throw new Error('The browser has not told how long it worked.');
  return {work: (usable.tts - begun.tts) / 1000, code};
}

/** In what Chromium traces: microseconds that the page's thread has worked until then. */
interface Mark {
  name: string;
  pid: number;
  tts: number;
}
