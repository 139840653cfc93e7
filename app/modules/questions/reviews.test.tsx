import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {AddReviewPage} from '../ratings/AddReviewPage';
import {ShowCard} from './cards/ShowCards';

/** What the service was told, in order: "movies/note 3". */
async function open() {
  const {asked} = await openSdk();
  return async () =>
    (await asked())
      .filter(({method}) => method === 'POST')
      .map(({path, query}) => [path, query.type, query.note ?? query.text].filter(Boolean).join(' '));
}
const rate = (note: number) => fireEvent.press(screen.getByRole('radio', {name: `${note} / 5`}));

test('stars count at once, and a comment is covered and published as the member wishes', async () => {
  const told = await open();
  const {where} = openScreen(AddReviewPage, {type: 'movie', id: 3, title: 'Every Third Tuesday'});
  rate(3);
  await screen.findByText('Note sent!');
  rate(5);
  await screen.findByText('Note updated!');
  const field = screen.getByPlaceholderText('Add a review…');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'Great ending ');
  fireEvent(screen.getByLabelText(/^\[Spoiler\]/), 'valueChange', true);
  fireEvent(field, 'blur');
  fireEvent(screen.getByLabelText('Publish the comment on the live feed'), 'valueChange', true);
  fireEvent.press(screen.getByRole('button', {name: /^confirm$/i}));

  expect(where()?.name).toBe('Connected');
  const text = '[spoiler]Great ending[/spoiler]';
  await waitFor(async () =>
    expect(await told()).toEqual([
      'movies/note 3',
      'movies/note 5',
      `comments/comment movie ${text}`,
      `comments/comment_event film_add ${text}`,
    ]),
  );
});

const Finished = () => <ShowCard show={{id: 2, title: 'Night Ferry to Oslund', status: 'Ended'} as Show} />;

test('a comment on a finished show joins that in the feed, and stands on its page if the member wishes', async () => {
  const told = await open();
  openScreen(Finished);
  fireEvent.changeText(screen.getByLabelText('Add a comment…'), 'The boat!');
  fireEvent(screen.getByLabelText('Publish the comment on the show’s page'), 'valueChange', true);
  fireEvent.press(screen.getByRole('button', {name: 'Share'}));
  await waitFor(async () =>
    expect(await told()).toEqual([
      'comments/comment_event archive The boat!',
      'comments/comment show The boat!',
    ]),
  );
});
