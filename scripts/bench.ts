import {once} from 'node:events';
import {readdirSync} from 'node:fs';
import {parse} from 'node:path';
import {Problem, startNode} from './lib/processes';
import {playDevices} from './lib/standIns';

/** One measurement, and that of its simplest counterpart in the same run. What is counted may have none. */
export interface Figure {
  name: string;
  unit: string;
  ours: number;
  plain?: number;
}

/**
 * Prints every figure as a ratio. Each file of `bench/` has a function `measure` that gives some;
 * `npm run bench -- start` runs one file alone.
 */
export async function run([name]: string[]) {
  if (name) return print(name);
  // Each in its own process, which isn't warmed up by another, nor ended by its failure.
  const failed: string[] = [];
  for (const file of readdirSync('scripts/bench')) {
    const {name} = parse(file);
    const [status] = await once(startNode(['scripts/run.mjs', 'bench', name]), 'close');
    if (status !== 0) failed.push(name);
  }
  if (failed.length > 0)
    throw new Problem(`No figures of ${failed.join(', ')}: what they print above says why.`);
}

/** In minutes. What a page never shows would be waited for without an end. */
const LIMIT = 20;

async function print(name: string) {
  setTimeout(() => {
    console.error(`${name} gives no figures: it hasn't come to its end in ${LIMIT} minutes.`);
    process.exit(1);
  }, LIMIT * 60_000);
  playDevices();
  const {measure}: {measure(): Promise<Figure[]>} = require(`./bench/${name}`);
  for (const {name, unit, ours, plain} of await measure()) {
    const ratio = plain ? `${(ours / plain).toFixed(2)} ×` : '';
    const amounts = [ours, plain].filter(value => value !== undefined).map(value => amount(value, unit));
    process.stdout.write(`${name.padEnd(42)} ${ratio.padStart(9)}   ${amounts.join(' to ')}\n`);
  }
  process.exit();
}

export function median(values: number[]): number {
  return values.sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;
}

function amount(value: number, unit: string): string {
  return `${value < 10 && !Number.isInteger(value) ? value.toFixed(2) : value.toFixed(0)} ${unit}`;
}
