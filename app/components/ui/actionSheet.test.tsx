import {fireEvent, render, screen} from '@testing-library/react-native';
import {BottomActionSheet} from './actionSheet';

test('an entry shows its own entries or, after the sheet has been closed, runs its action', () => {
  const happened: string[] = [];
  const say = (what: string) => () => void happened.push(what);
  const items = [
    {
      name: 'Report',
      onPress: say('never'),
      description: 'What is wrong?',
      items: [{name: 'Spoiler', onPress: say('reported')}],
    },
    {name: 'Share', onPress: say('shared')},
  ];
  render(<BottomActionSheet isOpen items={items} onClose={say('closed')} />);

  fireEvent.press(screen.getByText('Report'));
  expect(screen.getByText('What is wrong?')).toBeTruthy();
  expect(screen.queryByText('Share')).toBeNull();
  fireEvent.press(screen.getByText('Spoiler'));
  expect(happened).toEqual(['closed', 'reported']);
});
