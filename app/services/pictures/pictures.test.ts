/*
 * Checks the addresses that the picture helpers build: signed paths for the image server, and
 * queries for the service. Each signature is computed again with Node's own HMAC, so that the
 * app's signer, kept between calls, is compared with a second implementation. Unless a test mocks
 * the ratio, expected sizes hold for 3 pixels to a point.
 */
import {createHmac} from 'node:crypto';
import {PixelRatio} from 'react-native';
import {setContentLanguage, setLanguage} from '#/app/i18n';
import {DeviceConfig} from '../deviceConfig';
import {
  getMemberPictureUrl,
  getMoviePictureUrl,
  getSeasonPictureUrl,
  getShowPictureUrl,
  getThumborParams,
  type PictureWish,
  thumborURL,
} from '.';

const onServer = `${DeviceConfig.getImageServerHost()}/a/b/abc123.jpg`;
/**
 * Already in pixels, so no ratio applies: 300.9 is only cut to 300. Without `encodeURL` the name
 * is encoded, slash included.
 */
const wish: PictureWish = {src: 'folder/a b.jpg', width: 300.9, height: 450};

test.each([
  ['a file of the server', getThumborParams(onServer, 100, 150), '300x450/smart/abc123.jpg'],
  ['an address', getThumborParams('https://a.b/c?d', 10.3, 10), '30x30/smart/https%3A%2F%2Fa.b%2Fc%3Fd'],
  ['nothing', getThumborParams(undefined, 10, 10), '30x30/smart/'],
  ['one flip, not smart', {...wish, flipVertical: true, smart: false}, '300x-450/folder%2Fa%20b.jpg'],
  [
    'everything',
    {
      ...wish,
      flipHorizontal: true,
      flipVertical: true,
      trim: true,
      fitIn: true,
      manualCrop: {left: 10, top: 20, right: 110, bottom: 170},
      horizontalAlign: 'left',
      verticalAlign: 'top',
      filters: {quality: 80, grayscale: true, fill: ['blue', 1]},
    },
    'trim/10x20:110x170/fit-in/-300x-450/left/top/smart/filters:quality(80):grayscale():fill(blue,1)/folder%2Fa%20b.jpg',
  ],
] as [string, PictureWish, string][])('the image server is asked for %s', (_, wanted, path) => {
  // Signs the path without its leading slash, exactly as it stands in the address.
  const signature = createHmac('sha1', DeviceConfig.getImageSigningKey()).update(path).digest('base64');
  const safe = signature.replaceAll('+', '-').replaceAll('/', '_');
  expect(thumborURL(wanted)).toBe(`${DeviceConfig.getImageServerHost()}/${safe}/${path}`);
});

test('large pictures of tablets have fewer pixels, cut and not rounded', () => {
  jest.spyOn(DeviceConfig, 'isTablet').mockReturnValue(true);
  const ratio = jest.spyOn(PixelRatio, 'get').mockReturnValue(2);
  // Above 256 points the ratio is divided by 1.5: 300 × 2 / 1.5 = 400, and 133.3 is cut to 133.
  expect(getThumborParams('a', 300, 100)).toMatchObject({width: 400, height: 133});
  // Only the width decides, and 256 itself still gets the full ratio.
  expect(getThumborParams('a', 256, 600)).toMatchObject({width: 512, height: 1200});
  ratio.mockReturnValue(1.5);
  expect(getThumborParams('a', 100.5, 0).width).toBe(150);
  jest.restoreAllMocks();
});

test("the addresses of the service's pictures have sizes in pixels", () => {
  setLanguage('pt-br');
  setContentLanguage('original');
  const queryOf = (url: string) => [...new URL(url).searchParams].map(pair => pair.join('=')).join(' ');
  const key = `key=${DeviceConfig.getApiKey()}`;
  expect(queryOf(getShowPictureUrl(12, 100.5, 150))).toBe(`${key} id=12 width=301 height=450 picked=show`);
  expect(queryOf(getSeasonPictureUrl(12, 2, 100.5, 150))).toBe(
    `${key} show_id=12 season=2 width=301.5 height=450`,
  );
  expect(queryOf(getMoviePictureUrl(1, 10, 10))).toBe(
    `${key} id=1 width=30 height=30 language=original locale=pt-br`,
  );
  // Month 0 is January. The moment is made and written in local time, so the zone doesn't matter.
  expect(queryOf(getMemberPictureUrl(1, 10, 10, new Date(2026, 0, 2, 3, 4, 5).valueOf()))).toBe(
    `${key} id=1 width=30 height=30 t=2026-01-02 03:04:05`,
  );
});
