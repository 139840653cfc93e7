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

function install() {
  console.log('Installing the packages, which takes a minute or two the first time …');
  const npm = process.env.npm_execpath;
  const options = [
    'install',
    '--no-save',
    '--prefer-offline',
    '--fetch-retry-mintimeout=1000',
    '--fetch-retry-maxtimeout=5000',
  ];
  const {status} = npm
    ? spawnSync(process.execPath, [npm, ...options], {stdio: 'inherit'})
    : spawnSync('npm', options, {stdio: 'inherit', shell: true});
  if (status !== 0) {
    console.error(
      '\nCannot install the packages. This needs a connection to the npm registry; npm says more above.',
    );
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
  // A problem says in one line what to do; anything else is a fault of ours and shows where it is.
  console.error(error.name === 'Problem' ? error.message : error);
  process.exit(1);
}
