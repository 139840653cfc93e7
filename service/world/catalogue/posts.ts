/*
 * Writes the blog from the editions' material and the world's shows, which must be there first.
 * Four makers turn each edition into drafts, which are sorted by age, numbered and stored; a few
 * posts with fixed ids follow. Setting a draft's text also yields the shows and movies it
 * mentions, and from these a post gets its tags, its picture and what it is about. The body of an
 * article is put together only when it is first read.
 */
import type {Author, Category, PostExtras} from '#/sdk/blog/types';
import {createRandom} from '../random';
import {DAY, dateTimeOf, HOUR} from '../time';
import {refOf, type StoredPost, type StoredShow, type World} from '../types';
import {editorsArticle} from './editorsArticle';
import {EDITIONS, type Edition, linesOf, type Section} from './material/editions';
import {testArticle} from './testArticle';
import {encode, setText, type TextSet} from './text';
import {slugOf} from './titles';

/**
 * The position of a section is part of its category id, so a new order would renumber the
 * categories.
 */
const SECTIONS: Section[] = ['news', 'guides', 'features', 'radio'];

/** Pages that stand beside the articles. */
const PAGES = 2848;
/** Marks articles that link to another site. The app doesn't show its name. */
const LINK = 7;
/**
 * Given to the last special post in place of a section's category.
 */
const FILMS = 8;

/**
 * In the second edition, features get 100 + 10 + 2 = 112. A section without a name is left out,
 * but the others keep their numbers. The three fixed categories have no language, so a search by
 * language and section doesn't find them.
 */
export const CATEGORIES: (Category & {slug: string; language?: string; section?: Section})[] = [
  {id: PAGES, name: 'Pages', slug: 'pages'},
  {id: LINK, name: 'Link', slug: 'link'},
  {id: FILMS, name: 'Films & series', slug: 'films-series'},
  ...EDITIONS.flatMap(({language, categories}, edition) =>
    SECTIONS.flatMap((section, index) => {
      const name = categories[section];
      return name ? [{id: 100 + edition * 10 + index, name, slug: slugOf(name), language, section}] : [];
    }),
  ),
];

export const categoryOf = (id: number) => CATEGORIES.find(each => each.id === id);
/**
 * Undefined if the edition doesn't name the section; addPost then files the post under Pages.
 */
export const categoryIn = (language: string, section: Section) =>
  CATEGORIES.find(each => each.language === language && each.section === section);

/**
 * A post's author is chosen by the place of its edition in EDITIONS, so there must be at least as
 * many authors as editions.
 */
export const AUTHORS: Author[] = [
  'Odile Marchepied',
  'Basile Tournesol',
  'Hattie Quillfeather',
  'Jorinde Wolkenstein',
  'Ciro Pomelo',
].map((name, index) => ({id: index + 1, name}));

/**
 * What the makers below hand to addPost, which adds the id, date, views and categories.
 */
interface Draft {
  edition: Edition;
  section: Section;
  title: string;
  excerpt: string;
  text: TextSet;
  /** Days since it came out. */
  age: number;
  /**
   * Comes before the picture of the first show in the text, which in turn comes before a picture
   * made for the post's id.
   */
  picture?: string | null;
  tags?: string[];
  /**
   * An external link here also puts the post in the Link category.
   */
  extras?: PostExtras;
  /**
   * Finished references such as person.12, added after those to the shows and movies in the text.
   */
  about?: string[];
}

/** Fills the blog in all its languages, numbered as the articles came out. */
export function addPosts(world: World): void {
  const drafts = EDITIONS.flatMap(edition => [
    ...featuresOf(world, edition),
    ...newsOf(world, edition),
    ...guidesOf(world, edition),
    ...broadcastsOf(world, edition),
  ]);
  // Oldest first, so a higher id means a newer article: of two drafts aged 7 and 1 days, the first
  // gets the lower id.
  drafts.sort((one, other) => other.age - one.age);
  drafts.forEach((draft, index) => {
    addPost(world, index + 1, draft);
  });
  addSpecialPosts(world);
}

