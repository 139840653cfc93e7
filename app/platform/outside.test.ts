/*
 * Checks what is cut from text that comes from outside: folders from file names, and queries from
 * the addresses in crash reports.
 */
import {cleaned} from './crashReports/breadcrumbs';
import {fileName} from './files/fileName';

// Both kinds of slash end a folder, even after a line break; ".." leaves no name, so 'file' stands
// in.
test.each([
  ['Show.S01E02.srt', 'Show.S01E02.srt'],
  ['../../secrets/../Show.srt', 'Show.srt'],
  ['a\n/../Show.srt', 'Show.srt'],
  ['C:\\Windows\\Show.srt', 'Show.srt'],
  ['..', 'file'],
])('a file that the service calls %j is saved as %s', (name, saved) => {
  expect(fileName(name)).toBe(saved);
});

test('crash reports contain the path of a request, but not its query', () => {
  // The address lies within a sentence, so the cut must end at the space and keep "outside".
  const {message, data} = cleaned({
    message: 'Opened https://site.example/xauth.php?id=1&hash=2 outside',
    data: {method: 'POST', url: 'https://api.example/members/auth?login=me&password=1234#a', status: 400},
  });
  expect(message).toBe('Opened https://site.example/xauth.php outside');
  expect(data).toEqual({method: 'POST', url: 'https://api.example/members/auth', status: 400});
});
