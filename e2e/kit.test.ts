import {expect, test} from './test';

test('a dialog can be used, however late the browser draws', async ({page, open}) => {
  await open({gallery: 'Notices'});
  const question = page.getByRole('button', {name: 'Question'});
  await question.waitFor();
  await page.evaluate(() => {
    const draw = requestAnimationFrame;
    window.requestAnimationFrame = frame => window.setTimeout(() => draw(frame), 1200);
  });
  await question.click();
  await page.getByRole('button', {name: 'Delete'}).click();
  await expect(page.getByRole('dialog')).toBeHidden();
});
