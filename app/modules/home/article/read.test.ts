/*
 * Checks how an article is read by turning the blocks of `readArticle` into short lines of text,
 * which are easier to compare than nested objects. `tell` writes one block, and calls itself
 * through quotes and table cells for the blocks they hold; `told` and `partOf` write the words
 * with their look. The last test goes through a whole seeded blog and compares words alone, for
 * which `wordsIn` takes the place of `tell`.
 */
import type {Post} from '#/sdk/blog/types';
import {createService} from '#/service';
import type {Block, Cell, Line} from './blocks';
import {readArticle} from './read';

const host = 'https://site.example';
const radioHost = 'https://stream.example';
/**
 * The reader gives all rows known so far after each part, so only its last value is the whole
 * article. That value comes even for empty markup, as an empty list.
 */
const read = (html: string, isFrench = false): Block[] =>
  [...readArticle(html, {host, radioHost, isFrench})].at(-1) ?? [];

/**
 * The signs are the same on both sides of a part: "*" for bold, "/" for italic, brackets for a
 * link. Two bold parts in a row therefore show "**" where they meet, as in "*x**", where the line
 * break is a bold part of its own.
 */
const partOf = (part: Line[number]) => {
  const {isBold, isItalic, link} = part.look;
  const shown = 'text' in part ? part.text : `(${part.badge.alt} ${part.badge.width})`;
  const styled = `${isBold ? '*' : ''}${isItalic ? '/' : ''}`;
  return `${styled}${link ? `[${shown}]` : shown}${styled}`;
};
/**
 * A picture of a gallery may have no caption. It then counts as an empty line, which leaves the
 * space at the end of "b ".
 */
const told = (line: Line = []) => line.map(partOf).join('');

const fileOf = ({src}: {src: string}) => src.replace(`${host}/`, '');
/** "+" stands for another column that a cell takes, "…" for a cell that goes on below. */
const tellCell = ({blocks, span, goesOn}: Cell) =>
  `${blocks.map(tell).join(' / ')}${'+'.repeat(span - 1)}${goesOn ? '…' : ''}`;

/** A block as a line of text. */
function tell(block: Block): string {
  switch (block.kind) {
    case 'heading':
      return `${'#'.repeat(block.order)} ${block.lines.map(told).join(' | ')}`;
    case 'text':
      // Depths 0 and 1 both stand at the margin, and depth 2 is set in by two spaces, as in "  •
      // D". Without the lower bound, depth 0 would ask for -1 repeats, which throws.
      return `${'  '.repeat(Math.max(0, block.depth - 1))}${block.marker ? `${block.marker} ` : ''}${told(block.text)}`;
    case 'quote':
      return `> ${block.blocks.map(tell).join(' / ')}`;
    case 'table':
      // A cell that goes on below leaves an empty one in the next row: "2019…" is followed there
      // by " | 1899 | 1". The cell with a colspan of "100%" ends as "B++", cut to the three
      // columns of its table.
      return block.rows.map(cells => cells.map(tellCell).join(' | ')).join(' // ');
    case 'picture':
      // Width and ratio are written even when undefined, so a picture whose size is unknown has to
      // say so twice. The ratio is height by width: 400 / 800 gives 0.5.
      return `picture ${fileOf(block.picture)} ${block.picture.width} ${block.picture.ratio}`;
    case 'gallery':
      return `gallery ${block.pictures.map(({picture, caption}) => `${fileOf(picture)} ${told(caption)}`).join(', ')}`;
    default:
      // The values come in the order in which the block's keys were set, so another order of keys
      // changes the expected text. `join` writes an undefined value as nothing.
      return Object.values(block).join(' ');
  }
}

/**
 * Written as an entity, so the parser has to turn it into "–" before a heading can be parted
 * there. The table expects the first dash between words to part a heading; a later one, one at the
 * start, or one between years without spaces stays in the text.
 */
const dash = '&#8211;';
const show = '<a href="/serie/dark">Dark</a>';

test('a picture is called by its caption, unless its author has described it', () => {
  // Captions are rows too, so blocks other than pictures are dropped before the names are
  // compared.
  const names = read(
    '<figure><a href="/b"><img src="a"></a><figcaption>A <b>map</b></figcaption></figure><figure><img src="b" alt="B"><figcaption>C</figcaption></figure>',
  ).flatMap(block => (block.kind === 'picture' ? block.picture.alt : []));
  expect(names).toEqual(['A map', 'B']);
});

