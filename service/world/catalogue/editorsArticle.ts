/*
 * Builds one long blog article as HTML, meant to hold many of the forms that an editor and
 * embedded widgets produce. The first three shows of the world lend it their titles, slugs and
 * ids, so its links and cards lead to shows that exist. Small helpers write the picture addresses,
 * and the blocks are joined with blank lines into a single string. Nothing is stored, and the same
 * world gives the same article.
 */
import type {World} from '../types';

/** What today's editor of the blog writes, with all that its authors do to it. */
export function editorsArticle(world: World): string {
  const {host} = world;
  // The shows must be in the world before this is called. If one of the three is absent, the
  // article is an empty string instead of one with broken cards.
  const [ledger, ferry, club] = [1, 2, 3].map(id => world.shows.get(id));
  if (!ledger || !ferry || !club) return '';
  // The path comes without a host and with its ampersands written as `&#038;`, as they stand in
  // HTML. A reader must decode them to get `width` and `height`. Some blocks put `host` in front
  // and others do not, so both absolute and relative addresses occur.
  const file = (id: number, width = 800, height = 600) =>
    `/pictures/shows?id=${id}&#038;width=${width}&#038;height=${height}`;
  // Portrait format: the size in the attributes is the size asked for in the address.
  const poster = (id: number) => `<img width="400" height="600" src="${file(id, 400, 600)}" alt="" />`;
  // Blocks depend on their neighbours. The note link in the second block leads to the list at the
  // end. The first card is a `div` without an end mark, followed by a paragraph that must survive,
  // while the second is an `iframe` closed by a `span`. One gallery picture has its real address
  // in `data-src` and only a tiny image in `src`. The large table has seven columns: in its second
  // row the year comes from the `rowspan` above, and in the third a `colspan` of two fills the
  // gap.
  return [
    `<div class="wp-block-cover is-light" style="background-image:url(&quot;${host}${file(1, 1200, 600)}&quot;)"><div class="wp-block-cover__inner-container"><p class="has-text-align-center has-large-font-size">Three harbours, one winter</p></div></div>`,
    `<p>It cost 10<sup>6</sup> buckets of water<sup class="fn"><a href="#note" id="note-link">1</a></sup> and no <strike>tears</strike> <ins>plan</ins> at all <img draggable="false" role="img" class="emoji" alt="🌊" src="https://s.example/1f30a.svg" />.</p>`,
    `<div class="wp-block-group"><ol reversed class="wp-block-list"><li><h3 class="wp-block-heading">${club.title} &#8211; The cosy one</h3><p>For those who don’t like to get wet.</p></li><li><h3 class="wp-block-heading">${ferry.title} &#8211; The cold one</h3><p>Bring a coat.</p></li><li><h3 class="wp-block-heading">${ledger.title} &#8211; The wet one</h3><p>Bring another.</p></li></ol></div>`,
    `<h2 class="wp-block-heading"><img style="width: 600px" src="${host}${file(2)}" alt="" /> What it looked like</h2>`,
    `<figure class="wp-block-gallery has-nested-images columns-2"><figure class="wp-block-image"><a href="${host}/serie/${ledger.slug}"><img data-id="1" src="data:image/gif;base64,R0lGODlhAQABAAAAACw=" data-src="${file(1)}" alt="" /></a></figure><figure class="wp-block-image"><img data-id="2" src="${file(2)}" alt="" /><figcaption>The ferry, late</figcaption></figure><figcaption class="blocks-gallery-caption">All photos: the dog</figcaption></figure>`,
    '<h2 class="wp-block-heading">Who sends what, and when</h2>',
    `<figure class="wp-block-table"><table><thead><tr><th>Year</th><th colspan="2">Show, season</th><th>Episodes</th><th>Days at sea</th><th>Wet coats</th><th>Verdict</th></tr></thead><tbody><tr><td rowspan="2">2025</td><td>${ledger.title}</td><td>1</td><td>10</td><td>84</td><td>212</td><td>Magnificent</td></tr><tr><td>${ferry.title}</td><td>1</td><td>8</td><td>31</td><td>11</td><td>Unforgettable</td></tr><tr><td>2026</td><td>${ledger.title}</td><td>2</td><td>10</td><td colspan="2">nobody counted</td><td>Overwhelming</td></tr></tbody></table><figcaption class="wp-element-caption">Figures: the harbour office</figcaption></figure>`,
    `<figure class="wp-block-table"><table><tbody><tr><td>${poster(1)}</td><td>On the left the first season, which everybody remembers, and on the right the words that belong to it.</td></tr></tbody></table></figure>`,
    `<blockquote class="wp-block-quote is-style-large is-layout-flow"><p>We never filmed the sea. The sea filmed us.</p><figure class="wp-block-gallery"><figure class="wp-block-image"><img width="800" height="600" src="${file(1)}" alt="" /></figure><figure class="wp-block-image"><img width="800" height="600" src="${file(2)}" alt="" /></figure></figure><cite>The director</cite></blockquote>`,
    '<blockquote class="has-text-align-center"><p>Neither did we.</p></blockquote>',
    `<iframe style="border-radius:12px" width="100%" height="152" src="${host}/sound-track" loading="lazy"></iframe>`,
    '<figure class="wp-block-embed"><iframe width="500" height="281" src="https://www.youtube.com/embed/videoseries?list=harbours"></iframe></figure>',
    `<iframe src="${host}/counter" width="0" height="0" style="display:none;visibility:hidden"></iframe>`,
    `<blockquote class="instagram-media" data-instgrm-version="14" style="background:#FFF; border:0; border-radius:3px; margin:1px; max-width:540px; min-width:326px; padding:0; width:99.375%"><div style="padding:16px"><a href="https://photos.example/p/1" style="color:#3897f0">See this photo of the dog</a><p style="color:#777"><a href="https://photos.example/p/1">A photo shared by the dog</a></p></div></blockquote>`,
    `<div class="show-embed" data-show-id="${ledger.id}" data-show-slug="${ledger.slug}"></div>`,
    '<p>Even without its end mark, a card leaves these words alone.</p>',
    `<iframe data-show-slug="${ferry.slug}" data-show-id="${ferry.id}" class="show-embed" src="${host}/embed/show/${ferry.id}"></iframe><span class="end-show-embed"></span>`,
    `<div class="wp-block-file"><a id="file" href="${host}/map.pdf">The map of all harbours</a><a href="${host}/map.pdf" class="wp-block-file__button wp-element-button" download>Download</a></div>`,
    '<ol class="wp-block-footnotes"><li id="note">According to the bucket.</li></ol>',
  ].join('\n\n');
}
