/*
 * Exports both apps for two phones and compares the sizes of their bundle folders.
 */
import {readdirSync, statSync} from 'node:fs';
import type {Figure} from '../bench';
import {exportBoth, type Platform} from '../lib/build';

/** What a phone has to load before the app can start. */
export async function measure(): Promise<Figure[]> {
  const phones: Platform[] = ['ios', 'android'];
  const [ours, bare] = await exportBoth(phones);
  return phones.map(phone => ({
    name: `Hermes bundle, ${phone}`,
    unit: 'KB',
    ours: sizeOf(`${ours}/_expo/static/js/${phone}`),
    plain: sizeOf(`${bare}/_expo/static/js/${phone}`),
  }));
}

function sizeOf(folder: string): number {
  // Adds up what lies directly in the folder, in units of 1000 bytes: 2,500,000 bytes give 2500.
  const files = readdirSync(folder).map(file => statSync(`${folder}/${file}`).size);
  return files.reduce((sum, size) => sum + size, 0) / 1000;
}
