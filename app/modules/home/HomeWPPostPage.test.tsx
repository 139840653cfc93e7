import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {HomeWPPostPage} from './HomeWPPostPage';

/** Holds every form that an article can take. */
const TRIAL = 14_958;

test('the number of comments leads below the whole text, however early it is touched', async () => {
  await openSdk();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  openScreen(HomeWPPostPage, {refId: TRIAL});
  const rows = () => screen.UNSAFE_getByType(FlatList).props.data.length;
  fireEvent.press(await screen.findByLabelText(/^Comments: /));
  await waitFor(() => expect(scroll).toHaveBeenCalled());
  expect(scroll.mock.lastCall?.[0].index).toBe(rows() - 1);
});
