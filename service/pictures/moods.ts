/** The colours of a picture, from far to near. */
export interface Mood {
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string];
  /** Of the sun and of lamps. */
  light: string;
  /** Of what is far. */
  haze: string;
  /** Of what is near. */
  dark: string;
  /** For small details. */
  accent: string;
}

export const moods = {
  ember: mood('#1a1033 #8a2a4a #f5813f', '#ffe0ab', '#d2603f', '#150a1b', '#ffb85c'),
  lagoon: mood('#04141f #0d4558 #4fb3a9', '#e4fff1', '#2f8288', '#020c13', '#ff8a5b'),
  dawn: mood('#2c2f6b #b0648f #ffc1a0', '#fff3dd', '#dc93a0', '#1c1739', '#ffd27d'),
  gold: mood('#2b1a12 #b3662a #ffd584', '#fff6d6', '#d9974c', '#1c0e08', '#ffe9b0'),
  blood: mood('#0b0508 #51101a #d23a25', '#ffc39c', '#8d2020', '#070304', '#ff5a3c'),
  ice: mood('#0f2036 #4a7499 #d4e6ee', '#ffffff', '#93b4c9', '#0a1626', '#e8553e'),
  fog: mood('#0d1714 #35594a #b9cda0', '#f6ffe0', '#7d9a80', '#060d0a', '#ffcf5e'),
  neon: mood('#0a0626 #4a1488 #ff4d9d', '#ffd9f0', '#8a2fb0', '#070318', '#37e5ff'),
  noir: mood('#08090c #30363f #aab3bc', '#ffffff', '#6a737e', '#050608', '#e23b2e'),
  desert: mood('#29557a #e0a06a #fbdca4', '#fffbe8', '#dfa26d', '#36170e', '#f7efe0'),
  cosmos: mood('#04040f #161a4d #5468cf', '#eaf0ff', '#343f94', '#03030b', '#ffb86b'),
  moss: mood('#1b2a22 #5e7d46 #ecdf9e', '#fffce0', '#a2ac6c', '#0e1711', '#f4a259'),
  summer: mood('#1597b8 #7fd0cf #fff1c7', '#ffffff', '#9fd6c4', '#123a4d', '#ff5d4a'),
  citrus: mood('#f2552c #ff9b45 #ffe39a', '#fffbe6', '#ffb765', '#5c1a2e', '#fff3d0'),
  candy: mood('#5a3fc0 #f07ab0 #ffd6b8', '#fff6ea', '#f5a3b8', '#2d1a5e', '#ffe26b'),
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof moods;

function mood(sky: string, light: string, haze: string, dark: string, accent: string): Mood {
  return {sky: sky.split(' ') as [string, string, string], light, haze, dark, accent};
}

/** A colour between two: 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const [a, b] = [Number.parseInt(from.slice(1), 16), Number.parseInt(to.slice(1), 16)];
  const part = (shift: number) => {
    const [one, other] = [(a >> shift) & 255, (b >> shift) & 255];
    return Math.round(one + (other - one) * Math.min(1, Math.max(0, share))) << shift;
  };
  return `#${(part(16) | part(8) | part(0)).toString(16).padStart(6, '0')}`;
}

/** How bright a colour is: 0 is black, 1 white. */
export function brightness(colour: string): number {
  const value = Number.parseInt(colour.slice(1), 16);
  return (((value >> 16) & 255) * 0.3 + ((value >> 8) & 255) * 0.59 + (value & 255) * 0.11) / 255;
}
