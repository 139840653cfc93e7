import type {AddressInfo} from 'node:net';
import {serve} from '@hono/node-server';
import type {Browser, CDPSession} from '@playwright/test';
import {Hono} from 'hono';
import {createService} from '#/service';
import type {Figure} from '../bench';
import {exportApp} from '../lib/build';
import {launchChromium, newPhone, scrollBy} from '../lib/chromium';
import {countRedraws, type Redraws} from '../lib/redraws';
import {serveSite} from '../lib/site';

const RUNS = 3;
/** How often the page is moved up and down. */
const TIMES = 5;
const FOLDER = 'dist/bench/lists';

/**
 * Scrolls down a third of 2,000 posters, and moves a detail page up and down. Each is compared with the simplest list
 * and page that the same packages can render, from the gallery of the UI kit.
 */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const browser = await launchChromium();
  const pictures = await servePictures(await photographs());
  const site = `http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${pictures}&gallery=`;
  const compare = async (ours: string, plain: string, move: Move) => {
    const seen = {ours: [] as Seen[], plain: [] as Seen[]};
    for (let run = 0; run < RUNS; run++) {
      seen.ours.push(await watch(browser, site + ours, move));
      seen.plain.push(await watch(browser, site + plain, move));
    }
    return {ours: calmest(seen.ours), plain: calmest(seen.plain)};
  };

  const grid = await compare('Posters', 'PlainPosters', scrollDown);
  const page = await compare('Parallax', 'PlainPage', moveUpAndDown);
  const {redraws, scrolls} = page.ours;
  // Each time the bar appears, measures its title, and disappears. On a busy machine, something may still load. The rest
  // follows the finger.
  if (redraws.times > 5 * TIMES) {
    throw new Error(`React drew the page ${redraws.times} times for ${scrolls} scroll events.`);
  }

  await browser.close();
  const blanks = ({blanks, frames}: Seen) => (100 * blanks) / frames.length;
  return [
    ...figuresOf('2,000 posters', grid),
    {name: '2,000 posters, a cell missing', unit: '%', ours: blanks(grid.ours), plain: blanks(grid.plain)},
    ...figuresOf('Collapsing header', page),
  ];
}

/** Few, and drawn before, so that the service's work doesn't disturb the page's. */
async function photographs(): Promise<ArrayBuffer[]> {
  const service = createService();
  const ids = Array.from({length: 40}, (_, at) => at + 1);
  const answers = await Promise.all(
    ids.map(id => service.fetch(`http://localhost/pictures/shows?id=${id}&width=327&height=490`)),
  );
  return Promise.all(answers.filter(({ok}) => ok).map(answer => answer.arrayBuffer()));
}

function servePictures(photographs: ArrayBuffer[]): Promise<number> {
  const app = new Hono().get('/pictures/:kind', ({req, body}) => {
    const photograph = photographs[Number(req.query('id')) % photographs.length] as ArrayBuffer;
    // Pictures of a 404 are shown too. Those of other answers Playwright has copied at the end, in one long frame.
    return body(photograph, 404, {'Content-Type': 'image/jpeg'});
  });
  return new Promise(resolve => {
    serve({fetch: app.fetch, port: 0}, address => resolve((address as AddressInfo).port));
  });
}

type Move = (devTools: CDPSession) => Promise<void>;

const scrollDown: Move = devTools => scrollBy(devTools, -40_000);

const moveUpAndDown: Move = async devTools => {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', {type, touchPoints: y === undefined ? [] : [{x: 195, y}]});
  for (let time = 0; time < TIMES; time++) {
    await touch('touchStart', 700);
    for (let y = 700; y >= 300; y -= 10) await touch('touchMove', y);
    for (let y = 300; y <= 700; y += 10) await touch('touchMove', y);
    await touch('touchEnd');
  }
};

/** What a page saw while it moved. */
interface Seen {
  /** Milliseconds from one frame to the next. */
  frames: number[];
  /** Frames with an empty place where a cell belongs. */
  blanks: number;
  scrolls: number;
  redraws: Redraws;
}

async function watch(browser: Browser, address: string, move: Move): Promise<Seen> {
  const page = await newPhone(browser);
  await page.addInitScript(countRedraws);
  await page.goto(address, {waitUntil: 'networkidle'});
  await page.evaluate(watchFrames);
  await move(await page.context().newCDPSession(page));
  const seen = await page.evaluate(() => (globalThis as unknown as {seen: Seen}).seen);
  await page.close();
  return seen;
}

function watchFrames() {
  const {redraws} = globalThis as unknown as {redraws: Redraws};
  redraws.times = 0;
  const seen: Seen = {frames: [], blanks: 0, scrolls: 0, redraws};
  Object.assign(globalThis, {seen});
  document.addEventListener('scroll', () => seen.scrolls++, true);
  const hasCell = (y: number) => document.elementFromPoint(195, y)?.closest('img, [role=button]');
  let before = performance.now();
  const look = (now: number) => {
    seen.frames.push(now - before);
    before = now;
    // Near both ends of the window. The points are further apart than the gap between rows.
    if ([120, 820].some(y => !hasCell(y) && !hasCell(y - 24))) seen.blanks++;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** Other work on the machine can only slow a run down. */
const calmest = (runs: Seen[]): Seen =>
  runs.reduce((best, run) => (longFrames(run) < longFrames(best) ? run : best));
/** In percent. */
const longFrames = ({frames}: Seen) => (100 * frames.filter(frame => frame > 32).length) / frames.length;

function figuresOf(name: string, seen: {ours: Seen; plain: Seen}): Figure[] {
  const compare = (what: string, unit: Figure['unit'], of: (seen: Seen) => number) => ({
    name: `${name}, ${what}`,
    unit,
    ours: of(seen.ours),
    plain: of(seen.plain),
  });
  const at =
    (share: number) =>
    ({frames}: Seen) =>
      frames.toSorted((one, other) => one - other)[Math.floor(frames.length * share)] ?? 0;
  return [
    compare('median frame', 'ms', at(0.5)),
    compare('95th percentile', 'ms', at(0.95)),
    compare('over 32 ms', '%', longFrames),
  ];
}
