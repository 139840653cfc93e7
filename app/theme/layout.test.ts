/** Imports the module as if the app had started in this window. */
function layoutOf(width: number, height: number) {
  let layout = {} as typeof import('./layout');
  // The layout module measures the window once, while it loads, so each call needs a registry of
  // its own.
  jest.isolateModules(() => {
    const {Dimensions}: typeof import('react-native') = require('react-native');
    const window = {width, height, scale: 3, fontScale: 1};
    // Comes before the module is required, and on the isolated copy of React Native that it will
    // read.
    Dimensions.set({window, screen: window});
    layout = require('./layout');
  });
  return layout;
}

test.each([
  [
    'tall and wide',
    [
      [414, 896],
      [430, 932],
      [440, 956],
      [412, 915],
    ],
  ],
  [
    'tall and narrow',
    [
      [375, 812],
      [390, 844],
      [393, 852],
      [402, 874],
      [360, 800],
    ],
  ],
  [
    'short and narrow',
    [
      [375, 667],
      [320, 568],
    ],
  ],
  ['short and wide', [[414, 736]]],
])('%s phones are sized alike', (kind, windows) => {
  for (const [width = 0, height = 0] of windows) {
    const {getResolution} = layoutOf(width, height);
    // For 375 by 812, 812 / 375 is about 2.17, so tall, and 375 < 411, so narrow.
    expect(getResolution('tall and wide', 'tall and narrow', 'short and narrow', 'short and wide')).toBe(
      kind,
    );
  }
});
