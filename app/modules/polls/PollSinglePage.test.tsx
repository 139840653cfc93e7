import {fireEvent, screen} from '@testing-library/react-native';
import {setLanguage} from '#/app/i18n';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {PollSinglePage} from './PollSinglePage';

test('a vote goes to the answer that was touched', async () => {
  setLanguage('fr');
  const answers = ['Le matin', 'Le soir', 'La nuit'].map(answer => ({answer, percentage: 0}));
  const poll = {id: 1, title: 'Quand ?', active: true, answers, total_answers: 0, comments: 0};
  const {asked} = await openSdk(
    {path: 'polls/poll', body: {poll}},
    {path: 'polls/answer', body: {poll: {...poll, user_answer: 2}}},
  );
  openScreen(PollSinglePage, {pollId: 1});
  fireEvent.press(await screen.findByRole('radio', {name: 'Le soir'}));
  fireEvent.press(screen.getByRole('button', {name: 'Participer au sondage'}));
  expect(await screen.findByLabelText(/^Le soir \(/)).toBeVisible();
  expect((await asked()).find(({method}) => method === 'POST')).toMatchObject({
    query: {id: '1', answer: '2'},
  });
});
