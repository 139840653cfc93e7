import {test as base} from '@playwright/test';
import type {RouteName, Routes} from '#/app/services/routes';
import {keptAccounts, leaveOnPhone} from '#/scripts/lib/accounts';
import type {Asked, Rule} from '#/service/control';
import {listen} from '#/service/listen';

export {expect} from '@playwright/test';

export interface Settings {
  /** Which phone the browser plays. */
  platform: 'ios' | 'android';
  /** What the service knows at first. */
  seed: string;
  /** The members, by login, who have an account on this phone. The first is signed in. */
  accounts: string[];
  /** The time for the service and the app alike. It runs on from there. */
  now: string;
  /** The service answers as untidily as the real one may. */
  loose: boolean;
}

/**
 * What the address may say besides: `app/platform/fakePhone.ts` tells it all, and `gallery` opens a page of the UI kit.
 */
type Start = Partial<Record<'link' | 'push' | 'apps' | 'gallery', string>>;

interface Tools {
  /** Starts the app. */
  open(start?: Start): Promise<void>;
  /** Opens a screen by its route's name, once the app is there. */
  show<R extends RouteName>(route: R, params?: Routes[R]): Promise<void>;
  /** Makes paths of the service slow, failing or answering something else. */
  setRules(rules: Rule[]): Promise<void>;
  /** Lets time pass until a moment, for the service and the app alike. */
  waitUntil(now: string): Promise<void>;
  /** What the service was asked since the test began. */
  asked(): Promise<Asked[]>;
}

type Control = (method: string, path: string, body?: unknown) => Promise<Response>;

/** A member's phone, with a service of its own. */
export const test = base.extend<
  Settings & Tools,
  {service: {port: number; fetch: typeof fetch; control: Control}}
>({
  platform: ['ios', {option: true}],
  seed: ['default', {option: true}],
  accounts: [[], {option: true}],
  now: ['2026-03-12T18:00:00Z', {option: true}],
  loose: [false, {option: true}],

  service: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what is needed from this pattern
    async ({}, use) => {
      const {port, fetch, close} = await listen();
      await use({
        port,
        fetch,
        control: (method, path, body) =>
          fetch(`http://service/__control/${path}`, {method, body: JSON.stringify(body)}),
      });
      close();
    },
    {scope: 'worker'},
  ],

  open: async ({page, service, platform, seed, accounts, now, loose}, use) => {
    await service.control('POST', 'reset', {seed, now, loose});
    await page.clock.install({time: now});
    await page.addInitScript(leaveOnPhone, await keptAccounts(service.fetch, accounts));
    await use(async start => {
      await page.goto(`/?${new URLSearchParams({phone: platform, service: `${service.port}`, ...start})}`);
    });
  },
  show: async ({page}, use) => {
    await use(async (route, params) => {
      await page.waitForFunction(() => typeof globalThis.tellvantis?.push === 'function');
      await page.evaluate(([name, given]) => tellvantis.push(name, given as object), [
        route,
        params,
      ] as const);
    });
  },
  setRules: async ({service}, use) => {
    await use(async rules => void (await service.control('POST', 'rules', rules)));
  },
  waitUntil: async ({page, service}, use) => {
    await use(async now => {
      await service.control('POST', 'clock', {now});
      await page.clock.fastForward(Date.parse(now) - (await page.evaluate(() => Date.now())));
    });
  },
  asked: async ({service}, use) => {
    await use(async () => (await service.control('GET', 'requests')).json());
  },
});
