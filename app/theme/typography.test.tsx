/*
 * Checks how font sizes follow the window, the member's text size and the phone's font scale,
 * first through `normalize` alone and then through rendered texts. The tests of rendered texts
 * share one module, whose window and step outlast a test.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Dimensions, StyleSheet} from 'react-native';
import {normalize, setAccessibilityTextValue, TextBody, TextName, TextTitle} from './typography';

test.each([
  [375, 14, 14],
  [320, 14, 14],
  [390, 12, 12],
  [414, 18, 19.7],
  [673, 14, 14],
])('on a phone %i points wide, a size of %i becomes %f', (width, size, drawn) => {
  // 18 at 414 points: 18 * 1.104 rounds to 20, less 0.3 is 19.7. The window of 673 by 800 counts
  // as a tablet's, where the factor is held at 1.
  expect(normalize(size, width, 800)).toBeCloseTo(drawn);
});

test.each([
  [768, 1024, 15],
  [1024, 1366, 21],
  [600, 960, 14],
])('on a tablet of %i by %i points, a size of 14 becomes %i', (width, height, drawn) => {
  jest.isolateModules(() => {
    const {Dimensions}: typeof import('react-native') = require('react-native');
    const window = {width, height, scale: 2, fontScale: 1};
    Dimensions.set({window, screen: window});
    const typography: typeof import('./typography') = require('./typography');
    // 14 * 1024 * 1.1 / 768 is about 20.5, drawn as 21.
    expect(typography.normalize(14)).toBe(drawn);
  });
});

test("texts follow the member's text size, and line heights never shrink", () => {
  render(
    <>
      <TextBody>Text</TextBody>
      <TextBody noResize>7</TextBody>
    </>,
  );
  const sizesOf = (text: string) => {
    const {fontSize, lineHeight} = StyleSheet.flatten(screen.getByText(text).props.style);
    return [fontSize, lineHeight];
  };
  // Scales the expected sizes as the component does, so that they hold for whatever window the
  // test runs in.
  const drawn = (...sizes: number[]) => sizes.map(size => normalize(size));

  act(() => setAccessibilityTextValue(2));
  // Two steps add 2 to the size of 14, and twice that to the line height of 19.
  expect(sizesOf('Text')).toEqual(drawn(16, 23));
  act(() => setAccessibilityTextValue(-3));
  expect(sizesOf('Text')).toEqual(drawn(11, 19));
  expect(sizesOf('7')).toEqual(drawn(14, 19));
});

test('with large text on the phone, titles grow by as many points as names', () => {
  const window = {width: 375, height: 800, scale: 2, fontScale: 2};
  act(() => Dimensions.set({window, screen: window}));
  // The test before leaves the step at -3.
  act(() => setAccessibilityTextValue(0));
  render(
    <>
      <TextName>Name</TextName>
      <TextTitle>Title</TextTitle>
    </>,
  );
  const sizeOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).fontSize;
  // The phone draws both twice as large: 32 instead of 16, and 40 instead of 24.
  expect([sizeOf('Name'), sizeOf('Title')]).toEqual([16, 20]);
});
