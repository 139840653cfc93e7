/*
 * Opens the page for a whole season, checks the order of the rows and the request behind them,
 * then presses each row to see which files are taken.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {save} from '#/app/platform/files';
import {platformKind} from '#/app/platform/kind';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {EpisodeSubtitlesListPage} from './EpisodeSubtitlesListPage';

// Only `save` is replaced, so that nothing is written and its arguments can be read.
jest.mock('#/app/platform/files', () => ({
  ...jest.requireActual('#/app/platform/files'),
  save: jest.fn(async () => true),
}));

test("a season's subtitles load, the best first, and only web addresses open", async () => {
  const file = (id: number, quality: number, url = `http://service/${id}`) => ({
    id,
    file: `${id}.srt`,
    url,
    source: 'Subtide',
    language: 'VO',
    quality,
  });
  // The poorer file comes first and has a `file:` address, so one answer tests both the sorting
  // and the refusal.
  const {asked} = await openSdk({
    path: 'subtitles/season',
    body: {subtitles: [file(1, 3, 'file:///1'), file(2, 5)]},
  });
  openScreen(EpisodeSubtitlesListPage, {of: {showId: 1, season: 2}});
  const rows = await screen.findAllByLabelText(/srt, VO/);
  expect(rows.map(row => row.props.accessibilityLabel)).toEqual(['2.srt, VO', '1.srt, VO']);
  expect((await asked()).map(({path, query}) => [path, query])).toEqual([
    ['subtitles/season', {id: '1', season: '2'}],
  ]);

  for (const row of rows) await act(async () => fireEvent.press(row));
  // iOS opens the address, while elsewhere `save` also gets the file's name. File 1 must appear in
  // neither.
  const taken = platformKind === 'ios' ? [fakePhone.recorded.opened] : jest.mocked(save).mock.calls;
  expect(taken).toEqual([['http://service/2', ...(platformKind === 'ios' ? [] : ['2.srt'])]]);
});
