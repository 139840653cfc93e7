/*
 * Builds one long HTML article out of fixed markup and links to things that the world already
 * holds. It looks up two shows, a movie and a post with a timecode first, and gives an empty
 * string if one of them is missing. Small helpers then make the pictures and links that the pieces
 * share, and `cardOf` adds the cards. The world has to be filled before the call, and nothing in
 * it is changed here.
 */
import {ofSeason} from '../marks';
import type {World} from '../types';
import {cardOf} from './text';

/** An article with all kinds of markup that the blog has used. */
export function testArticle(world: World): string {
  const {host} = world;
  // The ids 1 and 2 matter beyond being the first: `cardOf` chooses its markup by odd and even
  // ids, so these two shows bring both kinds of show card into the article.
  const [ledger, ferry] = [1, 2].map(id => world.shows.get(id));
  const movie = world.movies.get(1);
  // Takes the first match in the order in which posts were added. `acf` can be `false`, so that is
  // ruled out before its timecode is read. The post's id goes into both radio frames, one starting
  // at 00:00 and one at 01:30.
  const broadcast = [...world.posts.values()].find(({facts: {acf}}) => acf !== false && acf.timecode);
  if (!ledger || !ferry || !movie || !broadcast) return '';
  // `sizes` takes any attributes, not just width and height, and may be empty. The ampersands in
  // the address are written as entities because the result goes into the HTML as it is.
  const picture = (sizes: string) =>
    `<img ${sizes} src="${host}/pictures/shows?id=1&#038;width=1600&#038;height=900&#038;picked=2" alt="" />`;
  // The text is inserted as HTML without encoding, which lets a heading below put a picture inside
  // a link.
  const link = (path: string, text: string) => `<a href="${host}/${path}">${text}</a>`;
  const show = link(`serie/${ledger.slug}`, ledger.title);
  // Each entry becomes a line of its own, apart from the verse, which holds a line break itself.
  // The order counts at the end: the last paragraph speaks of the two empty ones directly above
  // it. Gallery pictures use shows 3 to 5 but are captioned 1 to 3, and the podcast logos are
  // named by the length of the name, so Deezer gets 6.jpg. The movie card in a `div` is spelled
  // out because `cardOf` makes only frames for movies.
  return [
    '<p>Headings, plain and with an attribute, on one line and on two:</p>',
    '<h2>A heading</h2>',
    '<h2 class="has-text-align-center">Second line after a dash &#8211; like this</h2>',
    `<h2>${show} &#8211; Saison 2</h2>`,
    `<h2>${show}, la série du port</h2>`,
    '<h3>A smaller heading &#8211; with its second line &#8211; and a third part</h3>',
    `<h3>${link(`serie/${ledger.slug}`, picture('width="24" height="24"'))} ${show} &#8211; Saison 2</h3>`,
    `<h3>${picture('width="24" height="24"')} Regarder ${show}</h3>`,
    `<h3>${picture('style="width: 40px; height: 40px"')} ${show} &#8211; Saison 3</h3>`,
    '<h4>A heading of the fourth order</h4>',
    `<p><strong>Strong</strong>, <em>slanted</em>, <b>bold</b>, <i>italic</i>. Pages of this site: a show, ${show}; an episode, ${link(`episode/${ledger.slug}/s02e05`, ofSeason(ledger, 2)[4]?.title ?? '')}; a movie, ${link(`film/${movie.id}-${movie.slug}`, movie.title)}; an article, ${link('article/1-the-first-one', 'the first one')}; a member, ${link('membre/ben', 'ben')}; a person, ${link('personne/1-somebody', 'somebody')}. And <a href="https://example.org/">another site</a>.</p>`,
    '<ul><li>A list</li><li>of two things, of which the second takes more than a single line<ul><li>and has one of its own</li></ul></li></ul>',
    '<ol start="9"><li>Ninth</li><li>Tenth</li><li>Eleventh</li></ol>',
    `<figure class="wp-block-image">${picture('width="1024" height="576" data-orig-size="1600,900"')}<figcaption>By its original size</figcaption></figure>`,
    `<figure class="wp-block-image">${picture('width="300" height="600" sizes="(max-width: 300px) 100vw, 300px"')}<figcaption>Twice as high as wide</figcaption></figure>`,
    `<p>${picture('')}</p>`,
    `<figure class="wp-block-gallery">${[3, 4, 5]
      .map(
        number =>
          `<figure class="wp-block-image"><img width="800" height="600" src="${host}/pictures/shows?id=${number}&#038;width=800&#038;height=600" alt="" /><figcaption>Number ${number - 2} of a gallery</figcaption></figure>`,
      )
      .join('')}</figure>`,
    '<hr class="wp-block-separator" />',
    '<table><tbody><tr><th>Day</th><th>On television</th></tr><tr><td>Monday</td><td>Nothing, as ever</td></tr></tbody></table>',
    '<pre class="wp-block-verse">A verse keeps its lines,\n   and the blanks before them.</pre>',
    '<p style="text-align: center">In the middle, <u>underlined</u> and <s>struck</s>.</p>',
    '<blockquote>A quote without attributes, on &laquo;&nbsp;its own&nbsp;&raquo; line.</blockquote>',
    '<blockquote class="wp-block-quote"><p>A quote has a line at its side.</p><cite>Somebody</cite></blockquote>',
    `<blockquote class="twitter-tweet"><p lang="en" dir="ltr">A post from elsewhere is a small page of its own. <a href="https://posts.example/hashtag/harbour">#harbour</a></p>&mdash; Ben (${link('membre/ben', '@ben')}) <a href="https://posts.example/1">March 9, 2026</a></blockquote> <script async src="https://posts.example/widgets.js" charset="utf-8"></script>`,
    cardOf(world, ledger.title),
    cardOf(world, ferry.title),
    cardOf(world, movie.title),
    `<div class="movie-embed" data-movie-id="${movie.id}" data-movie-slug="${movie.id}-${movie.slug}"><p>${movie.title}</p></div><span class="end-movie-embed"></span>`,
    `<p>&Agrave; &eacute;couter en podcast :<br />${['Deezer', 'Spotify', 'Apple Podcasts'].map(name => `<a href="https://podcasts.example/${name}"><img width="96" height="32" src="${host}/platforms/${name.length}.jpg" alt="${name}" /></a>`).join(' ')}</p>`,
    `<iframe loading="lazy" src="${host}/radio?podcast=${broadcast.id}&#038;start=00:00" width="100%" height="170"></iframe>`,
    `<iframe loading="lazy" src="${host}/radio?podcast=${broadcast.id}&#038;start=01:30" width="100%" height="170"></iframe>`,
    `<audio controls src="${host}/stream/interview.wav"></audio>`,
    '<iframe width="560" height="315" src="https://www.youtube.com/embed/aaaaaaaaaaa" allowfullscreen></iframe>',
    `<figure class="wp-block-embed"><iframe width="400" height="300" src="${host}/map"></iframe><figcaption>Another page within this one</figcaption></figure>`,
    '<meta itemprop="url" content="/" />',
    '<p>   </p><p><span></span></p>',
    '<p>Above this line are two empty paragraphs that nobody should see.</p>',
  ].join('\n');
}
