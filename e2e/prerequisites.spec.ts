import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

test('the screen lists and opens the posts of an alternate id', async ({ page, platform }) => {
  const publish = (title: string, value: string) =>
    platform.control
      .colleague('layla')
      .publishPost({ room: 'The tea school', title, form: { alt_post_id: { value } } });
  const kettles = publish('Kettles', 'A/1');
  const cups = publish('Cups', 'A/1');
  const other = publish('Saucers', 'B');

  await openAs(page, platform, 'layla', '/prerequisites/A%2F1/posts/xyz');
  await expect(page.getByText('Unique ID: A/1')).toBeVisible();
  await page.getByRole('link', { name: 'Kettles' }).click();
  await expect(page).toHaveURL(`/prerequisites/A%2F1/posts/${kettles.id}`);
  await expect(page.getByRole('heading', { name: 'Kettles' }).last()).toBeVisible();
  await expectAccessible(page);

  await page.goto(`/prerequisites/A%2F1/posts/${other.id}`);
  await expect(page.getByText(/moved/)).toBeVisible();
  await expect(page.getByRole('link', { name: 'Cups' })).toBeVisible();
  platform.control.colleague('layla').deletePost(cups.id);
  await expect(page.getByRole('link', { name: 'Cups' })).toBeHidden();
  await page.goto('/prerequisites/nothing/posts');
  await expect(page.getByText('Unique ID: nothing')).toBeVisible();
});
