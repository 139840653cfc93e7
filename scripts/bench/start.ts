import {type Browser, chromium} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {exportBoth} from '../lib/build';
import {getChromium} from '../lib/chromium';
import {serveSite} from '../lib/site';

const RUNS = 9;

/** From opening the address to the drawn first screen, on a processor as slow as a phone's, and the code it takes. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const ours = `http://localhost:${await serveSite(site, 0)}/?phone=ios&service=${service.port}`;
  const bare = `http://localhost:${await serveSite(bareSite, 0)}`;
  const browser = await chromium.launch({executablePath: await getChromium()});

  const starts: {ours: Start; bare: Start}[] = [];
  for (let run = 0; run < RUNS; run++) {
    starts.push({ours: await open(browser, ours), bare: await open(browser, bare)});
  }
  await browser.close();

  const compare = (name: string, unit: Figure['unit'], of: keyof Start) => ({
    name,
    unit,
    ours: median(starts.map(start => start.ours[of])),
    plain: median(starts.map(start => start.bare[of])),
  });
  return [compare('First screen drawn', 'ms', 'drawn'), compare('JavaScript loaded', 'KB', 'code')];
}

interface Start {
  drawn: number;
  code: number;
}

async function open(browser: Browser, address: string): Promise<Start> {
  const page = await browser.newPage({viewport: {width: 390, height: 844}});
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  await page.goto(address, {waitUntil: 'networkidle'});
  const start = await page.evaluate(async () => {
    // The browser names ever larger pieces as they are drawn; the last is the screen itself.
    const drawn = await new Promise<number>(resolve => {
      new PerformanceObserver(list => resolve(list.getEntries().at(-1)?.startTime ?? 0)).observe({
        type: 'largest-contentful-paint',
        buffered: true,
      });
    });
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(file => new URL(file.name).pathname.endsWith('.js'));
    return {drawn, code: scripts.reduce((sum, file) => sum + file.decodedBodySize, 0) / 1000};
  });
  await page.close();
  return start;
}

function median(values: number[]): number {
  return values.sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;
}
