import {fireEvent, render, screen} from '@testing-library/react-native';
import {ErrorBoundary} from '#/app/components/ui/errorBoundary';
import {fakePhone} from '#/app/platform/fakePhone';
import {AppStorage} from '#/app/services/storage';
import {restartApp} from '#/app/session/restart';
import {RestartPage} from './RestartPage';

jest.mock('#/app/session/restart', () => ({restartApp: jest.fn()}));

function Broken(): never {
  throw new Error('No such row');
}

test('an error in a render is reported, and the member can continue, at last without the stored lists', () => {
  jest.spyOn(console, 'error').mockImplementation();
  AppStorage.agenda.set({days: 'damaged'}, '');
  AppStorage.login.set('ada');
  const {unmount} = render(
    <ErrorBoundary fallback={() => <RestartPage />} isFatal>
      <Broken />
    </ErrorBoundary>,
  );
  expect(fakePhone.recorded.crashReports).toEqual([{problem: 'Error: No such row', level: 'fatal'}]);
  fireEvent.press(screen.getByRole('button', {name: 'Restart'}));
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(AppStorage.agenda.get('')).toEqual({days: 'damaged'});

  unmount();
  render(<RestartPage />);
  fireEvent.press(screen.getByRole('button', {name: 'Restart'}));
  expect(restartApp).toHaveBeenCalledTimes(2);
  expect([AppStorage.agenda.get(''), AppStorage.login.get()]).toEqual([{}, 'ada']);
});
