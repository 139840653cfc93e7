import {fireEvent, render, screen} from '@testing-library/react-native';
import {ErrorBoundary} from '#/app/components/ui/errorBoundary';
import {fakePhone} from '#/app/platform/fakePhone';
import {restartApp} from '#/app/session/restart';
import {RestartPage} from './RestartPage';

jest.mock('#/app/session/restart', () => ({restartApp: jest.fn()}));

function Broken(): never {
  throw new Error('No such row');
}

test('an error in a render is reported, and the member can continue', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <ErrorBoundary fallback={() => <RestartPage />} isFatal>
      <Broken />
    </ErrorBoundary>,
  );
  expect(fakePhone.recorded.crashReports).toEqual([{problem: 'Error: No such row', level: 'fatal'}]);
  fireEvent.press(screen.getByRole('button', {name: 'Restart'}));
  expect(restartApp).toHaveBeenCalled();
});
