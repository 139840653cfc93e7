import type {HomeBlock} from '#/sdk/home/types';
import {byMost, inLanguage, numberIn, viewerOf} from '../lookup';
import {posterOf} from '../records/parts';
import {byDate, postRecord} from '../records/posts';
import {shortShow} from '../records/shows';
import type {Call, Routes} from '../route';
import type {StoredShow, World} from '../world';
import {EDITIONS, type Edition, type Section} from '../world/catalogue/material/editions';
import {categoryIn} from '../world/catalogue/posts';
import {ratingOf} from '../world/marks';
import {followedShows, isOut} from '../world/progress';
import {DAY, dateOf} from '../world/time';
import {popularShows, similarTo} from './shows';

const CAROUSEL = 20;

export const home: Routes = {
  'GET home/blocks': ({world, query}) => ({blocks: blocksOf(world, editionIn(query.locale))}),

  'GET home/top': call => answerOf(call, thisWeek(call)),
  'GET home/popular': call => answerOf(call, popularShows(call)),
  'GET home/popular_platform': call => {
    const platformId = numberIn(call.query.platform_id, 0);
    return answerOf(
      call,
      popularShows(call).filter(({platformIds}) => platformIds.svods.includes(platformId)),
    );
  },
  /** Similar to the member's favourite show, or to the most followed one. */
  'GET home/reco': call => {
    const viewer = viewerOf(call);
    const followed = viewer ? [...followedShows(call.world, viewer)] : [];
    const liking = ({id}: StoredShow) =>
      ratingOf(viewer, 'show', id) + Number(viewer?.shows.get(id)?.favorited);
    const show = followed.sort(byMost(liking))[0] ?? popularShows(call)[0];
    if (!show) return {shows: [], show: null};
    const similar = similarTo(call.world, show, 3 * CAROUSEL).filter(({id}) => !viewer?.shows.has(id));
    return {...answerOf(call, similar), show: shortShow(call.world, show, viewer)};
  },
  'GET home/trailers': call => {
    const coming = thisWeek(call).filter(({facts}) => facts.next_trailer);
    return {
      videos: coming.slice(0, CAROUSEL).map((show, index) => {
        const slug = show.facts.next_trailer ?? '';
        return {
          id: show.id * 10,
          host: 'youtube',
          slug,
          url: `https://www.youtube.com/watch?v=${slug}`,
          title: `${show.title}: the new season`,
          date: dateOf(call.world.now() - (index + 1) * DAY),
          season: Number(show.facts.seasons),
          show: posterOf(show),
        };
      }),
    };
  },

  'GET home/popular_articles': ({world, query}) => ({
    articles: inLanguage([...world.posts.values()], query.locale)
      .sort(byMost(({views}) => views))
      .slice(0, numberIn(query.limit, 10))
      .map(post => postRecord(world, post)),
  }),
  'GET news/last': ({world, query}) => ({
    news: byDate(inLanguage([...world.posts.values()], query.locale))
      .slice(0, numberIn(query.number, 10))
      .map(post => postRecord(world, post)),
  }),
  'GET home/banner': ({world, query}) => {
    const banner = EDITIONS[numberIn(query.banner_id, 0)]?.banner ?? editionIn().banner;
    return {
      banner: {
        ...banner,
        image_url: `${world.host}/pictures/posts?id=77&width=1200&height=600`,
        dest_url: `${world.host}/quizz/18`,
      },
    };
  },
};

const editionIn = (language?: string): Edition => inLanguage(EDITIONS, language)[0] as Edition;

/** The most followed among the shows that are on right now. */
function thisWeek(call: Call): StoredShow[] {
  const now = call.world.now();
  return popularShows(call).filter(({episodes}) =>
    episodes.some(episode => isOut(episode, now) && episode.airs > now - 14 * DAY),
  );
}

function answerOf(call: Call, shows: StoredShow[]) {
  const viewer = viewerOf(call);
  return {
    total: shows.length,
    shows: shows.slice(0, CAROUSEL).map(show => shortShow(call.world, show, viewer)),
  };
}

/** The sections of the home, each kind at least once. */
function blocksOf(world: World, {language, home: titles}: Edition): HomeBlock[] {
  const section = (name: Section, more?: HomeBlock): HomeBlock[] => {
    const category = categoryIn(language, name);
    return category
      ? [{type: 'category', id: category.id, slug: category.slug, title: category.name, ...more}]
      : [];
  };
  const filled = (
    endpoint: HomeBlock['endpoint'],
    title: string,
    config?: HomeBlock['config'],
  ): HomeBlock => ({
    type: 'meta',
    endpoint,
    title,
    config,
  });
  const first = inLanguage([...world.posts.values()], language).find(({isSticky}) => !isSticky);
  return [
    ...section('news'),
    filled('top', titles.top),
    ...section('guides'),
    filled('popular_articles', titles.popular_articles),
    filled('reco', titles.reco),
    ...section('radio'),
    filled('trailers', titles.trailers),
    {type: 'tag', slug: 'crime', title: titles.crime},
    filled('banner', titles.banner, {banner_id: EDITIONS.findIndex(each => each.language === language)}),
    filled('popular_platform', titles.popular_platform, {platform_id: 1}),
    ...(first
      ? [{type: 'post' as const, id: first.id, slug: 'focus', title: titles.post, post_title: first.title}]
      : []),
    ...section('features', {
      partner: true,
      logo: `${world.host}/pictures/platforms?id=9&width=240&height=69`,
    }),
    filled('popular', titles.popular),
    {type: 'custom', slug: 'rules', title: titles.custom},
  ];
}
