/**
 * `node scripts/run.mjs start` runs `scripts/start.ts`, and so on. Node alone understands this file, so every command
 * works right after cloning: it installs the packages first when they are missing or no longer those of the lock file.
 */
import {spawnSync} from 'node:child_process';
import {existsSync, readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';

const root = join(import.meta.dirname, '..');
process.chdir(root);

function packagesOf(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

function isInstalled() {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, {version, optional}]) => path === '' || optional || installed[path]?.version === version,
  );
}

function npm(args, stdio) {
  const path = process.env.npm_execpath;
  return path
    ? spawnSync(process.execPath, [path, ...args], {stdio, encoding: 'utf8'})
    : spawnSync('npm', args, {stdio, encoding: 'utf8', shell: true});
}

function install() {
  // Without a network, npm tries each package, and fails only after a minute.
  const {stderr} = npm(['ping', '--fetch-retries=0'], 'pipe');
  if (/EAI_AGAIN|ENOTFOUND|ENETUNREACH|ECONNREFUSED|ETIMEDOUT/.test(stderr)) {
    console.error('Cannot install the packages: there is no connection to the npm registry.');
    process.exit(1);
  }
  console.log('Installing the packages, which takes a minute or two the first time …');
  const {status} = npm(['install', '--no-save', '--prefer-offline'], 'inherit');
  if (status !== 0) {
    console.error('\nCannot install the packages. What npm says above tells why.');
    process.exit(1);
  }
}

if (!isInstalled()) install();

const [command, ...options] = process.argv.slice(2);
const require = createRequire(import.meta.url);
require('tsx/cjs');
try {
  await require(`./${command}.ts`).run(options);
} catch (error) {
  // A `Problem` says what to do. Anything else is a bug and needs its stack.
  console.error(error.name === 'Problem' ? error.message : error);
  process.exit(1);
}
