import {screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {ActorWrapperPage} from './ActorWrapperPage';

test('titles that can’t be had now can be asked for again', async () => {
  await openSdk({path: 'persons/person', status: 500});
  openScreen(ActorWrapperPage, {actor: {person_id: 1}, title: 'Somebody', mediaType: 'shows'});
  expect(await screen.findByRole('button', {name: 'Retry'})).toBeVisible();
});
