import type {Page} from '@playwright/test';
import {median} from '../bench';
import {touch} from './chromium';
import type {Redraws} from './redraws';

interface Ticks {
  times: number;
  /** After each, in milliseconds. */
  rest: number;
}

/**
 * Touches the highest checkbox below the header again and again, on a processor as slow as a phone's. Gives the median
 * time until it has changed, and how many rows were drawn for one touch at most.
 */
export async function timeTicks(page: Page, selector: string, {times, rest}: Ticks) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});

  const ticks: {time: number; rows: number}[] = [];
  for (let run = 0; run < times; run++) {
    const {index, x, y} = await page.evaluate(selector => {
      const boxes = [...document.querySelectorAll(selector)].map(tick => tick.getBoundingClientRect());
      const index = boxes.findIndex(box => box.y > 250);
      return {index, x: (boxes[index]?.x ?? 0) + 20, y: (boxes[index]?.y ?? 0) + 20};
    }, selector);
    ticks.push(await touch(page, {x, y}, waitForChange, {selector, index}));
    await page.waitForTimeout(rest);
  }
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 1});
  return {time: median(ticks.map(({time}) => time)), rows: Math.max(...ticks.map(({rows}) => rows))};
}

/** From the touch to the frame that shows the checkbox with another name or state. */
function waitForChange({selector, index}: {selector: string; index: number}) {
  const look = () => {
    const tick = document.querySelectorAll(selector)[index];
    return `${tick?.getAttribute('aria-label')} ${tick?.getAttribute('aria-checked')}`;
  };
  const before = look();
  const {redraws} = globalThis as unknown as {redraws: Redraws};
  const result = new Promise<{time: number; rows: number}>((resolve, reject) => {
    setTimeout(() => reject(new Error('The touch changed nothing.')), 5000);
    const touch = (event: Event) => {
      redraws.rows.clear();
      const wait = () => {
        if (look() === before) return requestAnimationFrame(wait);
        const time = performance.now() - event.timeStamp;
        setTimeout(() => resolve({time, rows: redraws.rows.size}), 300);
      };
      requestAnimationFrame(wait);
    };
    document.addEventListener('touchstart', touch, {once: true, capture: true});
  });
  return {result};
}
