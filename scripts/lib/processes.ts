import {type ChildProcess, type SpawnOptions, spawn} from 'node:child_process';
import {join} from 'node:path';

/** A problem that the user can solve: printed without a stack. */
export class Problem extends Error {
  override name = 'Problem';
}

const packages = join(process.cwd(), 'node_modules');

export const bin = {
  biome: join(packages, '@biomejs/biome/bin/biome'),
  expo: join(packages, 'expo/bin/cli'),
  jest: join(packages, 'jest/bin/jest.js'),
  playwright: join(packages, '@playwright/test/cli.js'),
  tsc: join(packages, 'typescript/bin/tsc'),
};

export interface Options extends Omit<SpawnOptions, 'env'> {
  /** On top of this process's own. */
  env?: Record<string, string>;
}

/** Expo's tools stay offline and report to nobody. */
const quiet = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

/** Runs a package's command or a script with this version of Node. */
export function startNode(args: string[], {env, ...options}: Options = {}): ChildProcess {
  const all = {...process.env, ...quiet, ...env};
  return spawn(process.execPath, args, {stdio: ['ignore', 'inherit', 'inherit'], ...options, env: all});
}

export interface Ended {
  status: number;
  output: string;
}

export const runNode = (args: string[], options?: Options) => runCommand(process.execPath, args, options);

/** Runs a command to its end and keeps what it printed. */
export function runCommand(command: string, args: string[], {env, ...options}: Options = {}): Promise<Ended> {
  const child = spawn(command, args, {
    ...options,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: {...process.env, ...quiet, ...env},
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', text => {
      output += text;
    });
  }
  return new Promise(resolve => {
    child.on('error', error => resolve({status: 1, output: error.message}));
    child.on('close', status => resolve({status: status ?? 1, output}));
  });
}

/** Ends all of them when one ends, on Ctrl-C, and when npm is killed. */
export function liveTogether(children: ChildProcess[]): void {
  const end = (status: number) => {
    for (const child of children) child.kill();
    process.exit(status);
  };
  for (const child of children) child.on('exit', status => end(status ?? 1));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && end(0), 1000).unref();
}
