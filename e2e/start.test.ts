import {expect, test} from './test';

test('the app opens and shows its first screen', async ({page, open}) => {
  await open();
  await expect(page.getByLabel('Tellvantis')).toBeVisible();
});
