import {createHmac} from 'node:crypto';
import settings from '#/config/production.config.json';
import {createService} from '..';

const {fetch} = createService({seed: 'small'});

test('the image server resizes pictures only for signed addresses', async () => {
  const source = encodeURIComponent(`${settings.SERVER_HOST}/pictures/shows?key=a&id=1&width=100&height=150`);
  const path = `300x450/smart/${source}`;
  const digest = createHmac('sha1', settings.IMAGE_SIGNING_KEY).update(path).digest('base64');
  const signature = digest.replaceAll('+', '-').replaceAll('/', '_');
  const address = (wish: string) => `${settings.IMAGE_SERVER_HOST}/${signature}/${wish}`;

  const answer = await fetch(address(path));
  expect(answer.headers.get('content-type')).toBe('image/svg+xml');
  expect(await answer.text()).toContain('viewBox="0 0 400 600" width="300" height="450"');
  expect((await fetch(address(path.replace('300', '3000')))).status).toBe(403);
});

test('titles with signs from anywhere can be drawn, at any size', async () => {
  const ids = Array.from({length: 30}, (_, at) => at + 1);
  const drawn = await Promise.all(
    ids.flatMap(id =>
      ['width=12.5&height=600', 'width=1600&height=9'].map(async size => {
        const answer = await fetch(`${settings.SERVER_HOST}/pictures/shows?id=${id}&${size}`);
        return answer.status === 200 ? await answer.text() : '';
      }),
    ),
  );
  expect(drawn.filter(Boolean).length).toBeGreaterThan(20);
  expect(drawn.filter(svg => /NaN|undefined|Infinity/.test(svg))).toEqual([]);
});
