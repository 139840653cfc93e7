import {readFileSync} from 'node:fs';
import {launchChromium} from './lib/chromium';

const folder = 'app/assets/logo';
const ground = 'linear-gradient(#1e2a34, #10161b)';
const white = 'brightness(0) invert(1)';

/** The systems' requirements for the mark: its part of the picture's width, and its background. */
const pictures = [
  {file: 'icon.png', size: 1024, part: 0.6, background: ground},
  // Android shows only a shape in the middle two thirds.
  {file: 'foreground.png', size: 1024, part: 0.4},
  {file: 'monochrome.png', size: 1024, part: 0.4, filter: white},
  // Stands beside Android's messages.
  {file: 'notification.png', size: 96, part: 0.92, filter: white},
  {file: 'splash.png', size: 512, part: 1},
  {file: 'favicon.png', size: 96, part: 0.66, background: ground, radius: '22%'},
];

/** Draws the app's icons from the mark. */
export async function run() {
  const mark = readFileSync(`${folder}/mark.svg`, 'utf8');
  const browser = await launchChromium();
  for (const {file, size, part, background = 'none', filter = 'none', radius = '0'} of pictures) {
    const page = await browser.newPage({viewport: {width: size, height: size}});
    await page.setContent(`
      <body style="margin: 0">
        <div style="height: 100vh; display: grid; place-items: center; background: ${background}; border-radius: ${radius}">
          <div style="width: ${part * 100}%; line-height: 0; filter: ${filter}">${mark}</div>
        </div>
      </body>`);
    await page.screenshot({path: `${folder}/${file}`, omitBackground: true});
    await page.close();
  }
  await browser.close();
}
