/*
 * Renders a component that always throws, then checks both the crash report and the restart button
 * of `ErrorBoundary`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {stage} from '#/app/platform/stage';
import {restartApp} from '#/app/session/restart';
import {ErrorBoundary} from './ErrorBoundary';

jest.mock('#/app/session/restart', () => ({restartApp: jest.fn()}));

function Broken(): never {
  throw new Error('No such row');
}

test('an error in a render is reported, and the member can continue', () => {
  // React also writes errors that a boundary catches to the console, which would clutter the
  // test's output.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  expect(stage.recorded.crashReports).toEqual([{problem: 'Error: No such row', level: 'fatal'}]);
  fireEvent.press(screen.getByRole('button', {name: 'Restart'}));
  expect(restartApp).toHaveBeenCalled();
});
