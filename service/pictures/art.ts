/*
 * Draws the posters, backdrops, episode stills and share cards of a title as SVG markup without a
 * root element. The genres select a manner, from which a random stream seeded with id and title
 * takes the mood, typeface and main scene. A second stream, seeded with id and view, goes to the
 * canvas for what differs between the pictures of one title. An added, removed or moved draw from
 * either stream changes the pictures.
 */
import {createRandom} from '../world/random';
import {Canvas, r} from './canvas';
import {STAR} from './emblems';
import {type MoodName, mix, moods} from './moods';
import {cast} from './scenes/cast';
import {dunes, forest, hill, mountains, road, sea} from './scenes/landscapes';
import {alley, castle, doorway, houses, mansion, skyline, stage} from './scenes/places';
import {balloons, lights, planet, portal, profile} from './scenes/wonders';
import {type FaceName, setLine, setTitle} from './type';

/** What a picture is made from. The same values give the same picture. */
export interface ArtOf {
  id: number;
  title: string;
  genres: readonly string[];
}

/**
 * Scenes are told apart by identity in OPEN_SKIES and SYMBOLS, so one wrapped in a new function
 * would no longer be recognised there.
 */
type Scene = (canvas: Canvas) => void;

interface Manner {
  /** Matches genres in all languages of the catalogue that resemble English. */
  genre: RegExp;
  scenes: readonly Scene[];
  moods: readonly MoodName[];
  faces: readonly FaceName[];
}

/** What the pictures of each genre look like. The first match counts. */
const MANNERS: readonly Manner[] = [
  {
    genre: /sci|space/i,
    scenes: [cast, planet, portal, dunes, planet, profile],
    moods: ['cosmos', 'neon', 'lagoon', 'ember', 'ice'],
    faces: ['syncopate', 'josefin', 'bebas'],
  },
  {
    genre: /horror/i,
    scenes: [forest, mansion, doorway, forest],
    moods: ['blood', 'fog', 'noir', 'lagoon'],
    faces: ['cinzel', 'bebas', 'cormorant'],
  },
  {
    genre: /fantas/i,
    scenes: [cast, castle, portal, mountains, forest, castle],
    moods: ['lagoon', 'cosmos', 'gold', 'dawn', 'moss'],
    faces: ['cinzel', 'cormorant'],
  },
  {
    genre: /anim|child|kid|family/i,
    scenes: [balloons, houses, hill, planet, mountains],
    moods: ['summer', 'candy', 'citrus', 'moss'],
    faces: ['fredoka', 'montserrat'],
  },
  {
    genre: /romance|romantic|soap/i,
    scenes: [cast, lights, sea, hill, lights],
    moods: ['dawn', 'candy', 'neon', 'ember'],
    faces: ['italic', 'abril', 'playfair'],
  },
  {
    genre: /myster|suspen/i,
    scenes: [cast, mansion, sea, forest, profile, doorway],
    moods: ['fog', 'lagoon', 'ice', 'noir'],
    faces: ['cormorant', 'josefin', 'playfair'],
  },
  {
    genre: /crime|thrill|polic/i,
    scenes: [cast, cast, skyline, alley, doorway, road, profile, forest],
    moods: ['noir', 'blood', 'lagoon', 'ice', 'ember'],
    faces: ['bebas', 'anton', 'josefin'],
  },
  {
    genre: /western/i,
    scenes: [cast, dunes, road, mountains],
    moods: ['desert', 'ember', 'gold'],
    faces: ['anton', 'cinzel'],
  },
  {
    genre: /action|adventure|war|martial/i,
    scenes: [cast, mountains, dunes, skyline, alley, castle],
    moods: ['ember', 'desert', 'gold', 'ice', 'neon'],
    faces: ['anton', 'bebas'],
  },
  {
    genre: /music|talk|reality|game|show/i,
    scenes: [stage, lights],
    moods: ['neon', 'cosmos', 'ember'],
    faces: ['montserrat', 'abril', 'anton'],
  },
  {
    genre: /comed/i,
    scenes: [cast, cast, houses, balloons, stage, hill, road, houses],
    moods: ['citrus', 'summer', 'candy', 'moss'],
    faces: ['abril', 'montserrat', 'fredoka'],
  },
  {
    genre: /docu|histor|bio|sport|travel/i,
    scenes: [mountains, sea, planet, castle, road],
    moods: ['ice', 'gold', 'moss', 'desert'],
    faces: ['josefin', 'playfair', 'cormorant'],
  },
  {
    genre: /.*/,
    scenes: [cast, cast, sea, hill, profile, road, doorway, lights, skyline, houses],
    moods: ['dawn', 'gold', 'ice', 'moss', 'ember', 'desert', 'lagoon'],
    faces: ['playfair', 'cormorant', 'josefin', 'italic'],
  },
];

function mannerOf({genres}: ArtOf): Manner {
  // The order of the table decides, not that of the genres: "Comedy Horror" goes to the horror
  // row, which comes first. Without genres the text is empty, and the last pattern matches that
  // too, so a row is found as long as that one stays. With a g flag, test() would remember its
  // position between calls.
  const text = genres.join(' ');
  return MANNERS.find(({genre}) => genre.test(text)) as Manner;
}

