import { composer, publish, startPost } from './composer';
import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

test('publishes a post and opens it in its room', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Kitchen table', folder: 'This and that', title: 'Plum cake' });
  await expectAccessible(page);
  await publish(page);
  await expect(composer(page)).toHaveAttribute('inert');
  await expect(page.getByRole('heading', { name: 'Plum cake' })).toBeVisible();
});
