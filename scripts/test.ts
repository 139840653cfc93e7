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
import {serveSite} from './lib/site';

const results = 'test-results';
const site = 'dist/site';

interface Result extends Ended {
  /** Of a runner that counts its own tests. Any other step counts as one. */
  passed?: number;
  failed?: number;
}

const total = {passed: 0, failed: 0};

async function step(name: string, work: Promise<Result>): Promise<void> {
  const began = Date.now();
  const {status, output, ...counts} = await work.catch(
    (error: Error): Result => ({status: 1, output: error.message}),
  );
  const isFine = status === 0;
  const {passed = isFine ? 1 : 0, failed = 0} = counts;
  total.passed += passed;
  total.failed += isFine ? failed : Math.max(failed, 1);
  const seconds = Math.round((Date.now() - began) / 1000);
  process.stdout.write(
    isFine ? `✓ ${name}, ${seconds} s\n` : `\n${output.trim()}\n✗ ${name}, ${seconds} s\n\n`,
  );
}

/** The runner's report; empty if the runner crashed. */
function readReport(file: string) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
}

async function underJest(): Promise<Result> {
  const file = `${results}/jest.json`;
  const {status, output} = await runNode([bin.jest, '--ci', '--silent', '--json', '--outputFile', file]);
  const {numPassedTests, numFailedTests} = readReport(file);
  return {
    status,
    output: output.replace(/^PASS .*\n/gm, ''),
    passed: numPassedTests,
    failed: numFailedTests,
  };
}

/** The linter, what the React Compiler would skip in silence, and what would end the app on the UI thread. */
async function lint(): Promise<Result> {
  const ended = await Promise.all([
    runNode([bin.biome, 'ci', '--colors=off']),
    runNode(['scripts/run.mjs', 'compiler']),
    runNode(['scripts/run.mjs', 'worklets']),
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

async function inTheBrowser(build: Promise<unknown>): Promise<Result> {
  const chromium = await getChromium();
  await build.catch(() => Promise.reject(new Error('There is no build to test.')));
  const port = await serveSite(site, 0);
  const file = `${results}/browser.json`;
  const ended = await runNode([bin.playwright, 'test', '--reporter=line,json'], {
    env: {APP_URL: `http://localhost:${port}`, CHROMIUM_PATH: chromium, PLAYWRIGHT_JSON_OUTPUT_FILE: file},
  });
  const {expected = 0, flaky = 0, unexpected = 0} = readReport(file).stats ?? {};
  return {...ended, passed: expected + flaky, failed: unexpected};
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
    step('builds for iOS and Android', exportApp('dist/phones', ['ios', 'android'])),
    step('native projects', nativeProjects()),
    step('no release for the local service', releaseWithoutSettings()),
    step('tests under Jest, as iOS and as Android', underJest()),
  ]);
  // They play members who touch and wait, which needs a machine that isn't busy.
  await step('tests in the browser', inTheBrowser(forBrowser));
  process.stdout.write(`${total.passed} passed, ${total.failed} failed\n`);
  process.exit(total.failed > 0 ? 1 : 0);
}
