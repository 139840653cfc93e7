/*
 * Follows one birthday through a sending that fails and one that succeeds, with the page closed
 * and opened again in between.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {OnboardingUserDataPage} from './OnboardingUserDataPage';

test('who hears that the service could not be told finds it still there, and it counts once it is told', async () => {
  const said = jest.fn();
  events.on('add_toast', said);
  const isTold = () => AppStore.getState().visited.SocioDemo;
  const {answer, asked} = await openSdk({path: 'members/sociodemo', status: 502});
  // Counts the sendings alone, whatever else is asked at this path.
  const failed = () => asked().then(all => all.filter(({method}) => method === 'POST').length);
  openScreen(OnboardingUserDataPage, {fromSettings: true});
  // `BirthdayRow` adds the slashes. An incomplete date would make an empty record, and nothing
  // would be sent.
  fireEvent.changeText(await screen.findByLabelText('Your birth date'), '14071990');
  // Opened from the settings, the page sends when it closes.
  screen.unmount();
  await waitFor(async () => expect(await failed()).toBe(1));
  await waitFor(() => expect(said.mock.calls).toEqual([[{text: 'Not saved. Please try again.'}]]));
  expect(isTold()).toBe(false);

  await answer([]);
  openScreen(OnboardingUserDataPage, {fromSettings: true});
  expect((await screen.findByLabelText('Your birth date')).props.value).toBe('14/07/1990');
  // Nothing was typed this time: the draft alone is reason enough to send.
  screen.unmount();
  await waitFor(() => expect(isTold()).toBe(true));
});
