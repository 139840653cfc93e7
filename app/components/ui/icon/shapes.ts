/*
 * Holds the path data of all icons, by name. Small helpers write circles, rounded boxes and
 * cutouts as path strings, and outlines that are needed more than once have constants of their
 * own. `drawings` joins these strings, which works because each part starts with an absolute `M`.
 * `Icon` looks a name up in `shapes`, takes the `filled` drawing if asked and there is one, and
 * paints the area first, then the line over it.
 */
import {platformKind} from '#/app/platform/kind';

/**
 * A drawing on a grid of 24 by 24, with a margin of 2 to 3. Lines and the edges of areas have the same width, so that
 * filled icons are as large as their outlines. Cutouts of an area are smaller by half that width.
 */
interface Drawing {
  /**
   * Path data that `Icon` strokes and doesn't fill, so open paths are fine here.
   */
  line?: string;
  /**
   * Path data that `Icon` fills by the even-odd rule and strokes too. A closed part inside another
   * becomes a hole, and so does any place where two parts overlap.
   */
  area?: string;
}
/**
 * `filled` replaces the whole drawing and isn't merged with it. What should stay while selected
 * has to be repeated there, as the foot of `toWatch` and the pole of `flag` are.
 */
interface Shape extends Drawing {
  /** How it looks while selected. */
  filled?: Drawing;
}

/**
 * Read once, when the module loads, to choose the drawings of `share` and `back`.
 */
const isIos = platformKind === 'ios';

/**
 * A circle around (x, y), made of two half arcs, since an arc that ends where it starts draws
 * nothing. `ring(12, 12, 8.75)` starts at x 3.25, goes 17.5 to the right and the same way back.
 */
const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/**
 * A rounded box with its upper left corner at (x, y). `r` may be at most half the shorter side, or
 * the straight parts turn negative. `box(3.75, 5, 16.5, 15.5, 3.2)` has straight parts of 10.1 and
 * 9.1 and ends at x 20.25, y 20.5.
 */
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** Cuts a horizontal line out of an area, as wide as the other lines. */
const cut = (x: number, y: number, length: number) => box(x - 1.75, y - 1.75, length + 3.5, 3.5, 1.75);

/** What an area needs to look like a dot. */
const dot = (x: number, y: number) => ring(x, y, 0.7);

/**
 * The filled `home` adds `cut(9.5, 16.3, 5)`, a hole from y 14.55 to 18.05. The stroke takes 0.875
 * from each side, which leaves a gap 1.75 high, just like the line in the outline.
 */
const house = 'M4 10.7 10.7 4.9a2 2 0 0 1 2.6 0L20 10.7V18a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18z';
const month = box(3.75, 5, 16.5, 15.5, 3.2);
/**
 * Kept apart from `month`, because these are open strokes: the filled `agenda` still draws them as
 * a line.
 */
const monthRings = 'M8.25 3v3.5M15.75 3v3.5';
/**
 * The triangle on it is 3.7 high as an area but 7.5 high as a cutout: the stroke makes the first
 * larger and the second smaller.
 */
const screen = box(3, 4.5, 18, 12.5, 3);
/**
 * Reaches from y 3.75 to 20.25. The strips of `movie` are drawn to exactly these edges, so they
 * have to change with it.
 */
const card = box(3.5, 3.75, 17, 16.5, 3.5);
const head = ring(12, 8, 4);
/**
 * Its top is at y 14.35 and the head ends at y 12. They must not overlap, or the filled `profile`
 * would have a hole there.
 */
const shoulders = 'M4.5 20.25c.5-3.9 3.6-5.9 7.5-5.9s7 2 7.5 5.9z';
/**
 * `starHalf` repeats the points of the left half, closed by a straight line at x 12. Change both
 * together.
 */
const star =
  'M12 3.7 14.53 9.22 20.56 9.92 16.09 14.03 17.29 19.98 12 17 6.71 19.98 7.91 14.03 3.44 9.92 9.47 9.22z';
/**
 * Closed, as `star`, `bubble` and `bookmark` are, so that one string serves as outline and as
 * area.
 */
const heart =
  'M12 20.2C8 17.6 3.2 13.9 3.2 9.3A4.8 4.8 0 0 1 8 4.4c1.7 0 3.1.9 4 2.3.9-1.4 2.3-2.3 4-2.3a4.8 4.8 0 0 1 4.8 4.9c0 4.6-4.8 8.3-8.8 10.9z';
const bell =
  'M12 3.5a6 6 0 0 0-6 6c0 3.7-.9 5.3-2 6.6-.4.5-.1 1.2.6 1.2h14.8c.7 0 1-.7.6-1.2-1.1-1.3-2-2.9-2-6.6a6 6 0 0 0-6-6z';
