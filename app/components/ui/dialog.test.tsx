import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {showAlert} from '#/app/platform/alert';
import {Dialog} from './dialog';

test('dialogs show one after the other, and the pressed button gets the typed text', () => {
  const onPress = jest.fn();
  render(<Dialog />);
  act(() => {
    showAlert({title: 'Enter a year', field: {value: '2017'}, buttons: [{text: 'OK', onPress}]});
    showAlert({title: 'Thank you!'});
  });

  fireEvent.changeText(screen.getByDisplayValue('2017'), '2026');
  expect(screen.queryByText('Thank you!')).toBeNull();
  fireEvent.press(screen.getByText('OK'));
  expect(onPress).toHaveBeenCalledWith('2026');
  fireEvent.press(screen.getByText('OK'));
  expect(screen.toJSON()).toBeNull();
});
