import {defineConfig} from '@playwright/test';
import type {Settings} from './e2e/test';
import {findChromium} from './scripts/lib/chromium';

/** The app at phone size. `npm test` serves the exported build; alone, the tests use what `npm start` serves. */
export default defineConfig<Settings>({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine may need half a minute to start the app. Who waits for less sees faults that aren't there.
  timeout: 120_000,
  expect: {timeout: 30_000},
  use: {
    baseURL: process.env.APP_URL ?? 'http://localhost:8081',
    viewport: {width: 390, height: 844},
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    launchOptions: {executablePath: findChromium()},
    // Each step is recorded at the second look alone: `npx playwright test --last-failed --trace on`.
    trace: 'on-first-retry',
  },
  projects: [
    {name: 'neat'},
    // The main roads once more, with answers as untidy as the real service's.
    {name: 'loose', grep: /@road/, use: {loose: true}},
  ],
});
