import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {AppStorage} from '#/app/services/storage';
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

test.each([
  ['platforms/services', 1],
  ['shows/list', 3],
])('after a failure of %s, a page shows the rows that another has loaded since', async (path, times) => {
  await openSdk({path, status: 503, times});
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await AppStore.dispatch({type: 'ON_LOAD_DISCOVER', payload: {discoverLoaded: false}});
  AppStorage.discoverPlatformsShows.remove();
  openScreen(TwoTabs);
  const retry = await screen.findByText('Retry');
  fireEvent.press(screen.getByText('Another tab'));
  const rows = await screen.findAllByText(/^Because you watch/);
  fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
  expect(screen.getAllByText(/^Because you watch/)).toHaveLength(2 * rows.length);
});
