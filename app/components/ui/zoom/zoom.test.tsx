import {fireEvent, render, screen} from '@testing-library/react-native';
import {StoreProvider} from '#/app/store';
import {ImageMember} from '../picture';
import {ZoomImageViewer} from '.';

const picture = () => screen.UNSAFE_root.findAll(({type}) => (type as unknown) === 'img').at(-1) as never;

test("a member's photo opens full screen, but a drawn avatar does not", () => {
  const viewer = (id: number) => (
    <StoreProvider>
      <ZoomImageViewer id="member" label="Ada" original={`https://a.b/${id}`}>
        <ImageMember id={id} width={64} height={64} />
      </ZoomImageViewer>
    </StoreProvider>
  );
  render(viewer(1));
  for (const _ of [1, 2]) fireEvent(picture(), 'error');
  fireEvent.press(screen.getByLabelText('Ada'));
  expect(screen.queryByTestId('ZoomImageView')).toBeNull();

  screen.rerender(viewer(2));
  fireEvent.press(screen.getByLabelText('Ada'));
  expect(screen.getByTestId('ZoomImageView')).toBeTruthy();
});