/** All pictures of a title have the same colours and typeface. Each `view` is another picture. */
function begin(art: ArtOf, width: number, view = '') {
  const random = createRandom('art', art.id, art.title);
  const {scenes, moods: lights, faces} = mannerOf(art);
  const [mood, face, scene] = [random.pick(lights), random.pick(faces), random.pick(scenes)];
  const canvas = new Canvas(width, moods[mood], createRandom(art.id, view));
  // Without a view the title keeps its main scene. With one, the canvas stream picks again, and
  // cast is added twice, so it can come up even for horror, whose own list lacks it.
  return {canvas, face, scene: view ? canvas.random.pick([...scenes, cast, cast]) : scene};
}

/** Scenes whose sky has room for a title. */
const OPEN_SKIES = new Set<Scene>([forest, alley, hill, road, sea]);

/** A title's poster. `line` is small text below the name, such as a season. */
export function drawPoster(art: ArtOf, width: number, line?: string): string {
  const {canvas: c, scene, face} = begin(art, width, line);
  const {dark, light, accent} = c.mood;
  // The chance is drawn for open skies alone, and before the scene is drawn. A high title leaves
  // the scene in place; otherwise the scene moves up by 62 to make room below.
  const isHigh = OPEN_SKIES.has(scene) && c.random.chance(0.5);
  c.moved(`translate(0 ${isHigh ? 0 : -62})`, () => scene(c));

  const [name = '', rest] = art.title.split(/:\s*/);
  const below = line ?? rest;
  const isBlock = face === 'anton' || face === 'bebas';
  const title = setTitle(name, face, c.w * 0.82, isBlock ? 172 : 128, isBlock);
  // A low title is placed by its lower edge: 100 high with small text below, it runs from 436 to
  // 536, and the small text follows at 564.
  const top = isHigh ? 44 : (below ? 536 : 560) - title.height;
  if (isHigh) c.band(0, 260, [0, dark, 0.85], [0.5, dark, 0.45], [1, dark, 0]);
  else {
    const from = top - 130;
    // Turns a height in the picture into an offset within the band. With top 436 the band runs
    // from 306 to 600, so 436 becomes 130 / 294, or 0.44, and the darkening follows the title.
    const at = (y: number) => r((y - from) / (600 - from), 100);
    c.band(
      from,
      600 - from,
      [0, dark, 0],
      [at(top), dark, 0.72],
      [at(top + title.height * 0.6), dark, 0.95],
      [1, dark],
    );
  }
  c.add(`<g fill="${mix(light, '#ffffff', 0.5)}">`, title.draw(c.w / 2, top), '</g>');
  if (below) {
    const small = setLine(below, 'small');
    // The width of the line is measured at size 1. On a poster 400 wide, a line of 25 gets 320 /
    // 25 = 12.8 and starts at x 40.
    const size = Math.min(15, (c.w * 0.8) / small.width);
    const x = (c.w - small.width * size) / 2;
    c.add(`<g fill="${accent}">`, small.draw(x, top + title.height + 28, size), '</g>');
  }
  return c.toString();
}

/** A picture without text. `number` tells the pictures of a gallery apart. */
export function drawBackdrop(art: ArtOf, width: number, number = '0'): string {
  const {canvas, scene} = begin(art, width, `backdrop ${number}`);
  scene(canvas);
  return canvas.toString();
}

/** Scenes that aren't used for episodes. */
const SYMBOLS = new Set<Scene>([profile, portal]);

/** An episode's picture: a scene of the show, enlarged and sometimes mirrored. */
export function drawStill(art: ArtOf, width: number, episodeId: number): string {
  const {canvas: c, scene} = begin(art, width, `episode ${episodeId}`);
  const shown = SYMBOLS.has(scene) ? cast : scene;
  const zoom = shown === cast ? 1 : 1 + c.random.next() * 0.5;
  const way = c.random.pick([1, -1]);
  // Keeps the enlarged scene over the whole width. At width 1000, zoom 1.2 and a draw of 0.5 it
  // runs from -100 to 1100. Mirrored, x counts backwards, so it starts at 1100 and ends at -100.
  const left = way > 0 ? -(zoom - 1) * c.random.next() * c.w : c.w + (zoom - 1) * c.random.next() * c.w;
  // The shift upwards leaves height 380 where it was: at zoom 1.2, 380 * 1.2 - 76 = 380. The scene
  // then reaches from -76 to 644, past both edges.
  c.moved(`translate(${r(left)} ${r(-(zoom - 1) * 380)})scale(${r(way * zoom, 100)} ${r(zoom, 100)})`, () =>
    shown(c),
  );
  return c.toString();
}

/** The picture to share after rating an episode. */
export function drawShareCard(art: ArtOf, line: string, stars: number): string {
  const {canvas: c, scene, face} = begin(art, 600, line);
  const {dark, light, accent} = c.mood;
  scene(c);
  c.band(0, c.h, [0, dark, 0.2], [0.45, dark, 0.35], [1, dark, 0.95]);
  const title = setTitle(art.title, face, 480, 150);
  c.add(`<g fill="${light}">`, title.draw(300, 440 - title.height), '</g>');
  const small = setLine(line, 'small', -0.18);
  const size = Math.min(22, 500 / small.width);
  c.add(`<g fill="${light}" opacity=".8">`, small.draw(300 - (small.width * size) / 2, 482, size), '</g>');
  // Five stars, 44 apart from 212 to 388, are centred on 300. A fraction lights its star whole:
  // 3.5 lights four.
  for (let each = 0; each < 5; each++) {
    c.moved(`translate(${212 + each * 44} 532)scale(.42)`, () =>
      c.path(STAR, each < stars ? accent : light, each < stars ? 1 : 0.22),
    );
  }
  return c.toString();
}
