import {render, waitFor} from '@testing-library/react-native';
import {StoreProvider} from '#/app/store';
import {openSdk} from '#/sdk/testing';
import {BadgeItem} from './BadgeItem';

test('a badge that can’t be had closes itself', async () => {
  await openSdk({path: 'badges/badge', status: 500});
  const onCancel = jest.fn();
  render(
    <StoreProvider>
      <BadgeItem refId={1} userId={101} onCancel={onCancel} />
    </StoreProvider>,
  );
  await waitFor(() => expect(onCancel).toHaveBeenCalledTimes(1));
});
