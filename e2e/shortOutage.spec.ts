import { composer, startPost } from './composer';
import { button, menuLink } from './controls';
import { openAs } from './members';
import { expect, test } from './test';

test.use({ expectedErrors: [/Failed to load resource/] });

const NOTE = { room: 'Kitchen table', folder: 'This and that', title: 'Half a recipe' };

test('code first needed during an outage arrives after it, without a reload', async ({
  page,
  context,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, NOTE);
  await button(page, 'Publish later').click();
  await context.setOffline(true);
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
  const dialog = page.getByRole('dialog', { name: 'Schedule post' });
  await expect(button(dialog, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await expect(dialog.getByRole('button', { name: /^Monday morning/ })).toBeVisible();
  await dialog.press('Escape');
  await expect(composer(page).locator('input[required]').first()).toHaveValue(NOTE.title);

  await context.setOffline(true);
  await menuLink(page, 'Tasks').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'Tasks', level: 1 })).toBeVisible();
});
