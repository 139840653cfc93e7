/*
 * Runs the phones' version against a replaced `fetch`, so the bytes come from a made-up answer and
 * not the network.
 */
import {picturePart} from './index';

test('phones send the picture that Facebook has of a new member', async () => {
  const answers = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('a picture'));
  const part = await picturePart('https://facebook.example/camille.jpg', 'avatar.jpg');
  expect(new TextDecoder().decode(await part.bytes())).toBe('a picture');
  answers.mockRestore();
});