/**
 * An open curve below the bell, whose body ends at y 17.3. It stays a line in the filled icon too.
 */
const clapper = 'M9.8 20.5a2.6 2.6 0 0 0 4.4 0';
const bubble =
  'M12 4c-4.9 0-8.7 3.2-8.7 7.3 0 2.2 1.1 4.1 2.8 5.5l-.7 3.1a.4.4 0 0 0 .6.4l3.4-1.9c.8.2 1.7.3 2.6.3 4.9 0 8.7-3.2 8.7-7.4S16.9 4 12 4z';
const bookmark =
  'M6 5.7A2.2 2.2 0 0 1 8.2 3.5h7.6A2.2 2.2 0 0 1 18 5.7v14.1a.4.4 0 0 1-.6.3L12 16.2l-5.4 3.9a.4.4 0 0 1-.6-.3z';
/**
 * Ends at y 9, where `chestBody` begins, so the two share an edge. The filled `archive` has its
 * own lid, down to y 8, and a body from y 11.5: less the strokes, a gap of 1.75 remains.
 */
const chestLid = box(3.25, 4, 17.5, 5, 1.7);
const chestBody = 'M5 9h14v8.5a2.8 2.8 0 0 1-2.8 2.8H7.8A2.8 2.8 0 0 1 5 17.5z';
/**
 * With half the stroke its radius is 9.625, which leaves a margin of about 2.4 on the grid.
 */
const round = ring(12, 12, 8.75);
/**
 * Only a line, so it can't be cut out of an area. The filled `checkCircle` therefore has the tick
 * written as a closed shape.
 */
const tick = 'M7.9 12.3l2.8 2.8L16.1 9.2';
const camera =
  'M3 10.2A3 3 0 0 1 6 7.2h1.4a1.5 1.5 0 0 0 1.2-.6l1.1-1.5a1.5 1.5 0 0 1 1.2-.6h2.2a1.5 1.5 0 0 1 1.2.6l1.1 1.5a1.5 1.5 0 0 0 1.2.6H18a3 3 0 0 1 3 3v6.3a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3z';
/**
 * Begins and ends at x 5.5, on the pole, which is a separate line in both forms of the icon.
 */
const flag = 'M5.5 4.7c4-2 7.5 1.8 13 0v9.1c-5.5 1.8-9-2-13 0z';
/**
 * Its round top has its centre at (12, 10), where `place` puts the ring.
 */
const drop = 'M12 21c-3.8-4.2-6.5-7.5-6.5-11a6.5 6.5 0 0 1 13 0c0 3.5-2.7 6.8-6.5 11z';

/**
 * `satisfies` checks each entry against `Shape` but keeps the exact names as keys. With a type of
 * `Record<string, Shape>` here, `IconName` would accept any string.
 */
