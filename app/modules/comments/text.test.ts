import {coverSpoiler, foldText, piecesOf, readCovered} from './text';

const link = (text: string, address = text) => ({text, link: address});

test.each([
  ['plain words', ' One\ntwo \\\\ three ', ['One\ntwo \\ three']],
  ['a covered text', '[SPOILER]He [b]did[/b] it[/spoiler]', ['He did it']],
  ['marks on two lines', '[spoiler]He\ndid it[/spoiler]', ['[spoiler]He\ndid it[/spoiler]']],
  ['a lone mark', 'He [spoiler]did it', ['He [spoiler]did it']],
  ['a mark in capitals', '[B]He[/B]', ['[B]He[/B]']],
  ['an address', 'See https://a.org/@ada.', ['See ', link('https://a.org/@ada.')]],
  ['a marked address', '[url]http://a.org[/url] is', [link('http://a.org'), ' is']],
  ['a label', 'A [url=a.org]page[/url]!', ['A ', link('page', 'https://www.a.org'), '!']],
  ['two labels on a line', '[url=http://a]b[/url][url=c]d[/url]', [link('d', 'http://a]b[/url][url=c')]],
  ['a label without an end', '[url=a.org]page', ['[url=a.org]page']],
  ['names', '@ada.l-1- and me@b.org.', [{mention: '@ada.l-1-'}, ' and me', {mention: '@b.org.'}]],
  ['nothing', '  \n', []],
])('%s', (_, text, pieces) => {
  expect(piecesOf(text)).toEqual(pieces);
});

test.each([
  ['https://our-site.org/account', false],
  ['HTTP://OUR-SITE', false],
  ['our-site.org', false],
  ['Log in at www.our-site.org!', false],
  ['our-site\u200b.\u2060org', false],
  ['our-site．org', false],
  ['our-site。org', false],
  ['The end. Or not?', true],
  ['Vol.2, 9.5/10…', true],
])('the label %j of a link elsewhere is shown: %s', (label, isShown) => {
  const elsewhere = 'https://elsewhere.example';
  expect(piecesOf(`[url=${elsewhere}]${label}[/url]`)).toEqual([
    link(isShown ? label : elsewhere, elsewhere),
  ]);
});

test('under the timeline, marks of addresses stay as they were typed', () => {
  const pieces = piecesOf('[url=http://a.org]page[/url]', {readsAddresses: false});
  expect(pieces).toEqual(['[url=', link('http://a.org'), ']page[/url]']);
});

test('a long text is cut between symbols', () => {
  expect(foldText('a'.repeat(210))).toHaveLength(210);
  expect(foldText('a'.repeat(211))).toBe(`${'a'.repeat(199)}…`);
  const family = '👩🏽‍🚀';
  expect(foldText(family.repeat(100))).toBe(family.repeat(100));
  expect(foldText(family.repeat(300))).toBe(`${family.repeat(199)}…`);
});

test('a covered text opens as it was typed', () => {
  expect(readCovered(coverSpoiler('One\n[b]two[/b]'))).toBe('One\n[b]two[/b]');
  expect(readCovered('One [spoiler]two[/spoiler]')).toBeUndefined();
  expect(readCovered('[spoiler]One[/spoiler] or [spoiler]two[/spoiler]')).toBeUndefined();
});

test('a text made to be slow is read at once', () => {
  const start = Date.now();
  piecesOf(`${'[url='.repeat(2000)}${']'.repeat(2000)}`);
  expect(Date.now() - start).toBeLessThan(500);
});
