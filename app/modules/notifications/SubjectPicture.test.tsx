import {render, waitFor} from '@testing-library/react-native';
import {Image} from '#/app/platform/image';
import {AppStore, StoreProvider} from '#/app/store';
import {openSdk} from '#/sdk/testing';
import {SubjectPicture} from './SubjectPicture';

jest.mock('#/app/platform/image', () => ({Image: jest.fn(() => null)}));

test('the picture of an episode that the member has yet to see is covered', async () => {
  await openSdk();
  await AppStore.dispatch({type: 'FILTER_PROFILE_REMOVE', payload: 'FILTER_PROFILE_OPTION_SPOILER'});
  const pictureOf = (id: number) => (
    <SubjectPicture kind="episode" id={id} picture="/1.jpg" onFail={() => {}} />
  );
  const isCovered = async () => {
    await waitFor(() => expect(Image).toHaveBeenCalled());
    return jest.mocked(Image).mock.lastCall?.[0].blurRadius !== 0;
  };
  const {rerender} = render(pictureOf(10_010), {wrapper: StoreProvider});
  expect(await isCovered()).toBe(false);
  jest.mocked(Image).mockClear();
  rerender(pictureOf(10_012));
  expect(await isCovered()).toBe(true);
});
