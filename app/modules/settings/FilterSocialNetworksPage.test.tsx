/*
 * Checks that a press on the Facebook row, with tracking declined on the fake phone, brings up an
 * explanation whose button opens the settings.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {openScreen} from '#/app/testing';
import {FilterSocialNetworksPage} from './FilterSocialNetworksPage';

test('who declined tracking learns that Facebook needs it, and is led to the system’s settings', async () => {
  fakePhone.allowsTracking = false;
  openScreen(FilterSocialNetworksPage);
  fireEvent.press(screen.getByLabelText('Facebook'));
  await screen.findByText('Facebook requires that you allow tracking');
  fireEvent.press(screen.getByText(/^settings$/i));
  // The whole record is compared, so opening anything else, or the settings twice, fails the test.
  await waitFor(() => expect(fakePhone.recorded.opened).toEqual(['settings']));
});
