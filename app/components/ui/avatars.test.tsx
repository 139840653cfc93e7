import {fireEvent, screen} from '@testing-library/react-native';
import {OverTabs} from '#/app/services/navigation';
import {openScreen} from '#/app/testing';
import {Avatars} from './avatars';

let isOver = false;
const Page = () => (
  <OverTabs value={isOver}>
    <Avatars friends={[{id: 102, login: 'ben'}]} />
  </OverTabs>
);

test.each([
  ['leads to their page', false, 'MemberPage'],
  ['over the tabs leaves that page open', true, 'Page'],
])('a friend %s', (_, over, name) => {
  isOver = over;
  const {where} = openScreen(Page);
  fireEvent.press(screen.getByLabelText('ben'));
  expect(where()?.name).toBe(name);
});