function addPost(world: World, id: number, draft: Draft): StoredPost {
  const {edition, section, title, excerpt, text, age, tags = [], extras, about = []} = draft;
  const {language} = edition;
  const random = createRandom('post', language, title);
  const genres = [...text.shows].flatMap(({facts}) => Object.keys(facts.genres ?? {}));
  const [show] = text.shows;
  const link = extras?.external_link ? [LINK] : [];
  // Kept outside the post so that the getter below can fill it once and reuse it.
  let rendered: string | undefined;
  // Only a feature under two days old, or news under ten days old with some luck, is sticky. Views
  // shrink with age: 3000 drawn for a post of 30 days become 1500. Without extras, acf is false
  // for every fourth id and an empty object otherwise, so readers must cope with both.
  const post: StoredPost = {
    id,
    language,
    title,
    excerpt,
    tags: [...new Set([...tags, ...genres])],
    isSticky: section === 'features' ? age < 2 : section === 'news' && age < 10 && random.chance(0.7),
    views: Math.round(random.between(300, 9000) / (1 + age / 30)),
    about: [
      ...[...text.shows].map(each => refOf('show', each.id)),
      ...[...text.movies].map(each => refOf('movie', each.id)),
      ...about,
    ],
    facts: {
      id,
      date: dateTimeOf(world.now() - age * DAY - random.between(1, 9) * HOUR).replace(' ', 'T'),
      link: `${world.host}/article/${slugOf(title)}/`,
      title: {rendered: encode(title)},
      excerpt: {rendered: `<p>${encode(excerpt)}</p>\n`},
      // Most are never read.
      get content() {
        // Runs on the first read, and copying the facts by spreading them counts as one. The
        // further shows are therefore those in the world at that moment. Radio posts go without
        // them.
        rendered ??= text.html + (section === 'radio' ? '' : furtherShows(world, edition, title));
        return {rendered};
      },
      author: EDITIONS.indexOf(edition) + 1,
      categories: [categoryIn(language, section)?.id ?? PAGES, ...link],
      jetpack_featured_media_url:
        draft.picture ??
        show?.facts.images?.show ??
        `${world.host}/pictures/posts?id=${id}&width=1600&height=900`,
      acf: extras ?? (id % 4 === 0 ? false : {}),
    },
  };
  world.posts.set(id, post);
  return post;
}

/** Authors end with what else one could watch, which makes articles as long as they really are: some 24 KB. */
function furtherShows(world: World, edition: Edition, title: string): string {
  const remarks = linesOf(edition.remarks);
  // A generator of its own keeps this choice independent of when, and in what order, articles are
  // read.
  const shows = createRandom('further', edition.language, title).some([...world.shows.values()], 23);
  // Remarks go round: with five of them, the sixth show gets the first again.
  const lines = shows.flatMap((show, place) => [
    `### ${show.title} – ${show.facts.network}`,
    `{photo: ${show.title} | ${show.facts.network}}`,
    withFacts(show, remarks[place % remarks.length] ?? ''),
  ]);
  return setText(world, lines).html;
}

function featuresOf(world: World, edition: Edition): Draft[] {
  return edition.features
    .trim()
    .split('\n\n')
    .map((article, index) => {
      // A blank line ends an article, so there can be none inside it. Its first line is the title,
      // its second the excerpt, and the rest is text.
      const [title = '', excerpt = '', ...lines] = article.split('\n');
      return {
        edition,
        section: 'features',
        title: title.replace('# ', ''),
        excerpt,
        text: setText(world, lines),
        age: 1 + index * 6,
      };
    });
}

/** News on a few shows each. Only shows that haven't ended get another season. */
function newsOf(world: World, edition: Edition): Draft[] {
  const random = createRandom('news', edition.language);
  // Shows are taken out of this list as they get their news, so none appears twice in the news of
  // one edition.
  const left = random.some([...world.shows.values()], world.shows.size);
  const templates = linesOf(edition.news).map(line => line.split(' | '));
  // Goes through the templates four times. With five templates, index 7 uses the third one, and
  // its news is 0.1 + 7 * 2.3 = 16.2 days old.
  return Array.from({length: 4 * templates.length}, (_, index): Draft[] => {
    const place = index % templates.length;
    const isFarewell = place === templates.length - 1;
    // The first template needs a show that hasn't ended and the last, a farewell, one that has;
    // those between take whichever comes next.
    const at = left.findIndex(
      ({facts}) => (place > 0 && !isFarewell) || (facts.status === 'Ended') === isFarewell,
    );
    const [show] = at < 0 ? [] : left.splice(at, 1);
    // When no fitting show is left, the item is dropped and the ages of the others stay as they
    // are.
    if (!show) return [];
    const [title = '', excerpt = '', text = ''] = (templates[place] ?? []).map(part => withFacts(show, part));
    // The photo goes after the first paragraph, and the show itself comes at the end.
    const paragraphs = text.split(' / ');
    return [
      {
        edition,
        section: 'news',
        title,
        excerpt,
        text: setText(world, [
          ...paragraphs.slice(0, 1),
          `{photo: ${show.title} | ${show.facts.network}}`,
          ...paragraphs.slice(1),
          `{show: ${show.title}}`,
        ]),
        age: 0.1 + index * 2.3,
        about: show.cast.slice(0, 2).map(({person_id}) => `person.${person_id}`),
        extras: extrasOfNews(show, index, edition.language),
      },
    ];
  }).flat();
}

/** Some news has a trailer, and some, except in French, links to another site. */
function extrasOfNews({facts}: StoredShow, index: number, language: string): PostExtras | undefined {
  // Trailers fall on 1, 7, 13 and so on, links on 5, 14, 23. The two never meet, since they leave
  // different remainders when divided by 3.
  if (index % 6 === 1) return {youtube_url: `https://www.youtube.com/watch?v=${facts.trailer}`};
  if (index % 9 === 5 && language !== 'fr') return {external_link: facts.resource_url};
  return undefined;
}

