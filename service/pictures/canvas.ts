import type {Random} from '../world/random';
import {brightness, type Mood, mix} from './moods';

/** Offset from 0 to 1, colour, opacity. */
type Stop = readonly [number, string, number?];

/**
 * An SVG drawing, always 600 high. It uses only what all phones render alike: paths and gradients, no filters and no
 * text.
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

  /** Over the whole picture. */
  cover(fill: string, opacity = 1): void {
    this.rect(0, 0, this.w, this.h, fill, opacity);
  }

  /** As wide as the picture, with colours from top to bottom. */
  band(y: number, height: number, ...stops: Stop[]): void {
    this.rect(0, y, this.w, height, this.linear(...stops));
  }

  disc(x: number, y: number, radius: number, fill: string, opacity = 1): void {
    this.add(`<circle cx="${r(x)}" cy="${r(y)}" r="${r(radius)}" fill="${fill}"${faded(opacity)}/>`);
  }

  /** From one colour at the top to another at the bottom. */
  fade(top: string, bottom: string): string {
    return this.linear([0, top], [1, bottom]);
  }

  /** A fill from the top to the bottom of a shape. */
  linear(...stops: Stop[]): string {
    return this.along([0, 0, 0, 1], ...stops);
  }

  /** A fill along a line through a shape, which is 1 wide and 1 high. */
  along([x1, y1, x2, y2]: [number, number, number, number], ...stops: Stop[]): string {
    return this.define('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stops);
  }

  /** A fill from the middle of a shape outwards. */
  radial(...stops: Stop[]): string {
    return this.radialFrom([0.5, 0.5, 0.5], ...stops);
  }

  /** A fill from another point, as far as a radius. */
  radialFrom([x, y, radius]: [number, number, number], ...stops: Stop[]): string {
    return this.define('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stops);
  }

  /** A light with soft edges. */
  glow(x: number, y: number, radius: number, colour: string, strength = 1): void {
    const fill = this.radial(
      [0, colour, strength],
      [0.25, colour, strength * 0.55],
      [0.55, colour, strength * 0.18],
      [1, colour, 0],
    );
    this.disc(x, y, radius, fill);
  }

  /** A band of fog, densest at `y`. */
  mist(y: number, height: number, colour: string, strength = 0.6): void {
    const fill = this.linear([0, colour, 0], [0.6, colour, strength], [1, colour, 0]);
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

  /**
   * Replaces the colours of a drawing with those of the mood by their brightness. `keep` is the share of the old
   * colour.
   */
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

/** Rounds a number. Short ones keep the pictures small. */
export const r = (value: number, precision = 10) => Math.round(value * precision) / precision;

const faded = (opacity: number) => (opacity < 1 ? ` opacity="${r(opacity, 100)}"` : '');
