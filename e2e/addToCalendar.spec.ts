import { readFile } from 'node:fs/promises';
import { expect, test } from './test';

test('an event can be added to a calendar over plain http', async ({ page }) => {
  // Sign in through the form: the download relies on the cookies that the client writes.
  await page.goto('/?q=Walk+through+the+boathouse');
  await page.getByPlaceholder('User name or e-mail').fill('jun');
  await page.getByPlaceholder('Password').fill('jun');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('link', { name: 'Walk through the boathouse' }).click();

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'iCal', exact: true }).click();
  const file = await (await download).path();
  expect(await readFile(file, 'utf8')).toContain('SUMMARY:Walk through the boathouse');
});
