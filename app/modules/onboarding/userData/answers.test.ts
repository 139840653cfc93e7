/*
 * Checks the way from the service's record to the page's answers and back, and which birthdays are
 * refused.
 */
import {answersOf, readBirthday, recordOf} from './answers';

/** Midnight in Paris, which is still the day before in London. */
const birthday = Date.parse('1990-07-14T00:00:00+02:00') / 1000;
const record = {birthday, genre: 2, csp: 5, hh_size: 4, hh_children: 2, hh_ages: '|0-5|13-15|'};

test('what the service knows comes back as it was', () => {
  const answers = answersOf(record);
  expect(answers).toMatchObject({birthday: '14/07/1990', ages: ['0-5', '13-15']});
  // The record goes back in another form: the birthday as a day instead of seconds, and the ages
  // with commas instead of bars.
  expect(recordOf(answers)).toEqual({...record, birthday: '1990-07-14', hh_ages: '0-5,13-15'});
});

test('an answer counts only after those before it', () => {
  const answers = answersOf(record);
  expect(recordOf({...answers, csp: undefined})).toEqual({birthday: '1990-07-14', genre: 2});
  expect(recordOf({...answers, birthday: ''})).toEqual({});
  expect(recordOf({...answers, hh_children: 0, ages: []})).toMatchObject({hh_children: 0, hh_ages: null});
});

// In turn: no such day, an unfinished year, a year before 1900, and somebody under 15 whenever
// this runs.
test.each(['31/02/1990', '14/07/19', '14/07/1066', `01/01/${new Date().getFullYear() - 14}`])(
  'nobody was born on %s',
  text => expect(readBirthday(text)).toBeUndefined(),
);
