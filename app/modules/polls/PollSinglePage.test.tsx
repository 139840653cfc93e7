/*
 * Sends a vote from the poll's page to a service with prepared answers: once it is accepted, once
 * it fails and once it comes too late. The helper opens the page, touches the second answer and
 * presses the button; the tests differ in the rules they add, and check what the page shows
 * afterwards.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {setLanguage} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {PollSinglePage} from './PollSinglePage';

const answers = ['Le matin', 'Le soir', 'La nuit'].map(answer => ({answer, percentage: 0}));
const poll = {id: 1, title: 'Quand ?', active: true, answers, total_answers: 0, comments: 0};

async function vote(...rules: Rule[]) {
  setLanguage('fr');
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  // This rule holds for one request, so that a later fetch of the same poll can meet another rule.
  const sdk = await openSdk({path: 'polls/poll', body: {poll}, times: 1}, ...rules);
  openScreen(PollSinglePage, {pollId: 1});
  fireEvent.press(await screen.findByRole('radio', {name: 'Le soir'}));
  fireEvent.press(screen.getByRole('button', {name: 'Participer au sondage'}));
  return sdk;
}

test('a vote goes to the answer that was touched', async () => {
  // "Le soir" is second in the list, so its number is 2, both in the answer and in the request.
  const {asked} = await vote({path: 'polls/answer', body: {poll: {...poll, user_answer: 2}}});
  expect(await screen.findByLabelText(/^Le soir \(/)).toBeSelected();
  expect((await asked()).find(({method}) => method === 'POST')).toMatchObject({
    query: {id: '1', answer: '2'},
  });
});

test('one that doesn’t arrive can be sent again', async () => {
  await vote({path: 'polls/answer', status: 500});
  fireEvent.press(await screen.findByRole('button', {name: 'OK'}));
  // Still a radio button, and still checked: the choice outlasts the failure.
  expect(await screen.findByRole('radio', {name: 'Le soir'})).toBeChecked();
});

test('one that comes too late doesn’t look as if it counted', async () => {
  await vote(
    {path: 'polls/answer', status: 400, body: {errors: [{code: 4300, text: 'It is over.'}]}},
    {path: 'polls/poll', body: {poll: {...poll, active: false}}},
  );
  // The poll fetched after the refusal is closed and has no vote, so the row shows its percentage
  // but no choice, and the button is gone.
  expect(await screen.findByLabelText(/^Le soir \(/)).not.toBeSelected();
  expect(screen.queryByRole('button', {name: 'Participer au sondage'})).toBeNull();
});