const drawings = {
  // The tabs
  home: {line: `${house}M9.5 16.3h5`, filled: {area: house + cut(9.5, 16.3, 5)}},
  agenda: {
    line: `${month}${monthRings}M8 10.7h8`,
    area: ring(15.4, 15.7, 0.9),
    filled: {area: month + cut(8, 10.7, 8), line: monthRings},
  },
  toWatch: {
    line: `${screen}M8.5 20.5h7`,
    area: 'M10.7 8.9v3.7l3.1-1.85z',
    filled: {area: `${screen}M9.4 7v7.5l6.2-3.75z`, line: 'M8.5 20.5h7'},
  },
  feed: {
    line: `${card}M12.5 9.2h4M7.5 14.8h9`,
    area: ring(8.4, 9.2, 0.8),
    filled: {area: card + ring(8.4, 9.2, 2.3) + cut(13, 9.2, 3.2) + cut(7.7, 15, 8.6)},
  },
  profile: {line: head + shoulders, filled: {area: head + shoulders}},

  // Finding one's way
  search: {line: `${ring(10.75, 10.75, 7)}M15.9 15.9 20.5 20.5`},
  filter: {line: 'M4 7h16M7 12h10M10 17h4'},
  sort: {line: 'M7.5 4.5v15M4 16l3.5 3.5L11 16M16.5 19.5v-15M13 8l3.5-3.5L20 8'},
  options: {area: dot(5.5, 12) + dot(12, 12) + dot(18.5, 12)},
  settings: {
    line: `M3.5 7.5h8.2M17.3 7.5h3.2M3.5 16.5h3.2M12.3 16.5h8.2${ring(14.5, 7.5, 2.75)}${ring(9.5, 16.5, 2.75)}`,
  },
  share: isIos
    ? {
        line: 'M8 9.5H7A2.5 2.5 0 0 0 4.5 12v6A2.5 2.5 0 0 0 7 20.5h10a2.5 2.5 0 0 0 2.5-2.5v-6A2.5 2.5 0 0 0 17 9.5h-1M12 15V3.5M8.3 7 12 3.3 15.7 7',
      }
    : {
        line: `${ring(17.5, 5.75, 2.6)}${ring(6.5, 12, 2.6)}${ring(17.5, 18.25, 2.6)}M8.8 10.7l6.4-3.6M8.8 13.3l6.4 3.6`,
      },
  back: isIos ? {line: 'M15 4 7 12l8 8'} : {line: 'M20 12H4.3M11 5.2 4.2 12l6.8 6.8'},
  cross: {line: 'M5.5 5.5l13 13M18.5 5.5l-13 13'},
  chevronRight: {line: 'M9 5l7 7-7 7'},
  chevronLeft: {line: 'M15 5l-7 7 7 7'},
  chevronDown: {line: 'M5 9l7 7 7-7'},
  chevronUp: {line: 'M5 15l7-7 7 7'},
  arrowRight: {line: 'M4 12h15.7M13 5.2l6.8 6.8-6.8 6.8'},
  arrowUp: {line: 'M12 20V4.3M5.2 11 12 4.2l6.8 6.8'},
  arrowDown: {line: 'M12 4v15.7M5.2 13l6.8 6.8 6.8-6.8'},
  outside: {
    line: 'M10.5 5H7A2.5 2.5 0 0 0 4.5 7.5V17A2.5 2.5 0 0 0 7 19.5h9.5A2.5 2.5 0 0 0 19 17v-3.5M14.5 4.5h5v5M19 5l-8 8',
  },
  menu: {line: 'M4 7h16M4 12h16M4 17h16'},
  grid: {
    line:
      box(4, 4, 6.5, 6.5, 1.8) +
      box(13.5, 4, 6.5, 6.5, 1.8) +
      box(4, 13.5, 6.5, 6.5, 1.8) +
      box(13.5, 13.5, 6.5, 6.5, 1.8),
  },
  list: {line: 'M9 6.5h11M9 12h11M9 17.5h11', area: dot(4.7, 6.5) + dot(4.7, 12) + dot(4.7, 17.5)},

  // Doing things
  check: {line: 'M4.5 12.8l5 5L19.5 7'},
  checkCircle: {
    line: round + tick,
    filled: {
      area: `${round}M6.76 13.64 10.87 17.74 17.3 10.57A1.75 1.75 0 0 0 14.7 8.23L10.73 12.66 9.24 11.16A1.75 1.75 0 0 0 6.76 13.64z`,
    },
  },
  clear: {
    area: `${round}M9.28 17.2L12 14.47 14.72 17.2 17.2 14.72 14.47 12 17.2 9.28 14.72 6.8 12 9.53 9.28 6.8 6.8 9.28 9.53 12 6.8 14.72z`,
  },
  plus: {line: 'M12 4.5v15M4.5 12h15'},
  minus: {line: 'M4.5 12h15'},
  edit: {line: 'M4 20l1-4.3L15.9 4.8a2.3 2.3 0 0 1 3.3 3.3L8.3 19zM13.7 7l3.3 3.3'},
  trash: {
    line: 'M4 6.8h16M9 6.8V5.3A1.5 1.5 0 0 1 10.5 3.8h3A1.5 1.5 0 0 1 15 5.3v1.5M6 6.8l.8 11.3a2.5 2.5 0 0 0 2.5 2.3h5.4a2.5 2.5 0 0 0 2.5-2.3L18 6.8M10.2 11v5M13.8 11v5',
  },
  download: {line: 'M12 3.5v11.8M7.2 10.7l4.8 4.8 4.8-4.8M4.5 20h15'},
  refresh: {line: 'M19.7 12a7.7 7.7 0 1 1-2.3-5.5l2.3 2.2M19.7 4.2v4.5h-4.5'},
  undo: {line: 'M8 4.5 4 8.5l4 4M4.5 8.5h9.7a5.5 5.5 0 0 1 0 11H8'},
  send: {line: 'M20.2 3.8 3.9 9.3a.5.5 0 0 0 0 .9l6.7 3.2 3.2 6.7a.5.5 0 0 0 .9 0zM10.6 13.4l3.6-3.6'},
  link: {
    line: 'M10 14a4 4 0 0 0 5.7 0l3.1-3.1a4 4 0 0 0-5.7-5.7L11.9 6.4M14 10a4 4 0 0 0-5.7 0l-3.1 3.1a4 4 0 0 0 5.7 5.7l1.2-1.2',
  },
  logout: {
    line: 'M14 4.5H7.5A2.5 2.5 0 0 0 5 7v10a2.5 2.5 0 0 0 2.5 2.5H14M10.5 12h10M17 8.3l3.7 3.7-3.7 3.7',
  },

  // Titles
  play: {area: 'M8 5.6v12.8a.4.4 0 0 0 .6.3l10-6.4a.4.4 0 0 0 0-.6l-10-6.4a.4.4 0 0 0-.6.3z'},
  pause: {area: box(7, 5.5, 2, 13, 0.6) + box(15, 5.5, 2, 13, 0.6)},
  /** With room for the seconds. */
  skipBack: {line: 'M4 13.2a8 8 0 1 0 8-8H8.7M11.6 2.2l-3 3 3 3'},
  skipForward: {line: 'M20 13.2a8 8 0 1 1-8-8h3.3M12.4 2.2l3 3-3 3'},
  star: {line: star, filled: {area: star}},
  starHalf: {line: star, area: 'M12 3.7V17L6.71 19.98 7.91 14.03 3.44 9.92 9.47 9.22z'},
  heart: {line: heart, filled: {area: heart}},
  bookmark: {line: bookmark, filled: {area: bookmark}},
  eye: {
    line: `M2.8 12C4.8 8 8.1 5.7 12 5.7s7.2 2.3 9.2 6.3c-2 4-5.3 6.3-9.2 6.3S4.8 16 2.8 12z${ring(12, 12, 2.9)}`,
    filled: {
      area: `M2.8 12C4.8 8 8.1 5.7 12 5.7s7.2 2.3 9.2 6.3c-2 4-5.3 6.3-9.2 6.3S4.8 16 2.8 12z${ring(12, 12, 3.6)}`,
    },
  },
  eyeOff: {
    line: 'M10 5.9a9.6 9.6 0 0 1 2-.2c3.9 0 7.2 2.3 9.2 6.3a13.6 13.6 0 0 1-2.6 3.6M15.9 17.4a9.3 9.3 0 0 1-3.9.9c-3.9 0-7.2-2.3-9.2-6.3a13.3 13.3 0 0 1 4.3-4.9M4 4l16 16',
  },
  archive: {
    line: `${chestLid + chestBody}M10 13h4`,
    filled: {
      area: `M5 11.5h14v6a2.8 2.8 0 0 1-2.8 2.8H7.8A2.8 2.8 0 0 1 5 17.5z${box(3.25, 4, 17.5, 4, 1.7)}${cut(10.5, 15, 3)}`,
    },
  },
  subtitles: {line: `${box(3, 4.75, 18, 14.5, 3.2)}M7 11.2h4.5M15 11.2h2M7 15h2M12.5 15H17`},
  calendar: {
    line: `${month}${monthRings}M3.75 10h16.5`,
    area: dot(8.2, 14.2) + dot(12, 14.2) + dot(15.8, 14.2),
  },
  clock: {line: `${round}M12 7.3V12l3.2 2`},
  movie: {line: `${card}M8 3.75v16.5M16 3.75v16.5M3.5 12h17M3.5 7.9H8M3.5 16.1H8M16 7.9h4.5M16 16.1h4.5`},
  show: {line: `${box(3, 7.25, 18, 12.75, 3)}M8 3.5l4 3.7 4-3.7`},
  tag: {
    line: 'M3.5 5.5v5.7a2 2 0 0 0 .6 1.4l7.6 7.6a2 2 0 0 0 2.8 0l5.7-5.7a2 2 0 0 0 0-2.8l-7.6-7.6a2 2 0 0 0-1.4-.6H5.5a2 2 0 0 0-2 2z',
    area: dot(8.2, 8.2),
  },
  network: {
    line: `M7.5 16.5a6.4 6.4 0 0 1 0-9M16.5 7.5a6.4 6.4 0 0 1 0 9M4.7 19.3a10.3 10.3 0 0 1 0-14.6M19.3 4.7a10.3 10.3 0 0 1 0 14.6`,
    area: ring(12, 12, 1.2),
  },
  flag: {line: `M5.5 21V3.8${flag}`, filled: {line: 'M5.5 21V3.8', area: flag}},
  sparkles: {
    line: 'M10 4.5c.8 4.2 2.3 5.7 6.5 6.5-4.2.8-5.7 2.3-6.5 6.5-.8-4.2-2.3-5.7-6.5-6.5 4.2-.8 5.7-2.3 6.5-6.5zM18 15.5c.3 1.7.9 2.3 2.5 2.5-1.6.3-2.2.9-2.5 2.5-.3-1.6-.9-2.2-2.5-2.5 1.6-.2 2.2-.8 2.5-2.5z',
  },
  poll: {line: 'M5.5 20v-6.5M12 20V4M18.5 20V9.5'},
  medal: {line: `${ring(12, 9.2, 5.7)}M8.5 13.9 7 20.7l5-2.7 5 2.7-1.5-6.8`},

  // People and talk
  friends: {
    line: `${ring(9, 8.2, 3.5)}M2.7 19.5c.4-3.5 2.9-5.3 6.3-5.3s5.9 1.8 6.3 5.3zM15.5 4.9a3.5 3.5 0 0 1 0 6.6M18 14.8c1.9.7 3.1 2.3 3.3 4.7`,
  },
  addFriend: {line: `${ring(10, 8, 3.8)}M3.2 20c.4-3.7 3.2-5.7 6.8-5.7 1.1 0 2.1.2 3 .5M18 14v6M15 17h6`},
  comment: {line: bubble, filled: {area: bubble}},
  thumbUp: {
    line: 'M7.8 10.6 11 4.3a2.1 2.1 0 0 1 2.6 2.6l-.7 2.9h4.9a2.2 2.2 0 0 1 2.1 2.7l-1.3 5.8a2.2 2.2 0 0 1-2.1 1.7H7.8zM7.8 10.6H4.3V20h3.5',
  },
  smile: {line: `${round}M8.3 14.3a4.4 4.4 0 0 0 7.4 0`, area: dot(9, 9.7) + dot(15, 9.7)},
  bell: {line: bell + clapper, filled: {area: bell, line: clapper}},
  envelope: {line: `${box(3, 5, 18, 14, 3)}M3.9 7.3l6.6 5a2.5 2.5 0 0 0 3 0l6.6-5`},
  camera: {line: camera + ring(12, 13.2, 3.4)},
  picture: {
    line: `${card}M4 16.5l4-4a1.8 1.8 0 0 1 2.5 0l7 7M14 15.5l1.3-1.3a1.8 1.8 0 0 1 2.5 0l2.6 2.6`,
    area: dot(15.3, 8.7),
  },
  block: {line: `${round}M5.9 5.9l12.2 12.2`},

  // The rest
  lock: {line: `${box(4.75, 10.25, 14.5, 10.25, 2.8)}M8 10.25V7.5a4 4 0 0 1 8 0v2.75M12 14.5v2`},
  globe: {
    line: `${round}M3.25 12h17.5M12 3.25c2.5 2.4 3.7 5.3 3.7 8.75s-1.2 6.35-3.7 8.75c-2.5-2.4-3.7-5.3-3.7-8.75s1.2-6.35 3.7-8.75z`,
  },
  place: {line: drop + ring(12, 10, 2.4)},
  textSize: {line: 'M2.6 18.5 7.3 5.5 12 18.5M4.1 14.3h6.4M14.8 18.5l3.2-7.7 3.2 7.7M15.8 16h4.4'},
  info: {line: `${round}M12 11.3v5`, area: dot(12, 7.9)},
  warning: {
    line: 'M10.3 4.7 3.2 17.1a2 2 0 0 0 1.7 3h14.2a2 2 0 0 0 1.7-3L13.7 4.7a2 2 0 0 0-3.4 0zM12 9.3v4.2M12 16.7v.1',
  },
  offline: {
    line: 'M4 4l16 16M2.8 9.3A14 14 0 0 1 7 6.7M11.5 5.5a14 14 0 0 1 9.7 3.8M6 13a9 9 0 0 1 4-2.2M15.3 11.3A9 9 0 0 1 18 13M9.2 16.5a4.5 4.5 0 0 1 5.6 0M12 19.7v.1',
  },
  facebook: {
    area: 'M14.1 20.5A8.75 8.75 0 1 0 10.3 20.6v-4.9H8.2v-3.9h2.1V9.9c0-3.1 1.8-4.9 4.7-4.9h1.9v3.7h-1.5c-.9 0-1.3.5-1.3 1.3v1.8h2.7l-.6 3.9h-2.1z',
  },
} satisfies Record<string, Shape>;

/**
 * Follows the keys above: a new drawing can be used at once, and a name that is taken away fails
 * to compile where it is still written.
 */
export type IconName = keyof typeof drawings;
/**
 * The same object with a wider type, so that `filled`, `line` and `area` can be read from any
 * entry, also from those that lack them.
 */
export const shapes: Record<IconName, Shape> = drawings;
