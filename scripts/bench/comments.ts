/*
 * Times frames while a thread of one comment and its 500 answers scrolls in the exported app,
 * beside a gallery page of the same build. The made-up thread is handed to the service as rules
 * before the app opens, since the app asks for it as soon as the comment page is pushed. Typing is
 * checked first, and a failure there throws, so no figures come out. Then both lists are read to
 * their end, and the shorter distance is what every timed run covers on either page.
 */
import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportApp} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import type {Redraws} from '../lib/redraws';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const FOLDER = 'dist/bench/comments';
const RUNS = 3;
const COMMENT = '[aria-label=reader]';
const PLAIN_COMMENT = 'img';

/** As the plain list has them. */
function write(id: number) {
  // Comment 1 answers nothing and all others answer it. `JSON.stringify` leaves out the undefined
  // key, so the first is sent without `in_reply_to`.
  const of = {type: 'show', ref_id: 1, inner_id: id, in_reply_to: id === 1 ? undefined : 1};
  // One to six sentences, by id: 6 gives one and 11 gives six.
  const text = 'Some words on this. '.repeat(1 + (id % 6));
  const author = {user_id: 101 + (id % 30), login: 'reader'};
  return {...of, ...author, id, text, date: '2026-03-09 20:00:00', replies: 0};
}

/** How smoothly a comment with 500 answers scrolls, and that typing another one draws none of them again. */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const service = await listen();
  const comments = Array.from({length: 501}, (_, index) => write(index + 1));
  const rules = [
    {path: 'comments/comment', body: {comment: comments[0]}},
    {path: 'comments/replies', body: {comments: comments.slice(1)}},
  ];
  await service.fetch('http://service/__control/rules', {method: 'POST', body: JSON.stringify(rules)});
  const site = `http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${service.port}`;
  const browser = await launchChromium();

  const kept = await keptAccounts(service.fetch, ['nora']);
  const ours = await openList(browser, site, kept, '[data-testid=HomePage_tab]');
  await ours.evaluate(() => tellvantis.push('CommentItemPage', {id: 1}));
  await ours.waitForSelector(COMMENT);
  const plain = await openList(browser, `${site}&gallery=PlainComments`, {}, PLAIN_COMMENT);

  await checkTyping(ours);
  const far = Math.min(await readToEnd(ours, COMMENT), await readToEnd(plain, PLAIN_COMMENT));
  // Infinity loses to any measured time, so the first run always counts.
  const frames = {ours: Number.POSITIVE_INFINITY, plain: Number.POSITIVE_INFINITY};
  // Other work on the machine can only slow them down.
  for (let run = 0; run < RUNS; run++) {
    frames.ours = Math.min(frames.ours, await timeFrames(ours, COMMENT, far));
    frames.plain = Math.min(frames.plain, await timeFrames(plain, PLAIN_COMMENT, far));
  }
  await browser.close();
  return [{name: '500 comments, a frame of scrolling', unit: 'ms', ...frames}];
}

async function checkTyping(page: Page) {
  const field = page.getByRole('textbox');
  await field.focus();
  // What focusing sets off gets a second to finish before the counts start at zero.
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    const {redraws} = globalThis as unknown as {redraws: Redraws};
    Object.assign(redraws, {times: 0, others: 0, expected: '[data-testid=CommentField]'});
  });
  await field.pressSequentially('Some words of my own');
  const {times, others} = await page.evaluate(() => (globalThis as unknown as {redraws: Redraws}).redraws);
  // No draws at all fails too: if nothing was counted, zero `others` would prove nothing.
  if (times === 0 || others > 0) throw new Error(`Typing drew ${others} parts outside of the field.`);
}
