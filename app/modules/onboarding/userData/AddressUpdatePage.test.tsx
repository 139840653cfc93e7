/*
 * Checks which text wins in the address form when the service's answer is late, and when the page
 * is opened again.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {AddressUpdatePage} from './AddressUpdatePage';

test('an address that comes late replaces nothing that was typed', async () => {
  const sociodemo = {lastname: 'Lovelace', city: 'London'};
  await openSdk({path: 'members/sociodemo', delay: 200, body: {sociodemo}});
  openScreen(AddressUpdatePage);
  fireEvent.changeText(await screen.findByLabelText('City'), 'Porto');
  // The last name shows that the answer has arrived. Without this wait, "Porto" could still be
  // there just because nothing had come yet.
  await waitFor(() => expect(screen.getByLabelText('Lastname').props.value).toBe('Lovelace'));
  expect(screen.getByLabelText('City').props.value).toBe('Porto');
});

test('what was typed and taken back does not return with the page', async () => {
  await openSdk({path: 'members/sociodemo', body: {sociodemo: {city: 'London'}}});
  openScreen(AddressUpdatePage);
  const city = await screen.findByLabelText('City');
  // Read from the field, since a draft would go before the service's city.
  const {value} = city.props;
  fireEvent.changeText(city, `${value}!`);
  await screen.findByDisplayValue(`${value}!`);
  // The draft must follow the text back too, or the page would reopen with the "!".
  fireEvent.changeText(city, value);
  screen.unmount();
  openScreen(AddressUpdatePage);
  expect((await screen.findByLabelText('City')).props.value).toBe(value);
});
