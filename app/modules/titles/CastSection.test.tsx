/*
 * Loads a cast of three into the store, opens the page that lists it and checks which actors can
 * be pressed. The persons come as `person_id`, as `personId` and not at all.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {doFetchShowCharacters} from '#/sdk/shows/actions';
import {openSdk} from '#/sdk/testing';
import {ShowWrapperPage} from './ShowWrapperPage';

test('an actor’s page opens under whatever name the service tells the person, and none where it tells nobody', async () => {
  const cast = [{person_id: 7}, {personId: '8'}, {}].map((person, id) => ({
    id,
    actor: `Actor ${id}`,
    ...person,
  }));
  const {run} = await openSdk({path: 'shows/characters', body: {characters: cast}});
  await run(doFetchShowCharacters({showId: 2}));
  const {where} = openScreen(ShowWrapperPage, {
    id: 2,
    title: 'Actors',
    wrapperType: 'show',
    mediaType: 'characters',
  });
  fireEvent.press(await screen.findByRole('button', {name: 'Actor 1'}));
  expect(where()).toMatchObject({name: 'ActorPage', params: {actor: {person_id: 8}}});
  // Hidden elements are searched too, so a button that is merely hidden would still fail the test.
  expect(screen.queryByRole('button', {name: 'Actor 2', includeHiddenElements: true})).toBeNull();
});
