/*
 * Feeds the parsers with damaged, differently written and well-formed answers, and checks what is
 * left of them. The parsers are called directly, first with their fallback and then with the
 * value, so no request is made. Together the tests hold two promises: a bad part is dropped where
 * it stands, and good or unknown parts come through.
 */
import {post} from '../blog/schema';
import {member, memberStats, notification} from '../members/schema';
import {timelineDay} from '../planning/schema';
import {episode, poster, show, showToWatch} from '../shows/schema';
import {list, parseAnswer} from './schema';

const pilot = {id: 1, code: 'S01E01', season: 1, show: {id: 7, title: 'Low Orbit'}};
/**
 * These cover nothing, empty and filled text, a number, a boolean, a record and a list. None is a
 * usable date or a readable show, on which the expected lengths below depend.
 */
const odds = [null, undefined, '', 'text', 0, true, {}, []];

test.each(odds)('one odd record takes nothing down: %j', odd => {
  const spoilt = {
    ...pilot,
    title: odd,
    platform_links: odd,
    subtitles: odd,
    watched_by: [{id: 3, login: odd}, odd],
  };
  // Only the first of the three entries survives: a bare odd value is no episode, and an episode
  // whose show can't be read is dropped whole.
  const episodes = list(episode())([])([spoilt, odd, {...pilot, show: odd}]);
  expect(episodes).toHaveLength(1);
  // The defaults let a list that was left out and one that came empty pass alike, since which of
  // the two happens depends on the odd value.
  const {title, platform_links = [], subtitles = [], watched_by} = episodes[0] ?? {};
  expect([typeof title, platform_links, subtitles]).toEqual(['string', [], []]);
  // The same rule holds one level down: the bare odd entry goes, while the one with an id stays
  // and gets a text as its login.
  expect(watched_by).toEqual([{id: 3, login: expect.any(String)}]);

  expect(show()({id: 7, user: {status: 100, next: odd}})).toMatchObject({id: 7, user: {status: 100}});
  // An odd date costs the whole day, odd events only the events.
  expect(list(timelineDay())([])([odd, {date: odd, events: []}, {date: '2026-03-12', events: odd}])).toEqual([
    {date: '2026-03-12', events: []},
  ]);
});

test('a show that was watched to its end has no next episode', () => {
  const next = {id: null, title: null, code: null, date: null};
  // Numbers that came as text are read as numbers, and a next episode with nothing but nulls
  // becomes null itself.
  expect(show()({id: '7', user: {remaining: '0', status: '100', next}})?.user).toEqual({
    remaining: 0,
    status: 100,
    next: null,
  });
});

test('each form of a field is read as the same', () => {
  const lanterna = {id: 1, name: 'Lanterna'};
  const {svods, genres} = show()({id: 7, svods: {fr: [lanterna, {id: 2}], de: [{id: 3}]}, genres: []}) ?? {};
  // An empty list stands for an empty map, hence `{}` for the genres. The entry with id 2 stays
  // although it has no name.
  expect([svods?.fr?.map(({id}) => id), svods?.de?.map(({id}) => id), genres]).toEqual([[1, 2], [3], {}]);

  const {options, stats} =
    member()({id: 5, options: {specials: '0', global: 1, country: 'fr'}, stats: {episodes: '1'}}) ?? {};
  expect([options, stats]).toEqual([{specials: false, global: true, country: 'fr'}, {episodes: 1}]);
  // A month gets its first day, "2026-03" giving "2026-03-01", and a missing count becomes 0.
  // "March" can't be read and is dropped.
  expect(parseAnswer({months: [{month: '2026-03'}, {month: 'March'}]}, memberStats).months).toEqual([
    {month: '2026-03-01', watchedEps: 0},
  ]);

  const {acf} =
    post()({id: 9, acf: {timecode: '', podcast_url: 'a.mp3', external_link: false, comments: '2'}}) ?? {};
  // The empty timecode and the `false` link count as missing.
  expect(acf).toEqual({podcast_url: 'a.mp3', comments: 2});

  const {text, seen, payload} =
    notification()({id: 1, text: 'L&#8217;été', seen: '0', payload: {recipient: '', type_id: '4'}}) ?? {};
  expect([text, seen, payload]).toEqual(['L’été', undefined, {type_id: 4}]);

  expect([poster()('https://a/b.jpg'), poster()({id: 4, url: 'https://a/b.jpg'})]).toEqual(
    Array(2).fill('https://a/b.jpg'),
  );
  expect(showToWatch()({id: 7})?.unseen).toEqual([]);
});

test('what is well stays as it is, also what the app doesn’t know', () => {
  const lowOrbit = {id: 7, title: 'Low Orbit', user: null, followers: 1200, something: {new: 1}};
  // `record` lays the parsed fields over the record as it came, which is why `something` survives.
  expect(show()(lowOrbit)).toEqual(lowOrbit);
});
