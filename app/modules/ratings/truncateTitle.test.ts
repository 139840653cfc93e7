import {truncateTitle} from './truncateTitle';

test.each([
  ['Harbour', 'Harbour'],
  ['The Long Night of the Harbour', 'The Long Night of…'],
  ['Harbour Lights: The Complete Story', 'Harbour Lights: The…'],
  ['Underneathandbeyondtheharbour', 'Underneathandbeyond…'],
])('%s becomes %s where there is little room', (title, short) => {
  expect(truncateTitle(title, 4, 20)).toBe(short);
});
