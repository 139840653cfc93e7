import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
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

const remove = jest.fn();
function Owner() {
  const [isOpen, setIsOpen] = useState(true);
  const items = [{name: 'Remove', onPress: remove}];
  return <BottomActionSheet isOpen={isOpen} items={items} onClose={() => setIsOpen(false)} />;
}

test('a double tap runs an action once', () => {
  render(<Owner />);
  fireEvent.press(screen.getByText('Remove'));
  fireEvent.press(screen.getByText('Remove'));
  expect(remove).toHaveBeenCalledTimes(1);
});
