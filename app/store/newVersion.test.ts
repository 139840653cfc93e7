import {detectMajorOrFeatureVersion} from './newVersion';

test.each`
  last        | version     | update
  ${'1'}      | ${'2.21.0'} | ${'feature'}
  ${'2.20.3'} | ${'2.21.0'} | ${'feature'}
  ${'2.21.0'} | ${'2.21.2'} | ${'patch'}
  ${'2.21'}   | ${'2.21.1'} | ${'patch'}
  ${'2.21.2'} | ${'2.21.0'} | ${null}
  ${'2.9.9'}  | ${'2.10.0'} | ${'feature'}
`('$version after $last is $update', ({last, version, update}) => {
  expect(detectMajorOrFeatureVersion(version, last)).toBe(update);
});
