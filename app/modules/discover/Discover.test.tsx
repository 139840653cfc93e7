import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {TextBody} from '#/app/theme/typography';
import {ada, openSdk} from '#/sdk/testing';
import {Discover} from './Discover';

function TwoTabs() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Discover />
      <TextBody onPress={() => setIsOpen(true)}>Another tab</TextBody>
      {isOpen && <Discover />}
    </>
  );
}

test('a page that failed shows the rows that another has loaded since', async () => {
  await openSdk({path: 'platforms/services', status: 503, times: 1});
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  openScreen(TwoTabs);
  const retry = await screen.findByText('Retry');
  fireEvent.press(screen.getByText('Another tab'));
  const rows = await screen.findAllByText(/^Because you watch/);
  fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
  expect(screen.getAllByText(/^Because you watch/)).toHaveLength(2 * rows.length);
});
