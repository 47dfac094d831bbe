import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

test('an answer to an event shows optimistically and rolls back on failure', async ({
  page,
  platform,
}) => {
  const { id } = platform.control
    .colleague('thandi')
    .publishPost({ room: 'Events & outings', title: 'Picnic', text: '<p>Bring a spoon.</p>' });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  const answer = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(answer('Attending')).toBeVisible();
  await expectAccessible(page);

  const release = platform.control.hold('setViewerInput');
  await answer('Attending').click();
  await expect(answer('Attending')).toBeDisabled();
  await Promise.all([page.waitForResponse(/op=setViewerInput$/), release()]);

  platform.control.fail('setViewerInput');
  await answer('Not attending').click();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(answer('Attending')).toBeDisabled();
  await page.reload();
  await expect(answer('Attending')).toBeDisabled();
});