function guidesOf(world: World, edition: Edition): Draft[] {
  const remarks = linesOf(edition.remarks);
  return linesOf(edition.guides).map((line, index) => {
    // The genre is the key under which shows list it in their facts, and it also becomes the tag
    // of the guide.
    const [genre = '', title = '', excerpt = '', opening = '', end = ''] = line.split(' | ');
    const random = createRandom('guide', edition.language, genre);
    const shows = random.some(
      [...world.shows.values()].filter(({facts}) => facts.genres?.[genre]),
      5,
    );
    // Starting at the guide's own index lets neighbouring guides open with different remarks.
    const parts = shows.flatMap((show, place) => [
      `## [[${show.title}]] – ${show.facts.network}`,
      withFacts(show, remarks[(index + place) % remarks.length] ?? ''),
      `{show: ${show.title}}`,
    ]);
    const text = setText(world, [opening, ...parts, end]);
    return {edition, section: 'guides', title, excerpt, text, age: 3 + index * 7, tags: [genre]};
  });
}

/** What the radio sent, by programme. */
function broadcastsOf(world: World, edition: Edition): Draft[] {
  return linesOf(edition.radio ?? '').map((line, index, lines) => {
    const [programme = '', title = '', excerpt = ''] = line.split(' | ');
    // Counts the programme's lines from this one to the end, so of three broadcasts the first
    // listed is number 3 and the last number 1.
    const number = lines.slice(index).filter(each => each.startsWith(programme)).length;
    // Ages spread over three groups 21 days apart: index 4 gives 2 + 21 + 2 = 25 days. Every
    // fourth broadcast has a timecode.
    return {
      edition,
      section: 'radio',
      title,
      excerpt,
      text: setText(world, [excerpt, 'Une émission à écouter les yeux fermés, ou en faisant la vaisselle.']),
      age: 2 + (index % 3) * 21 + index / 2,
      tags: [programme],
      picture: `${world.host}/pictures/posts?id=${500 + index}&width=1600&height=900`,
      extras: {
        podcast_url: `${world.host}/stream/${programme}-${number}.wav`,
        podcast_is_live: false,
        podcast_title: title,
        podcast_picture: `${world.host}/pictures/posts?id=${500 + index}&width=600&height=600`,
        ...(index % 4 === 0 && {timecode: '00:30'}),
      },
    };
  });
}

/**
 * Fills the placeholders of a template from one show. With 3 seasons so far, {season} becomes 4; a
 * missing actor or an unknown name leaves nothing.
 */
function withFacts({title, cast, facts}: StoredShow, text: string): string {
  const values: Record<string, string> = {
    title,
    a: cast[0]?.actor ?? '',
    b: cast[1]?.actor ?? '',
    maker: facts.showrunners?.[0]?.name ?? '',
    network: facts.network ?? '',
    season: String(Number(facts.seasons) + 1),
  };
  // Matches only a single word in braces, so marks such as {photo: …} and {show: …} pass through
  // to setText.
  return text.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? '');
}

/**
 * The app knows the first three by their ids. The third is for administrators, who test with it how articles are
 * displayed; the last shows how editors really write.
 */
function addSpecialPosts(world: World): void {
  const [edition] = EDITIONS;
  if (!edition) return;
  // Calling these radio posts keeps further shows from being added to their text. Their ids must
  // stay above those of the numbered articles, as storing a post replaces one with the same id.
  const add = (id: number, title: string, excerpt: string, html: string, extras?: PostExtras) =>
    addPost(world, id, {
      edition,
      section: 'radio',
      title,
      excerpt,
      text: {html, shows: new Set(), movies: new Set()},
      age: 900,
      extras,
    });
  const voices = 'Des séries, des films et des voix, jour et nuit.';
  add(7281, 'La radio en direct', voices, `<p>${voices}</p>`, {podcast_url: 'live', podcast_is_live: true});
  const help = add(
    17_351,
    'Comment lier son compte Netflix à Tellvantis ?',
    'Il faut un ordinateur et deux minutes.',
    `<ol><li>Sur un ordinateur, installez notre extension.</li><li>Ouvrez Netflix et choisissez votre profil.</li><li>Cliquez sur notre logo&nbsp;: ce que vous regardez est coché tout seul.</li></ol>`,
  );
  // Replaces the radio category that addPost gave it; the live radio post above keeps its own.
  help.facts.categories = [PAGES];
  const test = add(
    14_958,
    'Admin - Tests article',
    'Everything that an article can hold.',
    testArticle(world),
  );
  test.facts.categories = [PAGES];
  const written = add(
    14_959,
    'A winter by the sea',
    'Three shows, and not one dry sock.',
    editorsArticle(world),
  );
  // Set afterwards, since addPost takes the language from the first edition and encodes the title,
  // which here has to hold markup. The post's plain title stays without it.
  written.language = 'en';
  written.facts.title.rendered = 'A winter <em>by the sea</em>';
  written.facts.categories = [FILMS];
}
