import type {Browser, Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts, leaveOnPhone} from '../lib/accounts';
import {exportApp} from '../lib/build';
import {launchChromium, newPhone, scrollBy} from '../lib/chromium';
import {serveSite} from '../lib/site';

const FOLDER = 'dist/bench/articles';
const RUNS = 9;
const FAR = 20_000;
/** The blog's own have lower ids: the home has read some of them, which then show without an answer. */
const FIRST_ID = 100_000;

/** An article with the markup that articles have. */
function write(id: number, length: number) {
  const section = `<h2>A chapter &#8211; with a second line</h2>
    <p>Some words of <strong>author ${id}</strong>, with <a href="/serie/a-show">a show</a> &amp; more. ${'They go on. '.repeat(30)}</p>
    <ul><li>One thing</li><li>and <em>another</em></li></ul>`;
  const rendered = `<p>Here begins ${id}.</p>${section.repeat(Math.ceil(length / section.length))}`;
  return {
    id,
    title: {rendered: `Article ${id}`},
    content: {rendered},
    excerpt: {rendered: ''},
    link: '',
    acf: false,
  };
}

/**
 * How soon an article of 100 KB shows once it has arrived, beside a short one, and how smoothly it scrolls, beside the
 * simplest list of texts. The best of several runs counts, since other work on the machine can only slow them down.
 */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const service = await listen();
  const site = `http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${service.port}`;
  // In turns one that fills the screen and a long one. The last one scrolls.
  const articles = Array.from({length: 2 * RUNS}, (_, index) =>
    write(FIRST_ID + index, index % 2 === 0 ? 1000 : 100_000),
  );
  const rules = articles.map(body => ({path: `article/wp-json/wp/v2/posts/${body.id}`, body}));
  await service.fetch('http://service/__control/rules', {method: 'POST', body: JSON.stringify(rules)});
  const browser = await launchChromium();
  const kept = await keptAccounts(service.fetch, ['nora']);

  const ours = await open(browser, site, kept);
  await ours.waitForSelector('[role=tab]');
  const times: number[] = [];
  for (const {id} of articles) times.push(await show(ours, id));
  const best = (first: number) => Math.min(...times.filter((_, index) => index % 2 === first));
  const plain = await open(browser, `${site}&gallery=PlainTexts`, {});
  await plain.getByText('Paragraph 1.').waitFor();
  const frames = {ours: Number.POSITIVE_INFINITY, plain: Number.POSITIVE_INFINITY};
  for (let run = 0; run < RUNS; run++) {
    const way = run % 2 === 0 ? -FAR : FAR;
    frames.ours = Math.min(frames.ours, await scroll(ours, way));
    frames.plain = Math.min(frames.plain, await scroll(plain, way));
  }
  await browser.close();
  return [
    {name: 'Long article, answer to first screen', unit: 'ms', ours: best(1), plain: best(0)},
    {name: 'Long article, a frame of scrolling', unit: 'ms', ...frames},
  ];
}

async function open(browser: Browser, address: string, kept: Record<string, string>): Promise<Page> {
  const page = await newPhone(browser);
  await page.addInitScript(leaveOnPhone, kept);
  await page.goto(address);
  return page;
}

/** From the arrival of the article to the frame with its first words, on a processor as slow as a phone's. */
async function show(page: Page, id: number): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  const time = await page.evaluate(async refId => {
    tellvantis.push('HomeWPPostPage', {refId});
    const isShown = () => document.body.textContent.includes(`Here begins ${refId}.`);
    while (!isShown()) await new Promise(requestAnimationFrame);
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const answer = requests.findLast(({name}) => name.endsWith(`/posts/${refId}`));
    return performance.now() - (answer?.responseEnd ?? Number.NaN);
  }, id);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 1});
  await page.waitForTimeout(1500);
  return time;
}

/** The mean time between frames. */
async function scroll(page: Page, way: number): Promise<number> {
  await page.bringToFront();
  const devTools = await page.context().newCDPSession(page);
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(globalThis, {frames});
    const look = (now: number) => {
      frames.push(now);
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  const before = await place(page);
  await scrollBy(devTools, way);
  const distance = Math.abs((await place(page)) - before);
  if (distance < FAR / 2) throw new Error(`Scrolled by ${distance} only.`);
  return page.evaluate(() => {
    const {frames} = globalThis as unknown as {frames: number[]};
    return ((frames.at(-1) ?? 0) - (frames[0] ?? 0)) / (frames.length - 1);
  });
}

/** How far down the page in front is. */
const place = (page: Page) =>
  page.evaluate(() => Math.max(...Array.from(document.querySelectorAll('*'), ({scrollTop}) => scrollTop)));