// After the name and the markup come the rows expected, one string for each block. In the
// countdown, three items start the count at 3; `value="7"` then sets the second to 7, and the step
// of -1 makes the third 6. In the card without an end, the second card clears the one held, so the
// end mark finds none and "A" stays.
test.each<[name: string, html: string, ...shown: string[]]>([
  ['headings on two lines', `<h3>Dark ${dash} Season 2</h3>`, '### Dark | Season 2'],
  ['all parts of a heading', `<h3>A ${dash} B ${dash} C</h3>`, '### A | B – C'],
  ['a heading that begins with a dash', `<h3>${dash} Dark</h3>`, '### – Dark'],
  ['years in a heading', `<h2>From 2019${dash}2021</h2>`, '## From 2019–2021'],
  ['a heading with a link', `<h2 class="x">${show} ${dash} Season 2</h2>`, '## [Dark] | Season 2'],
  ['a comma after the link', `<h2>${show}, by the sea</h2>`, '## [Dark] | by the sea'],
  ['words around links', `<h3>See ${show} or ${show} now</h3>`, '### See [Dark] | or [Dark] now'],
  [
    'small pictures in a heading',
    `<h3><a href="/x"><img src="a" alt="A" style="width: 40px;"></a> ${show}</h3>`,
    '### [(A 44)] [Dark]',
  ],
  [
    'large pictures of a heading in a row of their own',
    '<h2><img src="a" style="width: 800px"> Dark</h2>',
    ...['picture a 800 undefined', '## Dark'],
  ],
  ['words across lines and elements', '<p>One\ntwo<br/> <b>three</b>\n</p>four', 'One two\n*three*', 'four'],
  ['nothing that is empty', '<p> <span></span></p><p>&nbsp;</p><div title="a/b"></div>'],
  ['bold up to its end', '<p><strong>x<br></strong> y</p>', '*x**\n*y'],
  [
    'numbers and nested lists',
    '<ol start="3"><li><p>A</p><p>B</p></li><li>C<ul><li>D</li></ul></li></ol>',
    ...['3) A', 'B', '4) C', '  • D'],
  ],
  [
    'countdowns and numbered headings',
    `<ol reversed><li><h3>Dark ${dash} 2017</h3><p>A</p></li><li value="7">B</li><li>C</li></ol>`,
    ...['### 3) Dark | 2017', 'A', '7) B', '6) C'],
  ],
  [
    'powers and footnotes',
    '<p>10<sup>-6</sup>, H<sub>2</sub>O, 2019<sup><a href="#1">1</a></sup></p>',
    '10⁻⁶, H₂O, 2019¹',
  ],
  ['tables', '<table><tr><th>Day</th><td>Mon</td></tr></table>', '*Day* | Mon'],
  [
    'cells of tables under their head',
    `<table><caption>A</caption><tr><th>Year</th><th colspan="2">Show</th></tr>
      <tr><td rowspan="2">2019</td><td>Dark</td><td>2</td></tr><tr><td>1899</td><td>1</td></tr>
      <tr><td colspan="100%">B</td></tr></table>`,
    ...['A', '*Year* | *Show*+ // 2019… | Dark | 2 //  | 1899 | 1 // B++'],
  ],
  ['plain quotes', '<blockquote><p>A</p><cite>B</cite></blockquote>', '> A / /B/'],
  ['quotes with a style', '<blockquote class="is-style-large has-media"><p>A</p></blockquote>', '> A'],
  [
    'posts from elsewhere',
    'A<blockquote class="twitter-tweet"><p>B</p></blockquote><script>C</script>D',
    ...['A', 'post <blockquote class="twitter-tweet"><p>B</p></blockquote>', 'D'],
  ],
  [
    'no part of such a post that could run or lead away by itself',
    `<blockquote class="a-tweet" onClick="b"><p ONLOAD=c lang="en">B &lt;C</p><SCRIPT>d</SCRIPT><svg/onload=e></svg><iframe srcdoc="f"></iframe><meta http-equiv="refresh" content="0;url=//g"><!--><img src="h" onerror=h><noscript><p title="</noscript><img onerror=i>"></p></noscript></blockquote>`,
    'post <blockquote class="a-tweet"><p lang="en">B &lt;C</p><img src="h"></blockquote>',
  ],
  [
    'pictures by their size',
    '<figure><img src="a" width="1024" height="512" data-orig-size="800,400"><figcaption>A</figcaption></figure>',
    ...['picture a 800 0.5', 'A'],
  ],
  [
    'pictures that load late, and those behind words',
    '<img src="data:image/gif;base64,R0" data-src="/a.jpg" width="100%"><div class="wp-block-cover" style="background-image:url(b)"><p>B</p></div>',
    ...['picture a.jpg undefined undefined', 'picture b undefined undefined', 'B'],
  ],
  ['smileys as text', '<p>A <img class="emoji" alt="🙂" src="a"> B</p>', 'A 🙂 B'],
  [
    'the name of a file apart from its button',
    '<a href="a">A</a><a href="a" class="wp-block-file__button">Load</a>',
    ...['[A]', '[Load]'],
  ],
  ['pictures without a size', '<p>A <img src="a"> B</p>', 'A', 'picture a undefined undefined', 'B'],
  [
    'galleries',
    '<ul class="wp-block-gallery"><li><img src="a"><figcaption>A</figcaption></li><li><img src="b"></li></ul>',
    'gallery a A, b ',
  ],
  [
    'the caption of a whole gallery below it',
    '<figure class="wp-block-gallery"><figure><img src="a"></figure><figcaption>A</figcaption></figure>',
    ...['gallery a ', 'A'],
  ],
  [
    'cards without their words for browsers',
    '<div class="show-embed" data-show-id="7" data-show-slug="dark"><p>A</p></div><p>B</p><span class="end-show-embed"></span>C',
    ...['show 7 dark', 'C'],
  ],
  [
    'all words after a card without an end',
    '<div data-movie-id="7"></div><p>A</p><iframe data-show-id="8"></iframe><span class="end-show-embed"></span>',
    ...['movie 7 ', 'A', 'show 8 '],
  ],
  [
    'podcasts and other sounds',
    `<iframe loading="lazy" src="${host}/radio?podcast=12&#038;start=01:30">A</iframe><audio controls><source src="b"></audio>`,
    ...['podcast 12 01:30', 'sound b'],
  ],
  [
    'videos, but no second player of the radio',
    '<iframe width="400" height="200" src="//video.example/1" /><p>A</p><iframe src="https://www.youtube.com/embed/a-B?rel=0"></iframe><iframe src="https://stream.example/player"></iframe><video src="/b.mp4"></video><iframe src="javascript:c"></iframe>',
    ...['frame https://video.example/1 0.5', 'A', 'video youtube a-B', `frame ${host}/b.mp4 0.5625`],
  ],
  [
    'players as high as their author set them, and none that only counts',
    '<iframe width="100%" height="152" src="/a"></iframe><iframe src="https://www.youtube.com/embed/videoseries?list=b"></iframe><iframe width="1" height="1" src="/c"></iframe>',
    ...[`frame ${host}/a 152`, 'frame https://www.youtube.com/embed/videoseries?list=b 0.5625'],
  ],
])('an article shows %s', (_, html, ...shown) => {
  // The whole list is compared, so a row too many, or one out of order, fails as well.
  expect(read(html).map(tell)).toEqual(shown);
});

