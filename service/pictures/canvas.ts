import type {Random} from '../world/random';
import {brightness, type Mood, mix} from './moods';

/** Offset from 0 to 1, colour, and how much of it. */
export type Stop = readonly [number, string, number?];

/**
 * A drawing under way. Everything is 600 high; how wide follows from what was asked. It keeps to what every
 * phone's SVG reader draws alike: paths and gradients, no filters, no text.
 */
export class Canvas {
  readonly h = 600;
  private readonly parts: string[] = [];
  private count = 0;

  constructor(
    readonly w: number,
    readonly mood: Mood,
    readonly random: Random,
  ) {}

  add(...markup: string[]): void {
    this.parts.push(...markup);
  }

  path(d: string, fill: string, opacity = 1): void {
    this.add(`<path d="${d}" fill="${fill}"${faded(opacity)}/>`);
  }

  line(d: string, stroke: string, width: number, opacity = 1): void {
    this.add(
      `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round"${faded(opacity)}/>`,
    );
  }

  rect(x: number, y: number, w: number, h: number, fill: string, opacity = 1): void {
    this.add(
      `<rect x="${r(x)}" y="${r(y)}" width="${r(w)}" height="${r(h)}" fill="${fill}"${faded(opacity)}/>`,
    );
  }

  /** Colours from top to bottom, across the whole picture. */
  band(y: number, height: number, stops: readonly Stop[]): void {
    this.rect(0, y, this.w, height, this.linear(stops));
  }

  disc(x: number, y: number, radius: number, fill: string, opacity = 1): void {
    this.add(`<circle cx="${r(x)}" cy="${r(y)}" r="${r(radius)}" fill="${fill}"${faded(opacity)}/>`);
  }

  /** From one colour at the top to another at the bottom. */
  fade(top: string, bottom: string): string {
    return this.linear([
      [0, top],
      [1, bottom],
    ]);
  }

  /** A fill from top to bottom of what it fills, or along the given line. */
  linear(stops: readonly Stop[], [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
    return this.define('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stops);
  }

  /** A fill from the middle outwards, or from another point. */
  radial(stops: readonly Stop[], [x, y, radius] = [0.5, 0.5, 0.5]): string {
    return this.define('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stops);
  }

  /** Light that fades into the air around it. */
  glow(x: number, y: number, radius: number, colour: string, strength = 1): void {
    const fill = this.radial([
      [0, colour, strength],
      [0.25, colour, strength * 0.55],
      [0.55, colour, strength * 0.18],
      [1, colour, 0],
    ]);
    this.disc(x, y, radius, fill);
  }

  /** A band of fog, densest at `y`. */
  mist(y: number, height: number, colour: string, strength = 0.6): void {
    const fill = this.linear([
      [0, colour, 0],
      [0.6, colour, strength],
      [1, colour, 0],
    ]);
    this.rect(0, y - height * 0.6, this.w, height, fill);
  }

  /** Draws only inside of a shape. */
  inside(shape: string, draw: () => void): void {
    const id = this.nextId();
    this.add(`<clipPath id="${id}"><path d="${shape}"/></clipPath><g clip-path="url(#${id})">`);
    draw();
    this.add('</g>');
  }

  moved(transform: string, draw: () => void): void {
    this.add(`<g transform="${transform}">`);
    draw();
    this.add('</g>');
  }

  /** Develops a drawing in the colours of the mood, shadows dark and lights light; some of its own it keeps. */
  graded(keep: number, draw: () => void): void {
    const {sky, dark, light} = this.mood;
    const from = this.parts.length;
    draw();
    for (const [at, part] of this.parts.slice(from).entries()) {
      this.parts[from + at] = part.replace(/#[0-9a-f]{6}/g, colour => {
        const bright = brightness(colour) ** 0.75 * 1.04 + 0.04;
        const tone =
          bright < 0.45 ? mix(dark, sky[1], bright / 0.45) : mix(sky[1], light, (bright - 0.45) / 0.5);
        return mix(tone, colour, keep);
      });
    }
  }

  toString(): string {
    return this.parts.join('');
  }

  private define(kind: string, place: string, stops: readonly Stop[]): string {
    const id = this.nextId();
    const marks = stops.map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${r(opacity, 100)}"` : ''}/>`,
    );
    this.add(`<${kind} id="${id}" ${place}>${marks.join('')}</${kind}>`);
    return `url(#${id})`;
  }

  private nextId(): string {
    this.count += 1;
    return `a${this.count}`;
  }
}

/** Short numbers keep the pictures small. */
export const r = (value: number, precision = 10) => Math.round(value * precision) / precision;

const faded = (opacity: number) => (opacity < 1 ? ` opacity="${r(opacity, 100)}"` : '');
