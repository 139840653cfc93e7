import {screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {ada, openSdk} from '#/sdk/testing';
import {BadgeListPage} from './BadgeListPage';

test('the badges of somebody who isn’t known yet show all the same', async () => {
  await openSdk({path: 'members/badges', body: {badges: [{id: 1, name: 'First popcorn'}], errors: []}});
  openScreen(BadgeListPage, {userId: ada.userId});
  await screen.findByLabelText('First popcorn');
});
