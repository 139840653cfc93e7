/*
 * Checks the image server from signing to the size of the finished file, and that posters of a
 * whole small world contain no broken numbers.
 */
import {createHmac} from 'node:crypto';
import sharp from 'sharp';
import settings from '#/config/production.config.json';
import {createService} from '..';
import {createWorld} from '../world';
import {drawPoster} from './art';

const {fetch} = createService({seed: 'small'});

test('the image server resizes pictures only for signed addresses', async () => {
  const source = encodeURIComponent(`${settings.SERVER_HOST}/pictures/shows?key=a&id=1&width=100&height=150`);
  // The source is encoded before signing, since the server signs the path as it stands in the
  // address.
  const path = `300x450/smart/${source}`;
  const digest = createHmac('sha1', settings.IMAGE_SIGNING_KEY).update(path).digest('base64');
  const signature = digest.replaceAll('+', '-').replaceAll('/', '_');
  const address = (wish: string) => `${settings.IMAGE_SERVER_HOST}/${signature}/${wish}`;

  const answer = await fetch(address(path));
  expect(await sharp(await answer.arrayBuffer()).metadata()).toMatchObject({
    format: 'jpeg',
    width: 300,
    height: 450,
  });
  // The old signature with a width of 3000 instead of 300.
  expect((await fetch(address(path.replace('300', '3000')))).status).toBe(403);
});

test('titles with signs from anywhere can be drawn, at any size', () => {
  const {shows} = createWorld({seed: 'small', now: Date.now});
  const drawn = [...shows.values()].flatMap(({id, title}) =>
    [150, 3000].map(width => drawPoster({id, title, genres: []}, width)),
  );
  // Without this, an empty world would pass the next check.
  expect(drawn.length).toBeGreaterThan(40);
  expect(drawn.filter(svg => /NaN|undefined|Infinity/.test(svg))).toEqual([]);
});
