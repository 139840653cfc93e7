import {Hono} from 'hono';
import type {Env} from './env';

/** The sound of the radio and the podcasts: some bars of a quiet waltz, repeated. */
export const sound = new Hono<Env>().get('/stream/:file', ({req}) => {
  recording ??= record();
  const wave = recording;
  const [, from, to] = /bytes=(\d+)-(\d*)/.exec(req.header('Range') ?? '') ?? [];
  const headers = {'Content-Type': 'audio/wav', 'Accept-Ranges': 'bytes'};
  if (from === undefined) return new Response(wave, {headers});
  const end = Math.min(to ? Number(to) : wave.length - 1, wave.length - 1);
  return new Response(wave.subarray(Number(from), end + 1), {
    status: 206,
    headers: {...headers, 'Content-Range': `bytes ${from}-${end}/${wave.length}`},
  });
});

let recording: Uint8Array<ArrayBuffer> | undefined;

const RATE = 8000;
const MINUTES = 4;
const HEADER = 44;
/** Semitones above the lowest note, three to a bar. */
const MELODY = [0, 7, 12, 5, 9, 12, 7, 11, 14, 0, 4, 7];
const NOTE = RATE / 2;

function record(): Uint8Array<ArrayBuffer> {
  const bars = new Uint8Array(MELODY.length * NOTE);
  MELODY.forEach((tone, index) => {
    const pitch = (2 * Math.PI * 196 * 2 ** (tone / 12)) / RATE;
    for (let at = 0; at < NOTE; at++) {
      const loudness = 40 * Math.min(1, at / 80) * (1 - at / NOTE) ** 2;
      bars[index * NOTE + at] = 128 + loudness * (Math.sin(pitch * at) + 0.3 * Math.sin(2 * pitch * at));
    }
  });
  const length = MINUTES * 60 * RATE;
  const wave = new Uint8Array(HEADER + length).fill(128);
  for (let at = 0; at < length; at += bars.length) wave.set(bars.subarray(0, length - at), HEADER + at);

  const header = new DataView(wave.buffer);
  const text = (at: number, signs: string) =>
    [...signs].forEach((sign, index) => {
      header.setUint8(at + index, sign.charCodeAt(0));
    });
  text(0, 'RIFF');
  header.setUint32(4, HEADER - 8 + length, true);
  text(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true); // uncompressed
  header.setUint16(22, 1, true); // one channel
  header.setUint32(24, RATE, true);
  header.setUint32(28, RATE, true);
  header.setUint16(32, 1, true);
  header.setUint16(34, 8, true);
  text(36, 'data');
  header.setUint32(40, length, true);
  return wave;
}
