import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {exportApp} from './lib/build';
import {getChromium} from './lib/chromium';
import {bin, type Ended, runNode} from './lib/processes';
import {type Report, readBrowserReport, readJestReport} from './lib/reports';
import {serveSite} from './lib/site';

const results = 'test-results';
const site = 'dist/site';

interface Result extends Ended {
  /** Of a runner that counts its own tests. Any other step counts as one. */
  report?: Report;
}

const total: Report = {passed: 0, failures: [], unsteady: []};

async function step(name: string, work: Promise<Result>): Promise<void> {
  const began = Date.now();
  const {status, output, report} = await work.catch(
    (error: Error): Result => ({status: 1, output: error.message}),
  );
  const isFine = status === 0;
  const {passed = isFine ? 1 : 0, failures = [], unsteady = []} = report ?? {};
  // Without a failed test, the runner itself has failed.
  const told = isFine || failures.length > 0 ? failures : [{name, text: output.trim()}];
  total.passed += passed;
  total.failures.push(...told);
  total.unsteady.push(...unsteady);
  const seconds = Math.round((Date.now() - began) / 1000);
  for (const failure of told) process.stdout.write(`\n✗ ${failure.name}\n${failure.text}\n`);
  process.stdout.write(`${isFine ? '✓' : '✗'} ${name}, ${seconds} s\n`);
}

async function underJest(): Promise<Result> {
  const file = `${results}/jest.json`;
  const ended = await runNode([bin.jest, '--ci', '--silent', '--json', '--outputFile', file]);
  return {...ended, report: readJestReport(file)};
}

/**
 * The linter, what the React Compiler would skip in silence, what would end the app on the UI thread, and what only
 * tests use.
 */
async function lint(): Promise<Result> {
  const ended = await Promise.all([
    runNode([bin.biome, 'ci', '--colors=off']),
    runNode(['scripts/run.mjs', 'compiler']),
    runNode(['scripts/run.mjs', 'worklets']),
    runNode(['scripts/run.mjs', 'exports']),
  ]);
  return {
    status: Math.max(...ended.map(({status}) => status)),
    output: ended.map(({output}) => output).join('\n'),
  };
}

/** In a temporary folder, since `ios/` and `android/` aren't committed. */
async function nativeProjects(): Promise<Result> {
  const copy = mkdtempSync(join(tmpdir(), 'tellvantis-'));
  for (const path of readdirSync('.')) {
    if (!['package.json', 'ios', 'android'].includes(path)) symlinkSync(resolve(path), join(copy, path));
  }
  // Expo may write into this one.
  copyFileSync('package.json', join(copy, 'package.json'));
  const ended = await runNode([bin.expo, 'prebuild', copy, '--no-install'], {env: {CI: '1'}});
  const podfile = join(copy, 'ios/Podfile');
  const isWhole =
    existsSync(podfile) && /^\$RNFirebaseDisableSPM = true$/m.test(readFileSync(podfile, 'utf8'));
  rmSync(copy, {recursive: true});
  if (ended.status !== 0 || isWhole) return ended;
  return {
    status: 1,
    output: 'The Podfile lacks the line without which pods of Google’s analytics are refused.',
  };
}

/** As Xcode and Gradle make the bundle, without the settings of a real build. */
async function releaseWithoutSettings(): Promise<Result> {
  const bundle = join(tmpdir(), 'tellvantis.js');
  const release = [
    '--platform',
    'ios',
    '--dev',
    'false',
    '--entry-file',
    'index.ts',
    '--bundle-output',
    bundle,
  ];
  const ended = await runNode([bin.expo, 'export:embed', ...release], {env: {TELLVANTIS_CONFIG: '{}'}});
  return {...ended, status: ended.output.includes('This release would look') ? 0 : 1};
}

/** One bundle as a phone takes it; the other only as far as it tells whether everything in it is there. */
async function forPhones(): Promise<Result> {
  await exportApp('dist/phones/ios', ['ios']);
  return exportApp('dist/phones/android', ['android'], {}, ['--no-minify', '--no-bytecode']);
}

async function inTheBrowser(build: Promise<unknown>): Promise<Result> {
  const chromium = await getChromium();
  await build.catch(() => Promise.reject(new Error('There is no build to test.')));
  const port = await serveSite(site, 0);
  const file = `${results}/browser.json`;
  // A fault fails each time, a busy machine doesn't.
  const ended = await runNode([bin.playwright, 'test', '--retries=2', '--reporter=line,json'], {
    env: {APP_URL: `http://localhost:${port}`, CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_FILE: file},
  });
  return {...ended, report: readBrowserReport(file)};
}

/** Runs all checks. The last line counts them. */
export async function run() {
  rmSync(results, {recursive: true, force: true});
  mkdirSync(results);
  const forBrowser = exportApp(site, ['web']);
  await Promise.all([
    step('types', runNode([bin.tsc, '--noEmit'])),
    step('lint', lint()),
    step('build for the browser', forBrowser),
    step('builds for iOS and Android', forPhones()),
    step('native projects', nativeProjects()),
    step('no release for the local service', releaseWithoutSettings()),
    step('tests under Jest, as iOS and as Android', underJest()),
  ]);
  // They play members who touch and wait, which needs a machine that isn't busy.
  await step('tests in the browser', inTheBrowser(forBrowser));
  const {passed, failures, unsteady} = total;
  for (const name of unsteady) process.stdout.write(`Failed first, then passed: ${name}\n`);
  for (const {name} of failures) process.stdout.write(`✗ ${name}\n`);
  process.stdout.write(`${passed} passed, ${failures.length} failed\n`);
  process.exit(failures.length > 0 ? 1 : 0);
}