// A comma doesn't part a French heading by itself: the third one is parted at its dash and keeps
// its comma.
test.each([
  [`Dark ${dash} la série`, '## Dark – la série'],
  [`Dark ${dash} la série, saison 2`, '## Dark – la série | saison 2'],
  [`Dark, la série ${dash} Saison 2`, '## Dark, la série | Saison 2'],
])('a French heading is parted at its comma: %s', (heading, shown) => {
  expect(read(`<h2>${heading}</h2>`, true).map(tell)).toEqual([shown]);
});

test('every word of every article of the blog is shown, once and in order', async () => {
  const service = createService({seed: 'small'});
  const answer = await service.fetch('http://service/article/wp-json/wp/v2/posts?per_page=1000');
  const posts: Post[] = await answer.json();
  // Without posts the loop below would check nothing and the test would pass.
  expect(posts.length).toBeGreaterThan(30);
  // Only runs of letters and digits count, so the signs that `partOf` adds make no words. Text
  // without any gives null, which is equal on both sides.
  const wordsOf = (text: string) => text.match(/[\p{L}\d]+/gu);
  for (const {content = {rendered: ''}} of posts) {
    // Cards and raised text go first, with all they hold, as removing only their tags would leave
    // their words behind. Raised digits such as "¹" match neither `\p{L}` nor `\d`, so the rows
    // have no word for them either. Tags become spaces to keep neighbours apart, and entities are
    // decoded last, so that a decoded "<" can't pass for a tag.
    const written = content.rendered
      .replace(/<div class="(show|movie)-embed".*?<\/div>/g, '')
      .replace(/<sup.*?<\/sup>/g, '')
      .replace(/<[^>]*>/g, ' ')
      .replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code));
    expect(wordsOf(read(content.rendered).map(wordsIn).join(' '))).toEqual(wordsOf(written));
  }
});

function wordsIn(block: Block): string {
  switch (block.kind) {
    // The marker of a list item is left out, since the number in "3)" isn't in the author's text.
    case 'text':
      return told(block.text);
    case 'gallery':
      return block.pictures.map(({caption}) => told(caption)).join(' ');
    case 'post':
      return block.html.replace(/<[^>]*>/g, ' ');
    // A numbered heading carries its number within its first line, so it is cut off here: "3)
    // Dark" counts as "Dark".
    case 'heading':
      return block.lines
        .map(told)
        .join(' ')
        .replace(/^\d\) /, '');
    case 'quote':
      return block.blocks.map(wordsIn).join(' ');
    // Cells are taken row by row, in the order of the markup. The empty cell under one that goes
    // on adds no words, so its text counts once.
    case 'table':
      return block.rows
        .flat()
        .flatMap(({blocks}) => blocks.map(wordsIn))
        .join(' ');
    // The name of a picture doesn't count: it may repeat the caption, and on the written side it
    // goes with the tag.
    default:
      return '';
  }
}
