/*
 * Compares a frame of scrolling on the app's home with one on a bare page that shows the home from
 * the same stored data. The app has to come first, because the bare page is opened with what the
 * app has kept of its home. Both are timed over the same way.
 */
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts, keptOf} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const ARTICLE = '[data-testid=HomeView] [role=link]';
const PLAIN_ARTICLE = '[role=link]';

/** How smoothly the home scrolls from its end to its top. `start.ts` tells how soon it opens. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const serve = async (folder: string) =>
    `http://localhost:${await serveSite(folder, 0)}/?phone=ios&service=${service.port}`;
  const browser = await launchChromium();

  const ours = await openList(
    browser,
    await serve(site),
    await keptAccounts(service.fetch, ['ada']),
    ARTICLE,
  );
  const far = await readToEnd(ours, ARTICLE);
  // Taken only after the app was read to its end, so the bare page starts from what was kept by
  // then.
  const plain = await openList(
    browser,
    `${await serve(bareSite)}&home`,
    await keptOf(ours, 'home'),
    PLAIN_ARTICLE,
  );
  const plainFar = await readToEnd(plain, PLAIN_ARTICLE);
  // The shorter list sets the way, so neither runs out while it is timed.
  const way = Math.min(far, plainFar);
  const frames = {
    ours: await timeFrames(ours, ARTICLE, way),
    plain: await timeFrames(plain, PLAIN_ARTICLE, way),
  };
  await browser.close();
  return [{name: 'Home, a frame of scrolling', unit: 'ms', ...frames}];
}
