import { readFile } from 'node:fs/promises';
import { expect, test } from './test';

test('an event can be added to a calendar over plain http, and without a session', async ({
  page,
  request,
}) => {
  // Sign in through the form: the download relies on the cookies that the client writes.
  await page.goto('/?q=Walk+through+the+boathouse');
  await page.getByPlaceholder('User name or e-mail').fill('jun');
  await page.getByPlaceholder('Password').fill('jun');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('link', { name: 'Walk through the boathouse' }).click();

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'iCal', exact: true }).click();
  const file = await download;
  const entry = 'SUMMARY:Walk through the boathouse';
  expect(await readFile(await file.path(), 'utf8')).toContain(entry);

  // The phone app opens the address in the system's browser, which asks for the name and password.
  const answer = await request.get(file.url());
  expect(answer.headers()['www-authenticate']).toMatch(/^Basic/);
  const headers = { authorization: `Basic ${btoa('jun:jun')}` };
  expect(await (await request.get(file.url(), { headers })).text()).toContain(entry);
});
